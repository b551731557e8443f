import { FlashList } from "@shopify/flash-list";
import { useMemo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { animatedAfterRefresh, useHorizontalItems } from "@/features/home/itemGroups/useHorizontalItems";
import { CardItemDto } from "@/features/items/CardItemDto";
import { chunked } from "@/ui/list/arrays";

/** The window's width without two cards: the margin, two gaps, and the visible edge of the next card. */
const SPACE_BESIDE_CARDS = 20 + 2 * 8 + 24;
/** The maximum height of the texts. A fixed height aligns the second row in all columns. */
const TEXT_HEIGHT = 102;

type Column = readonly ItemDto[];

/** Two rows of items that scroll horizontally together and load further pages. */
export function HomeGridItemsTwoRows({ itemGroup, refreshing, blockId, amplitudeReferral, campaign }: GridItemsProps) {
  const { twoRowItems, list, pages, onEndReached } = useHomeGridItemsTwoRows(itemGroup, refreshing);
  const cardWidth = (useWindowDimensions().width - SPACE_BESIDE_CARDS) / 2;

  if (twoRowItems.length === 0) return null;
  return (
    <FlashList
      ref={list}
      horizontal
      nestedScrollEnabled
      data={twoRowItems}
      keyExtractor={([first], index) => `${first?.id}_${index}`}
      renderItem={({ item: column }) => (
        <View style={styles.column}>
          {column.map((item) => (
            <View key={item.id} style={{ height: 1.2 * cardWidth + TEXT_HEIGHT }}>
              <CardItemDto
                item={item}
                blockId={blockId}
                amplitudeReferral={amplitudeReferral}
                campaign={campaign}
                previousScreen={EnumScreenNames.ScreenCurationItemList}
                followCallback={pages.applyFollow}
                visibleBadge={false}
                size={cardWidth}
                cardItemPadding="10px 10px 0px 0px"
              />
            </View>
          ))}
        </View>
      )}
      contentContainerStyle={styles.content}
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      onEndReached={onEndReached}
      onEndReachedThreshold={0.8}
    />
  );
}

function useHomeGridItemsTwoRows(itemGroup: GridItemsProps["itemGroup"], refreshing: boolean) {
  const { items, ...rest } = useHorizontalItems<Column>(itemGroup, refreshing, animatedAfterRefresh);
  return { ...rest, twoRowItems: useMemo(() => chunked(items, 2), [items]) };
}

const styles = StyleSheet.create({
  content: { paddingLeft: 20, paddingRight: 12 },
  column: { gap: 24, marginRight: 8 },
});
