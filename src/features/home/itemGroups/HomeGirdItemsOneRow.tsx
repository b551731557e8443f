import { FlashList } from "@shopify/flash-list";
import { View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { useStripPages } from "@/features/home/itemGroups/useStripPages";
import { CardOneRowItemDto } from "@/features/items/CardOneRowItemDto";

const CARD_WIDTH = 160;
const GAP = 8;

/** A row of items that scrolls sideways and goes on as long as there are more. One that came without items stays empty. */
export function HomeGirdItemsOneRow({ itemGroup, refreshing, blockId, amplitudeReferral, campaign }: GridItemsProps) {
  const { items, list, pages, onEndReached } = useStripPages<ItemDto>(itemGroup, refreshing);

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
            followCallback={pages.countFollow}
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
