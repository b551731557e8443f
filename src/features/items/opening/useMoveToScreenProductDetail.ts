import type { NavigationProp } from "@react-navigation/native";
import { Image as ImageCache } from "expo-image";
import { useMemo } from "react";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { linkNavigator } from "@/routes/linkNavigator";
import type { ProductDetailParams } from "@/routes/screenParams";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { thumbnailImageUrl, toThumbnail } from "@/ui/format/image";
import { leadingOnly } from "@/ui/timing/leadingOnly";

const MIN_TAP_INTERVAL_MS = 500;

/** The event for the tap. `campaign` and `keyword` are also passed to the item's page. */
export type TapEvent = EventProperties & { campaign?: string; keyword?: string };

interface OpenItemOptions {
  itemId?: string;
  /** Shown until the page has loaded the item. */
  itemDtoData?: ItemDto;
  amplitudeEvent?: TapEvent;
  amplitudeReferral?: EventProperties["screen"];
  previousScreen?: ScreenName;
  /** The title of the section that contains the card. */
  section?: string;
  /** Runs before the page opens. */
  callback?: () => void;
}

/** Prefetches an item's picture in the size that the item's page uses. */
export function preloadPagePicture(url: string) {
  const picture = toThumbnail(url, { w: 620, h: 620, q: 75, f: "webp" });
  if (picture) ImageCache.prefetch(picture).catch(() => undefined);
}

/** Opens a new item page, even if the current screen is an item page. */
export function pushProductDetail(navigation: Pick<NavigationProp<object>, "dispatch">, params: ProductDetailParams) {
  linkNavigator(navigation).push(EnumScreenNames.ScreenProductDetail, params);
}

/** Returns the function that opens an item's page. Repeated taps are ignored. */
export function useMoveToScreenProductDetail() {
  const navigation = useFrontNavigation();
  const logEvent = useLogEvent();

  return useMemo(
    () =>
      leadingOnly(({ itemId = "", itemDtoData, amplitudeEvent, callback, ...rest }: OpenItemOptions) => {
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
      }, MIN_TAP_INTERVAL_MS),
    [navigation, logEvent],
  );
}
