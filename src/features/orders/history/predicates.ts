import {
  PurchaseDto_CloseReason as CloseReason,
  PurchaseDto_TransactionType,
  purchaseDto_CloseReasonFromJSON,
  purchaseDto_StatusFromJSON,
  purchaseDto_TransactionTypeFromJSON,
  PurchaseDto_Status as Status,
} from "@/api/protocol/records/purchase";

/** An enum value, as its number or its name. */
type Member = number | string | null | undefined;

const SOLD: readonly number[] = [Status.ON_DELIVERY, Status.PAID, Status.SOLD];
const CANCEL_REASONS: readonly number[] = [
  CloseReason.ADMIN_WANTS,
  CloseReason.FAKE,
  CloseReason.SELLER_WANTS,
  CloseReason.BUYER_WANTS,
];

export const isSold = (status: Member) => SOLD.includes(purchaseDto_StatusFromJSON(status));

export const isClosed = (reason: Member) => CANCEL_REASONS.includes(purchaseDto_CloseReasonFromJSON(reason));

export const isPenalty = (reason: Member) => purchaseDto_CloseReasonFromJSON(reason) === CloseReason.PENALTY;

export const isTradingDirectly = (type: Member) =>
  purchaseDto_TransactionTypeFromJSON(type) === PurchaseDto_TransactionType.DIRECT;

/** A direct trade is finished only after the buyer's confirmation. */
export const isTradingDirectlySold = (status: Member) => purchaseDto_StatusFromJSON(status) === Status.SOLD;

export const isSeller = (sellerId?: string, userId?: string) => sellerId === userId;
