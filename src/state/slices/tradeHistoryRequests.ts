import {
  BuyingSearchBuyingItemsRequest_PurchaseStatusIn as Bought,
  type BuyingGetItemRequest,
  type BuyingSearchBuyingItemsRequest,
} from "@/api/protocol/buying";
import type { StringValue } from "@/api/protocol/records/values";
import {
  SellingSearchSellingItemsRequest_ItemStatusIn as Listed,
  SellingSearchSellingItemsRequest_OrderType as Order,
  type SellingGetItemRequest,
  type SellingSearchSellingItemsRequest,
  SellingSearchSellingItemsRequest_PurchaseStatusIn as Sold,
} from "@/api/protocol/selling";

interface PageOfSearch {
  query: string;
  /** Absent for the first page. */
  nextToken?: StringValue;
}

export function getDefaultAllMySellingItemsArgs(page: PageOfSearch): SellingSearchSellingItemsRequest {
  return {
    purchaseStatuses: [Sold.PURCHASE_CLOSED, Sold.PURCHASE_ON_DELIVERY, Sold.PURCHASE_PAID, Sold.PURCHASE_SOLD],
    itemStatuses: [Listed.ITEM_PUBLISHED, Listed.ITEM_PAID, Listed.ITEM_SOLD],
    orderType: Order.DESC,
    ...page,
  };
}

export function getDefaultPublishedMySellingItemsArgs(page: PageOfSearch): SellingSearchSellingItemsRequest {
  return { purchaseStatuses: [], itemStatuses: [Listed.ITEM_PUBLISHED], orderType: Order.DESC, ...page };
}

export function getMySellingItemArgs(sale: { itemId: string; purchaseId?: string }): SellingGetItemRequest {
  return { itemId: { value: sale.itemId }, ...(sale.purchaseId ? { purchaseId: { value: sale.purchaseId } } : {}) };
}

export function getDefaultAllMyBuyingItemsArgs(page: PageOfSearch): BuyingSearchBuyingItemsRequest {
  return {
    purchaseStatuses: [Bought.CLOSED, Bought.ON_DELIVERY, Bought.PAID, Bought.SOLD, Bought.ACCEPTED],
    isDesc: true,
    ...page,
  };
}

export function getMyBuyingItemArgs(purchaseId: string): BuyingGetItemRequest {
  return { purchaseId };
}
