import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { isOutcomeUnknown } from "@/api/outcome";
import { explainRefusedPayment } from "@/features/checkout/pay/explainRefusedPayment";
import { type PayOrder, ways } from "@/features/checkout/pay/ways";
import { brandOf } from "@/features/payment/item/itemTexts";
import { awaitsProvider, isPaid, issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { preparePayment } from "@/features/payment/purchase/preparePayment";
import { acceptPurchase, readPurchase } from "@/features/payment/purchase/requests";
import type { Purchase } from "@/state/buying/checkout";
import {
  beginOpenPayment,
  forgetOpenPayment,
  isReported,
  keepOpenPayment,
  leaveToTakeBack,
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

/** An acceptance that the server has not answered by then does not arrive any more. */
const MAY_START_FOR_MS = 3 * MINUTE;

/** The purchase needs no acceptance: it is paid, or a payment of it waits for its money or its confirmation. */
const isUnderWay = (purchase: Purchase) =>
  isPaid(purchase) || issuedAccountOf(purchase) !== undefined || isReported(purchase);

/**
 * Has the server accept the checkout's purchase for payment. Gives nothing where it did not, and has told the buyer.
 * The purchase may come back as it was when money was asked for and nobody can say whether it was taken.
 */
export async function payPurchase(
  order: PayOrder,
  logEvent: (event: EventProperties) => void,
): Promise<Purchase | undefined> {
  const purchase = await preparePayment();
  if (!purchase || isUnderWay(purchase)) return purchase;
  logEvent(payEvent(purchase, order));

  const { accept, next } = ways[order.payType];
  const acceptance = await accept(purchase, order);
  if (!acceptance) return undefined;
  const takesMoney = next === "charged" || purchase.payAmount === 0;
  const leadsToProvider = !takesMoney && next !== "deposit";
  if (leadsToProvider) beginOpenPayment(purchase.id, Date.now() + MAY_START_FOR_MS);
  const started = (accepted: Purchase) => {
    if (leadsToProvider) keepOpenPayment({ purchaseId: purchase.id, stage: "atProvider" });
    return accepted;
  };

  try {
    return started(await acceptPurchase(acceptance));
  } catch (error) {
    const current = await readPurchase(purchase.id).catch(() => undefined);
    if (current && (isUnderWay(current) || (leadsToProvider && awaitsProvider(current)))) return started(current);
    const isUnknown = isOutcomeUnknown(error);
    if (isUnknown && takesMoney) return purchase;
    // An acceptance that takes effect late would block the item for everybody else.
    if (leadsToProvider && isUnknown) leaveToTakeBack(purchase.id, Date.now() + MAY_START_FOR_MS);
    else forgetOpenPayment(purchase.id);
    explainRefusedPayment(error, order, purchase.id);
    return undefined;
  }
}
