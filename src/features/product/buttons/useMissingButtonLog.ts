import { useEffect } from "react";
import { trackLogBase } from "@/api/graphql/errorReports";
import {
  SellingGetItemDetailResult_FloatingButtonType as Buttons,
  type SellingGetItemDetailResult_Item,
} from "@/api/protocol/selling";
import { userVar } from "@/state/user/session";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const LOG_DELAY_MS = 2000;
const typesWithoutBar: readonly number[] = [Buttons.UNKNOWN, Buttons.UNRECOGNIZED, Buttons.CONFIRMED, Buttons.CANCELED];

/** Logs items without any button. The delay skips states that last only a moment. */
export function useMissingButtonLog(detail: SellingGetItemDetailResult_Item) {
  const sellerId = detail.seller?.id;
  const buttonType = detail.floatingButtonType;
  const readDetail = useStableCallback(() => detail);

  useEffect(() => {
    const { item, purchaseId } = readDetail();
    const timer = setTimeout(() => {
      if (!sellerId || !typesWithoutBar.includes(buttonType)) return;
      trackLogBase({
        type: "info",
        message: "missing Product Detail Floating Button",
        context: {
          logName: "missingProductDetailFloatingButton",
          missingProductDetailFloatingButton: {
            buttonType,
            sellerId,
            buyerId: userVar()?.id,
            itemId: item?.id,
            purchaseId: purchaseId?.value,
          },
        },
      });
    }, LOG_DELAY_MS);
    return () => clearTimeout(timer);
  }, [sellerId, buttonType, readDetail]);
}
