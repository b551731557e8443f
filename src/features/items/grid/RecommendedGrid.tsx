import { FlatList, StyleSheet, Text, View } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import { SmallCellsLoading } from "@/features/items/grid/layouts";
import { RecommendationsFailed } from "@/features/items/recommended/RecommendationsFailed";
import { ThreeColumnCard } from "@/features/items/ThreeColumnCard";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface RecommendedGridProps {
  items: readonly ItemDto[];
  isLoading: boolean;
  /** Loads the items again. Given only if they could not be loaded. */
  onRetry?: () => unknown;
  /** Adds space above the block. */
  isApart?: boolean;
  amplitudeReferral: EventProperties["screen"];
}

const separator = () => <View style={styles.separator} />;

/** Recommended items below the end of a list. */
export function RecommendedGrid({
  items,
  isLoading,
  onRetry,
  isApart = false,
  amplitudeReferral,
}: RecommendedGridProps) {
  if (onRetry) return <RecommendationsFailed onRetry={onRetry} />;
  if (!isLoading && items.length === 0) return <View style={styles.foot} />;

  return (
    <View style={isApart && styles.apart}>
      <RecommendedHeading />
      {items.length === 0 ? (
        <SmallCellsLoading rows={2} />
      ) : (
        // A FlatList only to render its rows in batches. The page around it scrolls.
        <FlatList
          scrollEnabled={false}
          data={items}
          numColumns={3}
          initialNumToRender={2}
          keyExtractor={({ id }, index) => `${id} ${index}`}
          renderItem={({ item, index }) => (
            <ThreeColumnCard item={item} secondItem={index % 3 === 1} amplitudeReferral={amplitudeReferral} />
          )}
          ItemSeparatorComponent={separator}
          contentContainerStyle={styles.items}
        />
      )}
      <View style={styles.foot} />
    </View>
  );
}

export function RecommendedHeading() {
  return (
    <>
      <View style={styles.band} />
      <Text role="heading" style={styles.title}>
        이런 상품은 어떠신가요?
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: 40 },
  band: { height: 8, backgroundColor: colors.gray.gray200 },
  title: { ...fonts.title.b18, paddingTop: 28, paddingBottom: 16, paddingHorizontal: 20, color: colors.gray.gray900 },
  items: { paddingHorizontal: 6 },
  separator: { height: 24 },
  foot: { height: 60 },
});
