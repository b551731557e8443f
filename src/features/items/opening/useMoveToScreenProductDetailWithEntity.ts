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

const QUIET_MS = 500;

interface Opening {
  itemId: string;
  itemEntity: ItemEntity;
  amplitudeEvent?: TapEvent;
  amplitudeReferral?: EventProperties["screen"];
}

/** The same for an item that came by GraphQL. */
export function useMoveToScreenProductDetailWithEntity() {
  const navigation = useNavigation();
  const logEvent = useLogEvent();

  return useMemo(
    () =>
      leadingOnly(({ itemId, itemEntity, amplitudeEvent, amplitudeReferral }: Opening) => {
        if (amplitudeEvent) logEvent(amplitudeEvent);
        preloadPagePicture(itemEntity.thumbnailImage?.url ?? "");
        pushProductDetail(navigation, {
          id: itemId,
          itemDtoData: toItemDto(itemEntity),
          campaign: amplitudeEvent?.campaign,
          amplitudeReferral,
        });
      }, QUIET_MS),
    [navigation, logEvent],
  );
}
