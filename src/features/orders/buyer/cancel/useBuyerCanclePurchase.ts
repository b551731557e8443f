import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { BUYER_REFUND_PURCHASE } from "@/api/graphql/documents/order";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { changeOrder, showPendingChange } from "@/features/orders/buyer/changeOrder";
import { onUpdateMyBuyingItemListItem } from "@/state/slices/tradeHistories";
import { getMyBuyingItemArgs } from "@/state/slices/tradeHistoryRequests";
import { useAppDispatch } from "@/state/store";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { ask } from "@/ui/overlay/popup/ask";
import { showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Runs after the refund. `isInFront` is false if the buyer has left the page or opened something above it. */
export type OnRefunded = (isInFront: boolean) => void;

/** Returns a function that asks the buyer, and then cancels the paid order. */
export function useBuyerCanclePurchase() {
  const logEvent = useLogEvent();
  const dispatch = useAppDispatch();

  const watchScreen = useWatchScreen();

  const [refund, isRefunding] = useSendOnce(async (purchaseId: string, onRefunded: OnRefunded) => {
    const isStillInFront = watchScreen();
    try {
      const refundOrder = () => graphqlClient.mutate({ mutation: BUYER_REFUND_PURCHASE, variables: { purchaseId } });
      const isRefunded = await changeOrder(purchaseId, "CLOSED", refundOrder);
      if (isRefunded === undefined) return;
      if (!isRefunded) return handleOpenToastMessage("구매가 취소되지 않았습니다.\n잠시 후 다시 시도해 주세요.");
    } catch (error) {
      showFailurePopup(error, "거래 취소가 불가합니다.");
      sendError(EnumResolverName.buyerRefundPurchase, error);
      return;
    }
    const isInFront = isStillInFront();
    if (!isInFront) handleOpenToastMessage("구매가 취소되었습니다.");
    onRefunded(isInFront);
    logEvent({ event_id: EnumBrazeEventIds.tap_cancel_complete });
    void dispatch(onUpdateMyBuyingItemListItem(getMyBuyingItemArgs(purchaseId)));
  });

  return async ({ id }: { id: string }, onRefunded: OnRefunded) => {
    if (isRefunding) return showPendingChange();
    const isSure = await ask({
      title: "구매를 취소하시겠어요?",
      text: "취소는 결제 후 5분 이내에만 가능하며, 하루에 최대 3회까지 가능합니다.",
      no: "닫기",
      yes: "구매 취소",
    });
    if (isSure) await refund(id, onRefunded);
  };
}
