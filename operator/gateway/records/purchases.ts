/*
 * Translates purchases for the protocol: `purchaseRecord` gives the full record, and `orderFields`
 * the smaller set for order lists. Both derive the close reason from the purchase's other fields,
 * as it isn't stored as such. The delivery state is looked up from the type and status of the
 * latest delivery.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  PurchaseDto_CloseReason as CloseReason,
  DeliveryDto_DeliveryLastType as LastDelivery,
  type PurchaseDto,
  PurchaseDto_Status,
  PurchaseDto_TransactionType,
} from "@/api/protocol/records/purchase";
import type { Item } from "../../world/items";
import { type Delivery, type Purchase, priceOf } from "../../world/purchases";
import type { World } from "../../world/world";

/**
 * The order of the checks decides which reason wins: a closed purchase with a fake item and a
 * penalty is reported as FAKE. Without either, an unpaid purchase has expired, and a paid one was
 * ended by the buyer.
 */
function closeReason({ status, penalty, inspection, paidAt }: Purchase): CloseReason {
  if (status !== "CLOSED") return CloseReason.UNSPECIFIED;
  if (inspection?.isFake) return CloseReason.FAKE;
  if (penalty) return CloseReason.PENALTY;
  return paidAt === undefined ? CloseReason.EXPIRED : CloseReason.BUYER_WANTS;
}

/** S: seller, I: inspection centre, B: buyer. */
const LAST_DELIVERIES: Record<Delivery["type"], { underWay: LastDelivery; arrived: LastDelivery }> = {
  S2I: { underWay: LastDelivery.GOING_TO_WAREHOUSE, arrived: LastDelivery.ARRIVED_TO_WAREHOUSE },
  I2B: { underWay: LastDelivery.GOING_TO_BUYER, arrived: LastDelivery.ARRIVED_TO_BUYER },
  S2B: { underWay: LastDelivery.GOING_TO_BUYER, arrived: LastDelivery.ARRIVED_TO_BUYER },
  I2S: { underWay: LastDelivery.ARRIVED_TO_WAREHOUSE, arrived: LastDelivery.ARRIVED_TO_WAREHOUSE },
};

/**
 * Reads the first delivery as the latest, so `deliveries` must be ordered newest first. A status
 * other than ARRIVED counts as under way. For I2S both states give ARRIVED_TO_WAREHOUSE, so a
 * return to the seller doesn't change what is shown.
 */
function lastDelivery({ deliveries: [latest] }: Purchase): LastDelivery {
  if (!latest) return LastDelivery.PENDING;
  return LAST_DELIVERIES[latest.type][latest.status === "ARRIVED" ? "arrived" : "underWay"];
}

/** The common fields of the buying and the selling list. Without a purchase, only those of the item. */
export function orderFields(item: Item, purchase: Purchase | undefined) {
  const { isDeliveryFromVesk, isInspected, isNoBuyerCommission } = item;
  const badges = { isDeliveryFromVesk, isInspected, isNoBuyerCommission };
  // The order fields are then absent rather than set to undefined.
  if (!purchase) return badges;
  return {
    ...badges,
    closeReason: closeReason(purchase),
    purchaseStatus: PurchaseDto_Status[purchase.status],
    transactionType: PurchaseDto_TransactionType[purchase.transactionType],
    deliveryLastType: lastDelivery(purchase),
  };
}

export function purchaseRecord(world: World, purchase: Purchase): PartOf<PurchaseDto> {
  // The item and the commission come from `priceOf`, so the amounts here follow the same
  // calculation as the purchase itself.
  const { item, commission } = priceOf(world, purchase);
  return {
    id: purchase.id,
    status: PurchaseDto_Status[purchase.status],
    closeReason: closeReason(purchase),
    itemId: item.id,
    paidAt: purchase.paidAt,
    acceptedAt: purchase.acceptedAt,
    needInspection: purchase.transactionType === "INSPECTION",
    transactionType: PurchaseDto_TransactionType[purchase.transactionType],
    buyerId: purchase.buyerId,
    sellerNegotiationPriceAmount: item.price,
    personalCustomsCode: purchase.customsCode,
    commissionPriceAmount: commission,
    userCouponId: purchase.couponId,
  };
}
