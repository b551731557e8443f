/*
 * Defines the purchase record with its status, close reason and transaction type, along with a
 * warehouse record and the stages of a delivery. The first three enumerations are fields of the
 * purchase. The delivery stage and the warehouse status and type are not referenced by the records
 * here; the selling messages import the delivery stage directly.
 */
import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, double, string, uint64 } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

/**
 * Number 2 is skipped, so the values are not a dense range: ACCEPTED is 1 and PAID is 3. Code must
 * not step to the next status by adding one, or use the number as an array index.
 */
export const PurchaseDto_Status = enumeration({
  NEGOTIATING: 0,
  ACCEPTED: 1,
  PAID: 3,
  ON_DELIVERY: 4,
  SOLD: 5,
  CLOSED: 6,
});
export type PurchaseDto_Status = ValueOf<typeof PurchaseDto_Status>;
export const [purchaseDto_StatusFromJSON, purchaseDto_StatusToJSON] = converters(PurchaseDto_Status);

/**
 * UNSPECIFIED holds 0, so a purchase sent without a close reason is not mistaken for one closed
 * for a particular cause.
 */
export const PurchaseDto_CloseReason = enumeration({
  UNSPECIFIED: 0,
  BUYER_WANTS: 1,
  SELLER_WANTS: 2,
  ADMIN_WANTS: 3,
  BANNED_SELLER: 4,
  EXPIRED: 5,
  FAKE: 6,
  ABUSE: 7,
  PENALTY: 8,
  SELLER_RESPONSIBILITY: 9,
  BUYER_RESPONSIBILITY: 10,
  VESK_RESPONSIBILITY: 11,
  WITHOUT_COMPONENT: 12,
  UNWRITTEN_CONTAMINATION: 13,
});
export type PurchaseDto_CloseReason = ValueOf<typeof PurchaseDto_CloseReason>;
export const [purchaseDto_CloseReasonFromJSON, purchaseDto_CloseReasonToJSON] = converters(PurchaseDto_CloseReason);

/**
 * UNKNOWN sits at 4 instead of 0, so an omitted transaction type reads as DELIVERY.
 */
export const PurchaseDto_TransactionType = enumeration({
  DELIVERY: 0,
  DIRECT: 1,
  CONSIGNMENT: 2,
  INSPECTION: 3,
  UNKNOWN: 4,
});
export type PurchaseDto_TransactionType = ValueOf<typeof PurchaseDto_TransactionType>;
export const [purchaseDto_TransactionTypeFromJSON, purchaseDto_TransactionTypeToJSON] =
  converters(PurchaseDto_TransactionType);

/**
 * Timestamps and ids are bare scalars, so a missing paidAt cannot be told from 0 and a missing
 * userCouponId cannot be told from an empty one. The amounts are plain doubles, not PriceDto
 * records, and so carry no currency.
 */
export const PurchaseDto = message("PurchaseDto", {
  id: [1, string],
  status: [2, PurchaseDto_Status],
  closeReason: [3, PurchaseDto_CloseReason],
  itemId: [4, string],
  paidAt: [5, uint64],
  needInspection: [6, bool],
  transactionType: [7, PurchaseDto_TransactionType],
  buyerId: [8, string],
  sellerNegotiationPriceAmount: [9, double],
  personalCustomsCode: [10, string],
  commissionPriceAmount: [11, double],
  commissionVatPriceAmount: [12, double],
  inspectionVatPriceAmount: [13, double],
  userCouponId: [14, string],
  acceptedAt: [15, uint64],
});
export type PurchaseDto = RecordOf<typeof PurchaseDto>;

export const WarehouseDto = message("WarehouseDto", {
  id: [1, string],
  name: [2, string],
});
export type WarehouseDto = RecordOf<typeof WarehouseDto>;

/**
 * Stages run from PENDING through the warehouse to the buyer in ascending order, so inserting one
 * in the middle would renumber those after it.
 */
export const DeliveryDto_DeliveryLastType = enumeration({
  PENDING: 0,
  GOING_TO_WAREHOUSE: 1,
  ARRIVED_TO_WAREHOUSE: 2,
  GOING_TO_BUYER: 3,
  ARRIVED_TO_BUYER: 4,
});
export type DeliveryDto_DeliveryLastType = ValueOf<typeof DeliveryDto_DeliveryLastType>;
export const [deliveryDto_DeliveryLastTypeFromJSON, deliveryDto_DeliveryLastTypeToJSON] =
  converters(DeliveryDto_DeliveryLastType);

export const DeliveryDto = message("DeliveryDto", {});
export type DeliveryDto = RecordOf<typeof DeliveryDto>;

export const WarehouseDto_Status = enumeration({ ACTIVE: 0, INACTIVE: 1, FADE_OUT: 2 });
export type WarehouseDto_Status = ValueOf<typeof WarehouseDto_Status>;
export const [warehouseDto_StatusFromJSON, warehouseDto_StatusToJSON] = converters(WarehouseDto_Status);

export const WarehouseDto_Type = enumeration({ INSPECTION: 0, STORAGE: 1 });
export type WarehouseDto_Type = ValueOf<typeof WarehouseDto_Type>;
export const [warehouseDto_TypeFromJSON, warehouseDto_TypeToJSON] = converters(WarehouseDto_Type);
