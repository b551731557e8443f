import { memo } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { LineupCard } from "@/features/filters/strips/LineupCard";
import { LineupCardListLoading } from "@/features/filters/strips/LineupCardListLoading";
import { lineupImageUrl } from "@/features/search/categories/lineupImageUrl";
import { useMoveToScreenLineup } from "@/features/search/categories/useMoveToScreenLineup";
import { useSearchLineupList } from "@/features/search/categories/useSearchLineupList";
import { colors } from "@/tokens/colors";

/** The lineups for the current search. `left` shifts the row and adds the same space before the first card. */
export const SearchLineupList = memo(function SearchLineupList({ left }: { left?: number }) {
  const { searchLineupList, scrollRef } = useSearchLineupList();
  const openLineup = useMoveToScreenLineup();
  const { data, status } = searchLineupList;

  if (!data && status === "Pending") {
    return (
      <View style={[styles.strip, styles.loading]}>
        <LineupCardListLoading />
      </View>
    );
  }
  if (!data?.lineups.length) return null;
  return (
    <ScrollView
      ref={scrollRef}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, { left }]}
      contentContainerStyle={styles.cards}
    >
      {left ? <View style={{ width: Math.abs(left) }} /> : null}
      {data.lineups.map((lineup) => (
        <LineupCard
          key={lineup.id}
          name={lineup.name}
          uri={lineupImageUrl(lineup)}
          onPress={() => openLineup(lineup)}
        />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  strip: { width: "100%", flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  loading: { paddingLeft: 20 },
  cards: { gap: 12, paddingVertical: 14, paddingHorizontal: 20 },
});
