import type { ResultOf } from "gql.tada";
import type { USER_GET_COUNTDOWN_PURCHASE } from "@/api/graphql/documents/purchase";
import { twoDigits } from "@/ui/format/number";
import { splitTime } from "@/ui/timing/useCurrentLeftTime";

export const EnumFloatinButtonAlarm = {
  BUYER_DUE_PURCHASE_CONFIRM: "BUYER_DUE_PURCHASE_CONFIRM",
  SELLER_DUE_INSERT_SHIPPING_INVOICE: "SELLER_DUE_INSERT_SHIPPING_INVOICE",
} as const;
export type EnumFloatinButtonAlarm = keyof typeof EnumFloatinButtonAlarm;

/** Prefers a sold item that must be shipped over a purchase, because purchases are confirmed automatically. */
export function getAlarm(deadlines?: ResultOf<typeof USER_GET_COUNTDOWN_PURCHASE>) {
  const { SELLER_DUE_INSERT_SHIPPING_INVOICE, BUYER_DUE_PURCHASE_CONFIRM } = EnumFloatinButtonAlarm;
  const byUrgency = [
    { type: SELLER_DUE_INSERT_SHIPPING_INVOICE, due: deadlines?.sellerGetDueInsertShippingInvoiceNumberAt },
    { type: BUYER_DUE_PURCHASE_CONFIRM, due: deadlines?.buyerDuePurchaseConfirmAt },
  ];
  for (const { type, due } of byUrgency) {
    if (due?.purchase) return { type, endAt: new Date(due.endAt).getTime(), purchaseId: due.purchase.id };
  }
  return null;
}

export function countdownText(timeLeft: number) {
  if (timeLeft <= 0) return "0시간 0분 0초";
  const { days, hours, minutes, seconds } = splitTime(timeLeft);
  const part = (value: number) => (value > 0 ? twoDigits(value) : "0");
  return `${days > 0 ? `${days}일 ` : ""}${part(hours)}시간 ${part(minutes)}분 ${twoDigits(seconds)}초`;
}
