import type { PartOf } from "@/api/gateway/codec";
import { toEnumName } from "@/api/gateway/enumeration";
import {
  type BuyingGetItemResult_Item,
  BuyingSearchBuyingItemsRequest_PurchaseStatusIn as Wanted,
} from "@/api/protocol/buying";
import { couponsForItem } from "../world/couponOffers";
import { canUseCoupon, requireOwnPurchase } from "../world/ordering";
import { calculatePrice, type Purchase } from "../world/purchases";
import { refusal } from "../world/refusal";
import type { GatewayContext, Operations } from "./context";
import { pageFor } from "./paging";
import { couponRecordFor } from "./records/coupons";
import { inspectionReport } from "./records/inspections";
import { itemRecord } from "./records/items";
import { orderFields } from "./records/purchases";

/** The buyer's purchases with these statuses. Purchases that were closed without a payment are not listed. */
function purchasesWithStatus(statuses: readonly Wanted[], { world, user }: GatewayContext): Purchase[] {
  const wanted = statuses.map((status) => toEnumName(Wanted, status));
  return world.purchases.all.filter(
    ({ buyerId, status, paidAt }) =>
      buyerId === user.id && wanted.some((name) => name === status) && (status !== "CLOSED" || paidAt !== undefined),
  );
}

function row(purchase: Purchase, context: GatewayContext): PartOf<BuyingGetItemResult_Item> {
  const item = context.world.items.getOrThrow(purchase.itemId);
  return { item: itemRecord(item, context), purchaseId: purchase.id, ...orderFields(item, purchase) };
}

export const buyingOperations = {
  buyingSearchBuyingItems(request, context) {
    const { isDesc, purchaseStatuses, query } = request;
    const purchases = purchasesWithStatus(purchaseStatuses, context)
      .filter(({ itemId }) => context.world.items.getOrThrow(itemId).name.includes(query.trim()))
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
    item: row(requireOwnPurchase(context.world, context.user, purchaseId), context),
  }),

  buyingCountBuyingItems: ({ purchaseStatuses }, context) => ({
    totalCount: String(purchasesWithStatus(purchaseStatuses, context).length),
  }),

  /** Needs no sign-in, because the report can be opened through a shared link. */
  buyingOperationsInspectionReport({ itemId, buyerId }, { world, visitor }) {
    const purchase = world.purchases.all.findLast(
      (candidate) => candidate.itemId === itemId && (!buyerId?.value || candidate.buyerId === buyerId.value),
    );
    if (!purchase?.inspection) throw refusal("검수 리포트가 없는 상품입니다.");
    return {
      ...inspectionReport(world, world.items.getOrThrow(itemId), purchase.inspection),
      isBuyer: purchase.buyerId === visitor?.id,
    };
  },

  buyingListAvailableCoupons({ purchaseId }, { world, user }) {
    const purchase = requireOwnPurchase(world, user, purchaseId);
    const item = world.items.getOrThrow(purchase.itemId);
    // Coupons without a discount are left out, because the app applies the best coupon automatically.
    const usable = couponsForItem(world, user).filter(
      (coupon) => canUseCoupon(world, purchase, coupon) && calculatePrice(item, purchase, coupon).discount > 0,
    );
    return { userCoupons: usable.map((coupon) => couponRecordFor(coupon, item, purchase)) };
  },
} satisfies Operations;
