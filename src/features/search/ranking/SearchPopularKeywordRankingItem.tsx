/*
 * Draws one row of the keyword ranking: the picture for the rank, the keyword and a further
 * component for the same entry. Pressing the row searches for the keyword with the source
 * "popular". If the caller marks the row as updated, the keyword and that component turn over
 * once, while the rank stands still.
 */
import { StyleSheet, Text } from "react-native";
import Animated, { css } from "react-native-reanimated";
import type { DiscoveryListPopularKeywordRankResult_KeywordRank } from "@/api/protocol/discovery";
import { useOnSearch } from "@/features/search/keywords/useOnSearch";
import { SearchPopularKeywordRankingItemComponent } from "@/features/search/ranking/SearchPopularKeywordRankingItemComponent";
import { useGetNumberSVG } from "@/features/search/ranking/useGetNumberSVG";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface SearchPopularKeywordRankingItemProps {
  keywordRanking: DiscoveryListPopularKeywordRankResult_KeywordRank;
  /** Whether the row has changed since the user last saw the ranking. */
  updated: boolean;
}

/**
 * A full turn ends in the position where it began, so nothing jumps when the animation stops.
 * Perspective comes first in both lists, as it must precede the rotation to give it depth.
 */
const flipKeyframes = {
  from: { transform: [{ perspective: 500 }, { rotateX: "0deg" }] },
  to: { transform: [{ perspective: 500 }, { rotateX: "360deg" }] },
};

export function SearchPopularKeywordRankingItem({ keywordRanking, updated }: SearchPopularKeywordRankingItemProps) {
  const onSearch = useOnSearch();
  const getNumberSVG = useGetNumberSVG();
  const { rank, keyword } = keywordRanking;

  // A row with an empty keyword does not turn even when updated. The condition then yields false,
  // which a style array ignores.
  return (
    <PressArea style={styles.row} onPress={() => onSearch(keyword, "popular")}>
      {getNumberSVG(rank)}
      <Animated.View style={[styles.turning, updated && keyword !== "" && motion.turn]}>
        <Text numberOfLines={1} style={styles.keyword}>
          {keyword}
        </Text>
        <SearchPopularKeywordRankingItemComponent keywordRanking={keywordRanking} />
      </Animated.View>
    </PressArea>
  );
}

/**
 * With minWidth 0 a long keyword can shrink and is cut off, instead of pushing the component
 * beside it out of the row.
 */
const styles = StyleSheet.create({
  row: { width: "100%", height: 40, flexDirection: "row", alignItems: "center", gap: 10 },
  turning: { flex: 1, minWidth: 0, flexDirection: "row", alignItems: "center", gap: 4 },
  keyword: { ...fonts.body.m14, flex: 1, minWidth: 0, color: colors.gray.gray900 },
});

/**
 * No iteration count is set, so the turn runs once. At linear speed the text is edge-on after 0.25
 * seconds and upside down after 0.5.
 */
const motion = css.create({
  turn: { animationName: flipKeyframes, animationDuration: "1s", animationTimingFunction: "linear" },
});
