import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { isOutcomeUnknown } from "@/api/outcome";
import { explainRefusedPayment } from "@/features/checkout/pay/explainRefusedPayment";
import { type PayOrder, payOptions } from "@/features/checkout/pay/payOptions";
import { brandOf } from "@/features/payment/item/itemTexts";
import { isAwaitingProvider, isPaid, issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { preparePayment } from "@/features/payment/purchase/preparePayment";
import { acceptPurchase, readPurchase } from "@/features/payment/purchase/requests";
import type { Purchase } from "@/state/buying/checkout";
import {
  beginOpenPayment,
  isPaymentReported,
  markPaymentGivenUp,
  removeOpenPayment,
  saveOpenPayment,
} from "@/state/buying/openPayments";
import { MINUTE } from "@/ui/timing/durations";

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

/** After this time, an acceptance without a response can no longer take effect. */
const MAY_START_FOR_MS = 3 * MINUTE;

/** True if the purchase is paid, or if a payment is waiting for the deposit or for the server's confirmation. */
const hasPayment = (purchase: Purchase) =>
  isPaid(purchase) || issuedAccountOf(purchase) !== undefined || isPaymentReported(purchase);

/**
 * Asks the server to accept the checkout's purchase for payment. Returns undefined after a failure, which it has shown
 * to the buyer. Returns the purchase unchanged if it is unknown whether the buyer was charged.
 */
export async function payPurchase(
  order: PayOrder,
  logEvent: (event: EventProperties) => void,
): Promise<Purchase | undefined> {
  const purchase = await preparePayment();
  if (!purchase || hasPayment(purchase)) return purchase;
  logEvent(payEvent(purchase, order));

  const { createAcceptance, next } = payOptions[order.payType];
  const acceptance = await createAcceptance(purchase, order);
  if (!acceptance) return undefined;
  const chargesAtOnce = next === "charged" || purchase.payAmount === 0;
  const opensProvider = !chargesAtOnce && next !== "deposit";
  if (opensProvider) beginOpenPayment(purchase.id, Date.now() + MAY_START_FOR_MS);
  const saveStart = (accepted: Purchase) => {
    if (opensProvider) saveOpenPayment({ purchaseId: purchase.id, stage: "atProvider" });
    return accepted;
  };

  try {
    return saveStart(await acceptPurchase(acceptance));
  } catch (error) {
    const current = await readPurchase(purchase.id).catch(() => undefined);
    if (current && (hasPayment(current) || (opensProvider && isAwaitingProvider(current)))) return saveStart(current);
    const isUnknown = isOutcomeUnknown(error);
    if (isUnknown && chargesAtOnce) return purchase;
    // An acceptance that takes effect late would block the item for other buyers, so it must be cancelled then.
    if (opensProvider && isUnknown) markPaymentGivenUp(purchase.id, Date.now() + MAY_START_FOR_MS);
    else removeOpenPayment(purchase.id);
    explainRefusedPayment(error, order, purchase.id);
    return undefined;
  }
}
