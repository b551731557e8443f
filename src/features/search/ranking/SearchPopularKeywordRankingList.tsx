/*
 * Renders the popular keyword ranking from the store as a heading with its time and two columns of
 * rows. The store also supplies the positions of the rows that changed, and each row is told
 * whether its own position is among them. Those marks last for one visit: they are cleared when
 * the list unmounts.
 */
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { SearchPopularKeywordRankingItem } from "@/features/search/ranking/SearchPopularKeywordRankingItem";
import { clearUpdatedDataIndex } from "@/state/slices/searchCatalogue";
import { selectSearchPopularKeywordRank, useAppDispatch, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { convertTimestampToTimelineFormatYMDHStandard } from "@/ui/format/time";

const popularKeywordRank = selectSearchPopularKeywordRank();

/** The popular keywords in two columns. Rows that have changed since the last visit play an animation. */
export function SearchPopularKeywordRankingList() {
  const { data, updatedDataIndex } = useAppSelector(popularKeywordRank);
  const dispatch = useAppDispatch();
  // Nothing is dispatched on mount. The inner function is the effect's cleanup, so clearing
  // earlier would take the marks away while the rows are still on show.
  useEffect(() => () => void dispatch(clearUpdatedDataIndex()), [dispatch]);

  // Must stay below the hooks, which have to run in the same order on every render. A single
  // keyword would give a half of 0 and leave the left column empty.
  if (!data || data.keywordRanks.length < 2) return null;
  const { keywordRanks, calculatedAt } = data;
  // Rounds down, so an odd keyword goes to the right column: 5 keywords give 2 on the left and 3
  // on the right.
  const half = Math.floor(keywordRanks.length / 2);

  // The index restarts at 0 in each slice, so `from` is added to get the position in the whole
  // ranking. With 10 keywords, the third row on the right is 5 + 2 = 7.
  const column = (from: number, to?: number) => (
    <View style={styles.column}>
      {keywordRanks.slice(from, to).map((keywordRanking, index) => {
        const { rank, keyword, changeType, changeDiff } = keywordRanking;
        return (
          <SearchPopularKeywordRankingItem
            // Remounts a changed row, which starts its animation.
            key={`${rank} ${keyword} ${changeType} ${changeDiff}`}
            keywordRanking={keywordRanking}
            updated={updatedDataIndex.includes(from + index)}
          />
        );
      })}
    </View>
  );

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          인기 검색어 순위
        </Text>
        {calculatedAt !== 0 && (
          <Text style={styles.time}>{convertTimestampToTimelineFormatYMDHStandard(calculatedAt)}</Text>
        )}
      </View>
      <View style={styles.columns}>
        {column(0, half)}
        {column(half)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 32, paddingHorizontal: 20 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingBottom: 8 },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  time: { ...fonts.body.l12, color: colors.gray.gray500 },
  columns: { flexDirection: "row", gap: 24 },
  column: { flex: 1, minWidth: 0 },
});
