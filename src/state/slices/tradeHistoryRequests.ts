import {
  type BuyingGetItemRequest,
  type BuyingSearchBuyingItemsRequest,
  BuyingSearchBuyingItemsRequest_PurchaseStatusIn as BuyingStatus,
} from "@/api/protocol/buying";
import type { StringValue } from "@/api/protocol/records/values";
import {
  SellingSearchSellingItemsRequest_ItemStatusIn as ItemStatus,
  SellingSearchSellingItemsRequest_OrderType as OrderType,
  type SellingGetItemRequest,
  type SellingSearchSellingItemsRequest,
  SellingSearchSellingItemsRequest_PurchaseStatusIn as SellingStatus,
} from "@/api/protocol/selling";

interface SearchPage {
  query: string;
  /** Missing for the first page. */
  nextToken?: StringValue;
}

export function getDefaultAllMySellingItemsArgs(page: SearchPage): SellingSearchSellingItemsRequest {
  const { PURCHASE_CLOSED, PURCHASE_ON_DELIVERY, PURCHASE_PAID, PURCHASE_SOLD } = SellingStatus;
  return {
    purchaseStatuses: [PURCHASE_CLOSED, PURCHASE_ON_DELIVERY, PURCHASE_PAID, PURCHASE_SOLD],
    itemStatuses: [ItemStatus.ITEM_PUBLISHED, ItemStatus.ITEM_PAID, ItemStatus.ITEM_SOLD],
    orderType: OrderType.DESC,
    ...page,
  };
}

export function getDefaultPublishedMySellingItemsArgs(page: SearchPage): SellingSearchSellingItemsRequest {
  return { purchaseStatuses: [], itemStatuses: [ItemStatus.ITEM_PUBLISHED], orderType: OrderType.DESC, ...page };
}

export function getMySellingItemArgs(sale: { itemId: string; purchaseId?: string }): SellingGetItemRequest {
  return { itemId: { value: sale.itemId }, ...(sale.purchaseId ? { purchaseId: { value: sale.purchaseId } } : {}) };
}

export function getDefaultAllMyBuyingItemsArgs(page: SearchPage): BuyingSearchBuyingItemsRequest {
  const { CLOSED, ON_DELIVERY, PAID, SOLD, ACCEPTED } = BuyingStatus;
  return {
    purchaseStatuses: [CLOSED, ON_DELIVERY, PAID, SOLD, ACCEPTED],
    isDesc: true,
    ...page,
  };
}

export function getMyBuyingItemArgs(purchaseId: string): BuyingGetItemRequest {
  return { purchaseId };
}
