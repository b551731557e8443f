import { useMemo } from "react";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import { linkNavigator } from "@/routes/linkNavigator";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { leadingOnly } from "@/ui/timing/leadingOnly";

const MIN_TAP_INTERVAL_MS = 500;

interface OpenCurationOptions {
  item?: ItemDto;
  curationTitle?: string;
  /** Runs before the list opens. */
  callback?: () => void;
}

/** Opens the list of all items of an item's model. */
export function useMoveToScreenCurationItemList() {
  const navigation = useFrontNavigation();
  return useMemo(
    () =>
      leadingOnly(({ item, curationTitle = "", callback }: OpenCurationOptions) => {
        callback?.();
        const productId = item?.product?.id;
        linkNavigator(navigation).push(EnumScreenNames.ScreenCurationItemList, {
          productIds: productId ? [productId] : [],
          title: curationTitle,
        });
      }, MIN_TAP_INTERVAL_MS),
    [navigation],
  );
}
