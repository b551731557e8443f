import { FlashList } from "@shopify/flash-list";
import { View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { useHorizontalItems } from "@/features/home/itemGroups/useHorizontalItems";
import { CardOneRowItemDto } from "@/features/items/CardOneRowItemDto";

const CARD_WIDTH = 160;
const GAP = 8;

/** One horizontally scrolling row of items that loads further pages. */
export function HomeGirdItemsOneRow({ itemGroup, refreshing, blockId, amplitudeReferral, campaign }: GridItemsProps) {
  const { items, list, pages, onEndReached } = useHorizontalItems<ItemDto>(itemGroup, refreshing);

  if (items.length === 0) return null;
  return (
    <FlashList
      ref={list}
      horizontal
      data={items}
      keyExtractor={(item, index) => `${item.id}_${index}`}
      renderItem={({ item }) => (
        <View style={{ marginRight: GAP }}>
          <CardOneRowItemDto
            item={item}
            blockId={blockId}
            amplitudeReferral={amplitudeReferral}
            campaign={campaign}
            previousScreen={EnumScreenNames.ScreenCurationItemList}
            followCallback={pages.applyFollow}
            size={CARD_WIDTH}
            visibleBadge={false}
            cardItemPadding="10px 10px 0px 0px"
          />
        </View>
      )}
      contentContainerStyle={{ paddingLeft: 20, paddingRight: 20 - GAP }}
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      onEndReached={onEndReached}
      onEndReachedThreshold={0.8}
    />
  );
}
