import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { UserCouponDto_Status } from "@/api/protocol/records/coupon";
import { useProductItemAvailableCouponQuery } from "@/features/product/coupons/useProductItemAvailableCouponQuery";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { userVar } from "@/state/user/session";
import { openLoginSheet } from "@/ui/overlay/modalStack/modalStack";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

/** A summary of the item's coupons for the title card, and the sheet that lists them. */
export function useItemCoupons(itemId: string) {
  const cache = useQueryClient();
  const sheet = useRef<SheetHandle>(null);
  const coupons = useProductItemAvailableCouponQuery({ itemId });

  function openSheet() {
    if (!itemId) return;
    if (!userVar()?.id) {
      openLoginSheet();
      return;
    }
    void cache.invalidateQueries({ queryKey: queryKeys.coupons.productAvaliableCoupon({ itemId }) });
    sheet.current?.present();
  }

  return {
    sheet,
    openSheet,
    hasCoupons: coupons.length > 0,
    hasDownloadedCoupon: coupons.some(({ status }) => status === UserCouponDto_Status.ACTIVE),
    maximumPrice: coupons[0]?.discountMaxPriceAmount?.amount ?? 0,
  };
}
