import type { ResultOf } from "gql.tada";
import { ItemStatusToAmplitudeItemStatus } from "@/analytics/itemStatus";
import type { BUYER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import type { SoldPurchase } from "@/state/selling/sellInfo";

/** An order as its buyer sees it. */
export type BoughtPurchase = NonNullable<ResultOf<typeof BUYER_GET_PURCHASE>["buyerGetPurchase"]>;

/** What the cards of both sides' pages are drawn from. */
export type Order = BoughtPurchase | SoldPurchase;

export const isDirect = ({ transactionType }: Pick<Order, "transactionType">) => transactionType === "DIRECT";

/** It has come to nothing, by somebody's fault or without. */
export const isCalledOff = ({ status, penalty }: Pick<Order, "status" | "penalty">) =>
  status === "CLOSED" || Boolean(penalty);

/** What events tell of the ordered item. */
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
