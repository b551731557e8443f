/*
 * Opens the item page for a card that holds a GraphQL entity. A tap logs its event, starts loading
 * the large picture, and pushes the page with the entity converted to an `ItemDto`.
 */
import { useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { type ItemEntity, toItemDto } from "@/features/items/opening/itemEntity";
import {
  preloadPagePicture,
  pushProductDetail,
  type TapEvent,
} from "@/features/items/opening/useMoveToScreenProductDetail";
import { leadingOnly } from "@/ui/timing/leadingOnly";

const MIN_TAP_INTERVAL_MS = 500;

interface OpenItemOptions {
  itemId: string;
  itemEntity: ItemEntity;
  amplitudeEvent?: TapEvent;
  amplitudeReferral?: EventProperties["screen"];
}

/** Like `useMoveToScreenProductDetail`, for items from GraphQL. */
export function useMoveToScreenProductDetailWithEntity() {
  const navigation = useNavigation();
  const logEvent = useLogEvent();

  // Keeps one wrapped function between renders. A new one on each render would not know of the
  // previous tap, so a quick second tap could push the page twice.
  return useMemo(
    () =>
      leadingOnly(({ itemId, itemEntity, amplitudeEvent, amplitudeReferral }: OpenItemOptions) => {
        if (amplitudeEvent) logEvent(amplitudeEvent);
        preloadPagePicture(itemEntity.thumbnailImage?.url ?? "");
        // The campaign is taken from the event, so a tap without an event passes none to the page.
        pushProductDetail(navigation, {
          id: itemId,
          itemDtoData: toItemDto(itemEntity),
          campaign: amplitudeEvent?.campaign,
          amplitudeReferral,
        });
      }, MIN_TAP_INTERVAL_MS),
    [navigation, logEvent],
  );
}
