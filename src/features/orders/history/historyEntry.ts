import type { BuyingSearchBuyingItemsResult } from "@/api/protocol/buying";
import { ItemDto_Status } from "@/api/protocol/records/item";
import type { SellingSearchSellingItemsResult } from "@/api/protocol/selling";
import { isSoldWithItem } from "@/features/items/isSoldWithItem";
import {
  isClosed,
  isPenalty,
  isSold,
  isTradingDirectly,
  isTradingDirectlySold,
} from "@/features/orders/history/predicates";

/** An entry of the purchase or sales history. */
export type HistoryEntry = (BuyingSearchBuyingItemsResult | SellingSearchSellingItemsResult)["items"][number];

/** Returns undefined for an item without a buyer. */
export function purchaseIdOf({ purchaseId }: HistoryEntry): string | undefined {
  return typeof purchaseId === "string" ? purchaseId : purchaseId?.value;
}

const CANCELLED = { type: "isPenalty", text: "거래취소", icon: "reject" } as const;
const DONE = { type: "isSold", text: "거래완료" } as const;
const DIRECT_RESERVED = { type: "isDirect", text: "직거래 예약" } as const;
const PAYING = { type: "isPaying", text: "구매 진행중" } as const;

interface TradeState {
  closeReason?: number | string;
  transactionType?: number | string;
  purchaseStatus?: number | string;
  item?: { status: ItemDto_Status };
}

export function bannerOf({ closeReason, transactionType, purchaseStatus, item }: TradeState) {
  if (isClosed(closeReason) || isPenalty(closeReason)) return CANCELLED;
  if (isTradingDirectly(transactionType)) return isTradingDirectlySold(purchaseStatus) ? DONE : DIRECT_RESERVED;
  if (isSold(purchaseStatus) || isSoldWithItem(item?.status)) return DONE;
  return item?.status === ItemDto_Status.CONCLUDED ? PAYING : undefined;
}
