import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { explainRefusedPayment } from "@/features/checkout/pay/explainRefusedPayment";
import { type PayOrder, payOptions } from "@/features/checkout/pay/payOptions";
import { brandOf } from "@/features/payment/item/itemTexts";
import { startPayment } from "@/features/payment/openPayments/startPayment";
import { hasPayment, preparePayment } from "@/features/payment/purchase/preparePayment";
import type { Purchase } from "@/state/buying/checkout";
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

  const acceptance = await payOptions[order.payType].createAcceptance(purchase, order);
  if (!acceptance) return undefined;
  const isSameUser = rememberUser();
  return startPayment(purchase, acceptance).catch((error) => {
    if (isSameUser()) explainRefusedPayment(error, order, purchase);
    return undefined;
  });
}
