/*
 * Wraps a card's content in a press area that opens the item's page and supplies the tap event to
 * log with it. The props other than the item, style and children serve only that event and the
 * navigation. They are gathered in one object and read when the tap happens.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import type { ScreenName } from "@/config/screenNames";
import { tapItemThumBrazeParams } from "@/features/items/opening/itemEvents";
import { useMoveToScreenProductDetail } from "@/features/items/opening/useMoveToScreenProductDetail";
import { PressArea } from "@/ui/press/PressArea";

interface CardPressProps {
  item: ItemDto;
  amplitudeReferral?: EventProperties["screen"];
  previousScreen?: ScreenName;
  blockId?: string;
  campaign?: string;
  /**
   * Merged into the tap event last, so a key given here replaces the same key from the standard
   * parameters, and even campaign.
   */
  additionalEventParams?: Partial<EventProperties>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The pressable area of a card, without the heart. A tap opens the item's page. */
export function CardPress({ item, style, children, ...eventProps }: CardPressProps) {
  const openItem = useMoveToScreenProductDetail();

  function open() {
    const { amplitudeReferral, previousScreen, blockId, campaign, additionalEventParams } = eventProps;
    // The item goes along with its id, so the opening code has the data the card already holds.
    // The referral is passed twice: for the navigation and as the event's screen.
    openItem({
      itemId: item.id,
      itemDtoData: item,
      amplitudeReferral,
      previousScreen,
      amplitudeEvent: {
        ...tapItemThumBrazeParams({ item, screen: amplitudeReferral, blockId }),
        campaign,
        ...additionalEventParams,
      },
    });
  }

  return (
    <PressArea onPress={open} style={style}>
      {children}
    </PressArea>
  );
}
