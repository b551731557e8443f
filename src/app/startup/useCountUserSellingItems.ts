import { useEffect } from "react";
import { setUsetProperties } from "@/analytics/userProperties";
import { requireAnswer } from "@/api/gateway/client";
import {
  type SellingSearchSellingItemsRequest,
  SellingSearchSellingItemsRequest_ItemStatusIn,
  SellingSearchSellingItemsRequest_OrderType,
  SellingSearchSellingItemsRequest_PurchaseStatusIn,
} from "@/api/protocol/selling";
import { loadUntilDone } from "@/api/recovery";
import { onGetSellingSearchSellingItems } from "@/state/slices/tradeHistories";

const { PURCHASE_CLOSED, PURCHASE_ON_DELIVERY, PURCHASE_PAID, PURCHASE_SOLD } =
  SellingSearchSellingItemsRequest_PurchaseStatusIn;
const { ITEM_PUBLISHED, ITEM_PAID, ITEM_SOLD } = SellingSearchSellingItemsRequest_ItemStatusIn;
const wholeHistory = { orderType: SellingSearchSellingItemsRequest_OrderType.DESC, query: "" };

async function countItems(request: SellingSearchSellingItemsRequest) {
  const { data } = await onGetSellingSearchSellingItems(request);
  return requireAnswer(data.results[0], "sellingSearchSellingItems").totalCount;
}

async function reportCounts() {
  const total = await countItems({
    ...wholeHistory,
    purchaseStatuses: [PURCHASE_CLOSED, PURCHASE_ON_DELIVERY, PURCHASE_PAID, PURCHASE_SOLD],
    itemStatuses: [ITEM_PUBLISHED, ITEM_PAID, ITEM_SOLD],
  });
  const sold = await countItems({
    ...wholeHistory,
    purchaseStatuses: [PURCHASE_PAID, PURCHASE_SOLD],
    itemStatuses: [ITEM_PAID, ITEM_SOLD],
  });
  await setUsetProperties({ user_selling_item_total_count: total, user_selling_item_sold_count: sold });
}

/** Reports to analytics how many items the user offers and has sold. */
export function useCountUserSellingItems() {
  useEffect(() => loadUntilDone(reportCounts), []);
}
