import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { BUYER_CONFIRM_PURCHASE, CHECK_DELIVERY } from "@/api/graphql/documents/purchase";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { loadDirectDescription } from "@/features/directTrade/directDescription";
import { explainFailedConfirmation } from "@/features/orders/buyer/actions/explainFailedConfirmation";
import { changeOrder, showPendingChange } from "@/features/orders/buyer/changeOrder";
import { type BoughtPurchase, isDirect, itemEventProperties } from "@/features/orders/order";
import { getCountDown } from "@/state/buying/getCountDown";
import { onUpdateMyBuyingItemListItem } from "@/state/slices/tradeHistories";
import { getMyBuyingItemArgs } from "@/state/slices/tradeHistoryRequests";
import { useAppDispatch } from "@/state/store";
import { getDesignerName } from "@/ui/format/designer";
import { thumbnailItemName } from "@/ui/format/image";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { ask } from "@/ui/overlay/popup/ask";
import { CHECK_NETWORK, showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

/**
 * Returns the press handler of the confirm button. It checks the delivery, asks the buyer, and confirms the purchase on
 * the server. `onConfirmed` receives a function that is true while the same screen is in front.
 */
export function useConfirmPurchase(
  purchase: BoughtPurchase,
  onConfirmed: (isStillInFront: () => boolean) => void,
): () => Promise<void> {
  const purchaseId = purchase.id;
  const logEvent = useLogEvent();
  const dispatch = useAppDispatch();
  const watchScreen = useWatchScreen();

  const [confirm, isConfirming] = useSendOnce(async () => {
    const isStillInFront = watchScreen();
    try {
      const variables = { confirmPurchaseInput: { purchaseId } };
      const confirmOrder = () => graphqlClient.mutate({ mutation: BUYER_CONFIRM_PURCHASE, variables });
      const isConfirmed = await changeOrder(purchaseId, "SOLD", confirmOrder);
      if (isConfirmed === undefined) return;
      if (!isConfirmed) return handleOpenToastMessage("구매가 확정되지 않았습니다.\n잠시 후 다시 시도해 주세요.");
    } catch (error) {
      explainFailedConfirmation(error);
      sendError(EnumResolverName.buyerConfirmPurchase, error);
      return;
    }
    onConfirmed(isStillInFront);
    refreshReminders();
    void dispatch(onUpdateMyBuyingItemListItem(getMyBuyingItemArgs(purchaseId)));
  });

  async function askToConfirm(terms: string, event: EventProperties) {
    const title = "상품 수령 후 구매 확정을 해주세요.";
    const { name, subName, designers, product } = purchase.item;
    const itemName = thumbnailItemName({ name, subName: subName ?? "" });
    const text = `${getDesignerName(product?.designers ?? designers)} ${itemName}\n\n${terms}`;
    if (!(await ask({ title, text, yes: "구매 확정" }))) return;
    logEvent(event);
    await confirm();
  }

  async function askAfterMeeting() {
    const { item_id, designer = "", item_price } = itemEventProperties(purchase);
    await askToConfirm("구매확정 건에 대한 모든 책임은\n구매자에게 있습니다.", {
      event_id: EnumBrazeEventIds.tap_purchase_confirm,
      purchase_type: "직거래",
      item_id,
      designer,
      item_price: item_price ?? 0,
    });
  }

  async function askAfterDelivery() {
    const isStillInFront = watchScreen();
    // The delivery status may have changed since the page was loaded.
    const answer = await graphqlClient
      .query({ query: CHECK_DELIVERY, variables: { purchaseId }, fetchPolicy: "no-cache" })
      .catch((error) => sendError(EnumResolverName.buyerGetPurchase, error));
    if (!isStillInFront()) return;
    if (!answer) return handleOpenToastMessage(CHECK_NETWORK);

    const delivery = answer.data?.buyerGetPurchase?.deliveries?.[0];
    const purchase_type = delivery?.type === "S2B" ? "일반 거래" : "정품 검수 거래";
    if (delivery && delivery.status !== "PENDING") {
      return askToConfirm(
        "구매확정 건에 대한 모든 책임은 구매자에게 있습니다. 배송완료 48시간 후 자동으로 구매가 확정됩니다.",
        {
          event_id: EnumBrazeEventIds.tap_purchase_confirm_ok,
          purchase_type,
        },
      );
    }
    logEvent({ event_id: EnumBrazeEventIds.view_purchase_confirm_impossible, purchase_type });
    showMessagePopup(
      "배송이 완료되지 않았습니다.",
      "구매확정은 배송이 완료된 시점부터 가능합니다.상품을 받아보신 후 다시 시도해 주세요.",
    );
  }

  return async () => {
    if (isConfirming) showPendingChange();
    else await (isDirect(purchase) ? askAfterMeeting() : askAfterDelivery());
  };
}

/** Updates the reminders on other screens, for a direct trade and for the time left to confirm. */
function refreshReminders() {
  loadDirectDescription();
  getCountDown();
}
