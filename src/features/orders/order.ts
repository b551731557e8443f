import type { ResultOf } from "gql.tada";
import { ItemStatusToAmplitudeItemStatus } from "@/analytics/itemStatus";
import type { BUYER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import type { SoldPurchase } from "@/state/selling/sellInfo";

/** The buyer's version of an order. */
export type BoughtPurchase = NonNullable<ResultOf<typeof BUYER_GET_PURCHASE>["buyerGetPurchase"]>;

/** The buyer's or the seller's version of an order. */
export type Order = BoughtPurchase | SoldPurchase;

export const isDirect = ({ transactionType }: Pick<Order, "transactionType">) => transactionType === "DIRECT";

/** True for a cancelled order, with or without a penalty. */
export const isCancelledOrder = ({ status, penalty }: Pick<Order, "status" | "penalty">) =>
  status === "CLOSED" || Boolean(penalty);

/** Returns the item's properties for analytics events. */
export function itemEventProperties({ item }: Order) {
  const { product } = item;
  return {
    item_id: item.id,
    item_price: item.price,
    item_status: ItemStatusToAmplitudeItemStatus[item.status],
    condition: item.condition,
    designer: product?.designers[0]?.name ?? item.designers[0]?.name,
    category: product && "categories" in product ? product.categories[0]?.nameTag : undefined,
  };
}
