import { type NavigationProp, useNavigation } from "@react-navigation/native";
import { Image } from "expo-image";
import { useMemo } from "react";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { linkNavigator } from "@/routes/linkNavigator";
import type { ProductDetailParams } from "@/routes/screenParams";
import { thumbnailImageUrl, toThumbnail } from "@/ui/format/image";
import { leadingOnly } from "@/ui/timing/leadingOnly";

const QUIET_MS = 500;

/** The tap's own event. What led to the item goes on to the page with it. */
export type TapEvent = EventProperties & { campaign?: string; keyword?: string };

interface Opening {
  itemId?: string;
  /** Drawn until the page has its own answer. */
  itemDtoData?: ItemDto;
  amplitudeEvent?: TapEvent;
  amplitudeReferral?: EventProperties["screen"];
  previousScreen?: ScreenName;
  /** The title of the part of the page in which the card stood. */
  section?: string;
  /** Runs before the page opens. */
  callback?: () => void;
}

/** Loads an item's picture in the size of its page, so that it is there when the page is. */
export function preloadPagePicture(address: string) {
  const picture = toThumbnail(address, { w: 620, h: 620, q: 75, f: "webp" });
  if (picture) Image.prefetch(picture).catch(() => undefined);
}

/** Opens one more page of an item over whatever is open. */
export function pushProductDetail(navigation: Pick<NavigationProp<object>, "dispatch">, params: ProductDetailParams) {
  linkNavigator(navigation).push(EnumScreenNames.ScreenProductDetail, params);
}

/** Gives what a tap on a card does. Further taps while one still taps open nothing. */
export function useMoveToScreenProductDetail() {
  const navigation = useNavigation();
  const logEvent = useLogEvent();

  return useMemo(
    () =>
      leadingOnly(({ itemId = "", itemDtoData, amplitudeEvent, callback, ...rest }: Opening) => {
        if (amplitudeEvent) logEvent(amplitudeEvent);
        callback?.();
        preloadPagePicture(thumbnailImageUrl(itemDtoData));
        pushProductDetail(navigation, {
          id: itemId,
          itemDtoData,
          previousScreen: rest.previousScreen,
          campaign: amplitudeEvent?.campaign,
          amplitudeReferral: rest.amplitudeReferral,
          section: rest.section,
          keyword: amplitudeEvent?.keyword,
        });
      }, QUIET_MS),
    [navigation, logEvent],
  );
}
