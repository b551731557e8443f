import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { acceptanceOf, type PayOrder } from "@/features/checkout/pay/acceptance";
import { explainRefusedPayment } from "@/features/checkout/pay/explainRefusedPayment";
import { brandOf } from "@/features/payment/item/itemTexts";
import { issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { preparePayment } from "@/features/payment/purchase/preparePayment";
import { acceptPurchase, readPurchase } from "@/features/payment/purchase/requests";
import type { Purchase } from "@/state/buying/checkout";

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

/** Nothing is left to ask the server for. */
const isUnderWay = (purchase: Purchase) => purchase.status === "PAID" || issuedAccountOf(purchase) !== undefined;

/** Has the server accept the checkout's purchase for payment. Gives nothing where it did not, and has told the buyer. */
export async function payPurchase(
  order: PayOrder,
  logEvent: (event: EventProperties) => void,
): Promise<Purchase | undefined> {
  const purchase = await preparePayment();
  if (!purchase || isUnderWay(purchase)) return purchase;
  logEvent(payEvent(purchase, order));

  const acceptance = await acceptanceOf(purchase, order);
  if (!acceptance) return undefined;
  try {
    return await acceptPurchase(acceptance);
  } catch (error) {
    // It may be only the answer that was lost.
    const current = await readPurchase(purchase.id).catch(() => undefined);
    if (current && isUnderWay(current)) return current;
    explainRefusedPayment(error, order);
    return undefined;
  }
}
