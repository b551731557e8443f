import { Image as CachedImage } from "expo-image";
import { memo } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import type { LineupDto } from "@/api/protocol/records/catalogue";
import { LineupCardListLoading } from "@/features/search/categories/LineupCardListLoading";
import { lineupImageUrl } from "@/features/search/categories/lineupImageUrl";
import { useMoveToScreenLineup } from "@/features/search/categories/useMoveToScreenLineup";
import { useSearchLineupList } from "@/features/search/categories/useSearchLineupList";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/** The models of what is searched for. `left` shifts the strip, which then begins with as much space. */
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
        <LineupCard key={lineup.id} lineup={lineup} onPress={openLineup} />
      ))}
    </ScrollView>
  );
});

interface LineupCardProps {
  lineup: LineupDto;
  onPress: (lineup: LineupDto) => void;
}

const LineupCard = memo(function LineupCard({ lineup, onPress }: LineupCardProps) {
  const uri = lineupImageUrl(lineup);
  return (
    <PressArea style={styles.card} onPress={() => onPress(lineup)}>
      {uri.includes(".gif") ? (
        <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
      ) : (
        <CachedImage source={uri} priority="normal" contentFit="contain" style={styles.picture} />
      )}
      <Text numberOfLines={2} style={styles.name}>
        {lineup.name}
      </Text>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  strip: { width: "100%", flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  loading: { paddingLeft: 20 },
  cards: { gap: 12, paddingVertical: 14, paddingHorizontal: 20 },
  card: { width: 54, alignItems: "center" },
  picture: { width: 40, height: 40 },
  name: { ...fonts.body.l11, marginTop: 6, textAlign: "center", color: colors.gray.gray900 },
});
