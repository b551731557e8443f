/*
 * Answers the seller's order list, a single order and the count. List and count both start from
 * `salesWithStatus`, which translates the requested status numbers into the names used in the
 * world and filters the user's sales by them. The list then filters by keyword, sorts and cuts out
 * a page. Each sale becomes a row through `row`, which joins the item, the seller and the order
 * fields.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  SellingSearchSellingItemsRequest_OrderType as Order,
  type SellingGetItemResult_Item,
  SellingSearchSellingItemsRequest_ItemStatusIn as WantedItem,
  SellingSearchSellingItemsRequest_PurchaseStatusIn as WantedPurchase,
} from "@/api/protocol/selling";
import { matchesKeyword } from "../world/itemSearch";
import type { ItemStatus } from "../world/items";
import type { Purchase } from "../world/purchases";
import { hasAnyStatus, type Sale, saleOf, salesOf } from "../world/sales";
import { requireOwnItem } from "../world/selling";
import type { GatewayContext, Operations } from "./context";
import { pageFor } from "./paging";
import { itemRecord } from "./records/items";
import { orderFields } from "./records/purchases";
import { userRecord } from "./records/users";
import { optional } from "./records/values";

const PURCHASE_STATUSES: Record<number, Purchase["status"][]> = {
  [WantedPurchase.PURCHASE_PAID]: ["PAID"],
  [WantedPurchase.PURCHASE_ON_DELIVERY]: ["ON_DELIVERY"],
  [WantedPurchase.PURCHASE_SOLD]: ["SOLD"],
  [WantedPurchase.PURCHASE_CLOSED]: ["CLOSED"],
};

/**
 * One requested status can cover several item statuses: asking for published items also finds
 * CONCLUDED ones.
 */
const ITEM_STATUSES: Record<number, ItemStatus[]> = {
  [WantedItem.ITEM_PUBLISHED]: ["PUBLISHED", "CONCLUDED"],
  [WantedItem.ITEM_PAID]: ["PAID"],
  [WantedItem.ITEM_SOLD]: ["SOLD", "SOLD_EXTERNAL"],
};

interface Wanted {
  purchaseStatuses: readonly number[];
  itemStatuses: readonly number[];
}

/**
 * Status numbers without an entry in the tables add nothing to the filter instead of causing an
 * error.
 */
function salesWithStatus({ purchaseStatuses, itemStatuses }: Wanted, { world, user }: GatewayContext): Sale[] {
  const purchases = purchaseStatuses.flatMap((status) => PURCHASE_STATUSES[status] ?? []);
  const items = itemStatuses.flatMap((status) => ITEM_STATUSES[status] ?? []);
  return salesOf(world, user).filter((sale) => hasAnyStatus(sale, purchases, items));
}

/**
 * A sale without a payment is dated by its item's creation, which fits `row`, where an unpaid
 * purchase isn't shown.
 */
const changedAt = ({ item, purchase }: Sale) => purchase?.paidAt ?? item.createdAt;

function row({ item, purchase: latest }: Sale, context: GatewayContext): PartOf<SellingGetItemResult_Item> {
  // Purchases without a payment are not shown as orders.
  const purchase = latest?.paidAt ? latest : undefined;
  return {
    item: itemRecord(item, context),
    seller: userRecord(context.world, context.user),
    purchaseId: optional(purchase?.id),
    ...orderFields(item, purchase),
  };
}

/** The seller's order list. */
export const salesOperations = {
  sellingSearchSellingItems(request, context) {
    // Any order type other than ASC puts the latest first: for times 100 and 200 the comparison
    // gives -1 × (100 - 200) = 100, so 200 moves ahead.
    const direction = request.orderType === Order.ASC ? 1 : -1;
    const sales = salesWithStatus(request, context)
      .filter(({ item }) => matchesKeyword(context.world, item, request.query))
      .sort((one, other) => direction * (changedAt(one) - changedAt(other)));
    // The total counts all matching sales, not just those on this page.
    const { entries, nextToken } = pageFor(request, sales);
    return {
      items: entries.map((sale) => row(sale, context)),
      totalCount: String(sales.length),
      nextToken,
      params: request,
    };
  },

  // The item id takes precedence; a purchase id only serves to find its item. Either way the item
  // passes through `requireOwnItem` before it is shown.
  sellingGetItem({ itemId, purchaseId }, context) {
    const { world, user } = context;
    const item = requireOwnItem(
      world,
      user,
      itemId?.value ?? world.purchases.getOrThrow(purchaseId?.value ?? "").itemId,
    );
    return { item: row(saleOf(world, item), context) };
  },

  sellingCountSellingItems: (request, context) => ({ totalCount: String(salesWithStatus(request, context).length) }),
} satisfies Operations;
