import { FlashList } from "@shopify/flash-list";
import { useMemo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { glideAfterPull, useStripPages } from "@/features/home/itemGroups/useStripPages";
import { CardItemDto } from "@/features/items/CardItemDto";
import { chunked } from "@/ui/list/arrays";

/** What two cards leave of the window's width: the margin, two gaps, and the edge of the next card. */
const BESIDE_CARDS = 20 + 2 * 8 + 24;
/** Two lines of a name, and the price before a discount: the second row begins at one height in all columns. */
const TEXT_HEIGHT = 102;

type Column = readonly ItemDto[];

/** Items in two rows that scroll sideways together and go on as long as there are more. */
export function HomeGridItemsTwoRows({ itemGroup, refreshing, blockId, amplitudeReferral, campaign }: GridItemsProps) {
  const { twoRowItems, list, pages, onEndReached } = useHomeGridItemsTwoRows(itemGroup, refreshing);
  const cardWidth = (useWindowDimensions().width - BESIDE_CARDS) / 2;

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
                followCallback={pages.countFollow}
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
  const { items, ...strip } = useStripPages<Column>(itemGroup, refreshing, glideAfterPull);
  return { ...strip, twoRowItems: useMemo(() => chunked(items, 2), [items]) };
}

const styles = StyleSheet.create({
  content: { paddingLeft: 20, paddingRight: 12 },
  column: { gap: 24, marginRight: 8 },
});
