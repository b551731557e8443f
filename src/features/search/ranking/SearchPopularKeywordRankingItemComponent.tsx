/*
 * Draws the small marker that tells how a popular keyword's rank has moved. The change type is
 * compared with three values that exclude one another, so at most one branch renders. A new entry
 * gets an icon alone, because it has no earlier rank to count from, while a rise or a fall gets an
 * arrow followed by the number of places.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  type DiscoveryListPopularKeywordRankResult_KeywordRank,
  DiscoveryListPopularKeywordRankResult_ChangeType as RankChange,
} from "@/api/protocol/discovery";
import { BrandArrowDown, BrandArrowNew, BrandArrowUp } from "@/assets/icons/arrows";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface Props {
  keywordRanking: DiscoveryListPopularKeywordRankResult_KeywordRank;
}

/** The change in rank. Rendered empty if there is none, so that the keywords stay aligned. */
export const SearchPopularKeywordRankingItemComponent = memo(function SearchPopularKeywordRankingItemComponent({
  keywordRanking: { changeType, changeDiff },
}: Props) {
  return (
    <View style={styles.box}>
      {changeType === RankChange.NEW && <BrandArrowNew />}
      {changeType === RankChange.UP && (
        <>
          <BrandArrowUp />
          <Text style={[styles.places, styles.up]}>{changeDiff}</Text>
        </>
      )}
      {changeType === RankChange.DOWN && (
        <>
          <BrandArrowDown />
          <Text style={[styles.places, styles.down]}>{changeDiff}</Text>
        </>
      )}
    </View>
  );
});

/**
 * A minimum width, not a fixed one, keeps the space of an empty box and still lets a longer number
 * widen it. Contents are pushed to the right edge.
 */
const styles = StyleSheet.create({
  box: { minWidth: 20, flexDirection: "row", alignItems: "center", justifyContent: "flex-end" },
  places: { ...fonts.body.m11 },
  up: { color: colors.red.red800 },
  down: { color: colors.blue.blue700 },
});
