import { loadDirectDescription } from "@/features/directTrade/directDescription";
import { EnumNotificationActionType as Action } from "@/features/notifications/actionTypes";
import type { PushMessage } from "@/platform/push/types";
import { getCountDown } from "@/state/buying/getCountDown";

const deadlineActions: readonly string[] = [
  Action.BuyerDeliveryArrived,
  Action.SellerPurchasePaid,
  Action.SellerPurchasePaidWithInspection,
  Action.BuyerPurchasePaidWithInspection,
];
const DEADLINE_TITLES = /거래가 취소|경고|페널티/;

const directTradeActions: readonly string[] = [
  ...deadlineActions,
  Action.BuyerDirectTransactionPurchaseSold,
  Action.SellerDirectTransactionPurchaseSold,
  Action.SellerPurchasePaidWithDirectTransaction,
  "SellerPurchasePaidWithDirectTransactionNotification",
];

/** Reloads the deadlines and the banner of direct trades if the push is about an order step that changes them. */
export function refreshChangedData({ data: { action = "" }, notification }: PushMessage) {
  if (deadlineActions.includes(action) || DEADLINE_TITLES.test(notification?.title ?? "")) getCountDown();
  if (directTradeActions.includes(action)) loadDirectDescription();
}
