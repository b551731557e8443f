import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { explainRefusedPayment } from "@/features/checkout/pay/explainRefusedPayment";
import { type PayOrder, payOptions } from "@/features/checkout/pay/payOptions";
import { brandOf } from "@/features/payment/item/itemTexts";
import { showCancelledToast } from "@/features/payment/notices";
import { cancelPayment } from "@/features/payment/openPayments/cancelPayment";
import { startPayment } from "@/features/payment/openPayments/startPayment";
import { isAwaitingProvider } from "@/features/payment/purchase/checkoutPurchase";
import { hasPayment, preparePayment } from "@/features/payment/purchase/preparePayment";
import type { Purchase } from "@/state/buying/checkout";
import { getOpenPayment } from "@/state/buying/openPayments";
import { keepPage } from "@/state/pageVar";
import { rememberUser } from "@/state/user/session";

function payEvent({ item, transactionType }: Purchase, { payType }: PayOrder): EventProperties {
  return {
    event_id: EnumBrazeEventIds.TapPurchasePayNow,
    designer: brandOf(item),
    category: item.product?.categories?.[0]?.name,
    condition: item.condition,
    item_id: item.id,
    purchase_type: transactionType,
    price: item.price,
    payment_type: payType,
    product_group: item.lineup?.name,
    product_name: item.product?.name,
    wish: item.isFollowed,
  };
}

/** True if the buyer has started to buy the item again through a link while the server was accepting this payment. */
const isGivenUp = (accepted: Purchase) =>
  isAwaitingProvider(accepted) && getOpenPayment(accepted.id)?.stage === "givenUp";

/**
 * Asks the server to accept the checkout's purchase for payment. Returns undefined after a failure, which it has shown
 * to the buyer. Returns the purchase unchanged if it is unknown whether the buyer was charged.
 */
export async function payPurchase(
  order: PayOrder,
  logEvent: (event: EventProperties) => void,
  isCheckoutInFront: (purchase: Purchase) => boolean,
): Promise<Purchase | undefined> {
  const runInPage = keepPage();
  const purchase = await preparePayment();
  if (!purchase || hasPayment(purchase)) return purchase;
  logEvent(payEvent(purchase, order));

  const acceptance = await runInPage(() => payOptions[order.payType].createAcceptance(purchase, order));
  if (!acceptance) return undefined;
  const isSameUser = rememberUser();
  try {
    const accepted = await startPayment(purchase, acceptance);
    if (!isGivenUp(accepted)) return accepted;
    const isCancelled = await cancelPayment(purchase);
    if (isCancelled && isSameUser()) showCancelledToast(purchase);
  } catch (error) {
    if (isSameUser()) explainRefusedPayment(error, order, purchase, isCheckoutInFront(purchase));
  }
  return undefined;
}
