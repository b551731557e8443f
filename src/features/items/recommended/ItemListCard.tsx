/*
 * Draws one recommended item as a small card with a follow heart, for both the row layout and the
 * swiped pages. A tap builds the tap event and hands it with the item to
 * `useMoveToScreenProductDetail`, which logs it and opens the page. `listType` decides how much
 * text the card shows.
 */
import { StyleSheet, View } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import { FollowHeart } from "@/features/items/card/FollowHeart";
import { cardWidthIn, SmallCardContent } from "@/features/items/card/SmallCard";
import { useChosenFollow } from "@/features/items/follow/useIsFollowed";
import { ItemStatusBadgeSmall } from "@/features/items/marks/ItemStatusBadgeSmall";
import { tapItemThumBrazeParams } from "@/features/items/opening/itemEvents";
import { useMoveToScreenProductDetail } from "@/features/items/opening/useMoveToScreenProductDetail";
import { screenWidth } from "@/tokens/screenSize";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { PressArea } from "@/ui/press/PressArea";

/**
 * Computed once when the module loads, so it does not follow later window changes.
 * `PaginationTypeItemList` derives its row heights from it.
 */
export const cardWidth = cardWidthIn(screenWidth);

interface ItemListCardProps {
  item: ItemDto;
  /** The title of the block that contains the card. */
  title: string;
  listType: "basic" | "pagination";
  amplitudeReferral?: EventProperties["screen"];
  blockId?: string;
  campaign?: string;
}

/** The small card of recommended items. An item without a picture leaves an empty cell. */
export const ItemListCard = withErrorBoundary(function ItemListCard(props: ItemListCardProps) {
  const { item } = props;
  // Called even for an item without a picture, because a hook may not depend on a condition.
  const chosen = useChosenFollow(item.id);
  // The cell is drawn in any case so that the following cards keep their places. The heart is a
  // sibling of the pressable card, not a child, so pressing it does not also open the item.
  return (
    <View style={styles.cell}>
      {item.image?.origin?.source ? (
        <>
          <Card {...props} />
          <FollowHeart
            item={item}
            isFollowdProps={chosen}
            amplitudeReferral={props.amplitudeReferral}
            blockId={props.blockId}
          />
        </>
      ) : null}
    </View>
  );
});

/**
 * Without a `campaign`, the block's ID takes its place, both in the event and on the opened page.
 */
function Card({ item, title, listType, amplitudeReferral, blockId, campaign = blockId }: ItemListCardProps) {
  const openItem = useMoveToScreenProductDetail();
  // Basic cards get two lines for the name and a row of badges. Pagination cards get one line and
  // no badges, since their cells have a fixed height.
  const isBasic = listType === "basic";

  function open() {
    // `campaign` is merged in below because the opening function reads it from the event to pass
    // it to the page.
    const event = tapItemThumBrazeParams({ item, section: title, screen: EnumAmplitudeReferral.ItemPage, blockId });
    openItem({
      itemId: item.id,
      itemDtoData: item,
      previousScreen: EnumScreenNames.ScreenProductDetail,
      amplitudeEvent: { ...event, campaign },
      amplitudeReferral,
      section: title,
    });
  }

  return (
    <PressArea onPress={open}>
      <SmallCardContent item={item} width={cardWidth} nameLines={isBasic ? 2 : 1} />
      {isBasic && (
        <ItemStatusBadgeSmall
          marginTop={6}
          isSeeAndBuy={item.isSeeAndBuy}
          isInspected={item.isInspected}
          isDeliveryFromVesk={item.isDeliveryFromVesk}
          isNoBuyerCommission={item.isNoBuyerCommission}
        />
      )}
    </PressArea>
  );
}

/**
 * The cell is 7 wider than the card to make up for 3.5 of padding on either side: a card of 110
 * sits in a cell of 117.
 */
const styles = StyleSheet.create({
  cell: { width: cardWidth + 7, paddingHorizontal: 3.5, paddingBottom: 20 },
});
