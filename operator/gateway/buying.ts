import type { PartOf } from "@/api/gateway/codec";
import { nameIn } from "@/api/gateway/enumeration";
import {
  type BuyingGetItemResult_Item,
  BuyingSearchBuyingItemsRequest_PurchaseStatusIn as Wanted,
} from "@/api/protocol/buying";
import { couponsForItem } from "../world/couponOffers";
import { needOwn } from "../world/ordering";
import { type Purchase, quote } from "../world/purchases";
import { refusal } from "../world/refusal";
import type { GatewayContext, Operations } from "./context";
import { pageFor } from "./paging";
import { couponRecord } from "./records/coupons";
import { inspectionReport } from "./records/inspections";
import { itemRecord } from "./records/items";
import { orderFields } from "./records/purchases";

/** The buyer's purchases in the wanted states. One that was never paid and came to nothing leaves no trace. */
function purchasesIn(statuses: readonly Wanted[], { world, user }: GatewayContext): Purchase[] {
  const wanted = statuses.map((status) => nameIn(Wanted, status));
  return world.purchases.all.filter(
    ({ buyerId, status, paidAt }) =>
      buyerId === user.id && wanted.some((name) => name === status) && (status !== "CLOSED" || paidAt !== undefined),
  );
}

function row(purchase: Purchase, context: GatewayContext): PartOf<BuyingGetItemResult_Item> {
  const item = context.world.items.need(purchase.itemId);
  return { item: itemRecord(item, context), purchaseId: purchase.id, ...orderFields(item, purchase) };
}

export const buyingOperations = {
  buyingSearchBuyingItems(request, context) {
    const { isDesc, purchaseStatuses, query } = request;
    const purchases = purchasesIn(purchaseStatuses, context)
      .filter(({ itemId }) => context.world.items.need(itemId).name.includes(query.trim()))
      .sort((one, other) => (isDesc ? other.createdAt - one.createdAt : one.createdAt - other.createdAt));
    const { entries, nextToken } = pageFor(request, purchases);
    return {
      items: entries.map((purchase) => row(purchase, context)),
      totalCount: String(purchases.length),
      nextToken,
      params: request,
    };
  },

  buyingGetItem: ({ purchaseId }, context) => ({
    item: row(needOwn(context.world, context.user, purchaseId), context),
  }),

  buyingCountBuyingItems: ({ purchaseStatuses }, context) => ({
    totalCount: String(purchasesIn(purchaseStatuses, context).length),
  }),

  /** Whoever has the link may read it. */
  buyingOperationsInspectionReport({ itemId, buyerId }, { world, visitor }) {
    const purchase = world.purchases.all.findLast(
      (candidate) => candidate.itemId === itemId && (!buyerId?.value || candidate.buyerId === buyerId.value),
    );
    if (!purchase?.inspection) throw refusal("검수 리포트가 없는 상품입니다.");
    return {
      ...inspectionReport(world, world.items.need(itemId), purchase.inspection),
      isBuyer: purchase.buyerId === visitor?.id,
    };
  },

  buyingListAvailableCoupons({ purchaseId }, { world, user }) {
    const purchase = needOwn(world, user, purchaseId);
    const item = world.items.need(purchase.itemId);
    // The app applies the best one unasked: one that takes nothing off would be spent for nothing.
    const held = couponsForItem(world, user).filter(
      (coupon) => coupon.status === "ACTIVE" && quote(item, purchase, coupon).discount > 0,
    );
    return { userCoupons: held.map(couponRecord) };
  },
} satisfies Operations;
