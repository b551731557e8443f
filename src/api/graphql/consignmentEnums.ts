// Enums of the consignment service that the app uses. The others are in consignmentStaffEnums.ts.

import { ItemStatusEnum } from "./enums";

/**
 * The order is alphabetical and says nothing about which status follows which. Code that needs
 * "before" or "after" must list the statuses itself.
 */
export const PbRequestedItemStatusEnum = {
  Canceled: "CANCELED",
  Confirm: "CONFIRM",
  Deleted: "DELETED",
  Draft: "DRAFT",
  Expired: "EXPIRED",
  Extend: "EXTEND",
  HalfRequest: "HALF_REQUEST",
  HalfSettle: "HALF_SETTLE",
  InRegist: "IN_REGIST",
  LabArrival: "LAB_ARRIVAL",
  PreConfirm: "PRE_CONFIRM",
  Requested: "REQUESTED",
  RestRequest: "REST_REQUEST",
  RestSettle: "REST_SETTLE",
  Sold: "SOLD",
} as const;
export type PbRequestedItemStatusEnum = (typeof PbRequestedItemStatusEnum)[keyof typeof PbRequestedItemStatusEnum];

/**
 * The value here is CONFIRMED, while PbRequestedItemStatusEnum has CONFIRM, so the two cannot be
 * compared directly.
 */
export const PbRequestedItemBuyoutStatusEnum = { Confirmed: "CONFIRMED", Requested: "REQUESTED" } as const;

export const PbRequestedItemProposalTypeEnum = { Buyout: "BUYOUT", Consignment: "CONSIGNMENT" } as const;

export const PbRequestedItemCanceledReasonEnum = {
  ChangedMind: "CHANGED_MIND",
  Duplicate: "DUPLICATE",
  Etc: "ETC",
  Expired: "EXPIRED",
  FirstRejectEtc: "FIRST_REJECT_ETC",
  HandOver: "HAND_OVER",
  InspectionValueless: "INSPECTION_VALUELESS",
  NonPass: "NON_PASS",
  Regular: "REGULAR",
  SalesPeriod: "SALES_PERIOD",
  Valueless: "VALUELESS",
} as const;

/**
 * Shares the value ETC with PbRequestedItemCanceledReasonEnum. The string alone does not tell
 * which of the two lists a reason comes from.
 */
export const PbRequestedItemCanceledExpiredReasonEnum = {
  Etc: "ETC",
  ExtensionExpired: "EXTENSION_EXPIRED",
  InvoiceRegistrationDeadline: "INVOICE_REGISTRATION_DEADLINE",
  SalesDecisionDeadline: "SALES_DECISION_DEADLINE",
  ShippingDeadline: "SHIPPING_DEADLINE",
} as const;

/**
 * The same object under another name, not a copy, so a status added to ItemStatusEnum appears here
 * too.
 */
export const PbPdItemStatusEnum = ItemStatusEnum;

export const PbPlDeliveryTypeEnum = { I2B: "I2B", I2R: "I2R", R2I: "R2I" } as const;

/**
 * consignmentStaffEnums.ts exports this object again as PbPdDeliveryCompanyEnum, so a change here
 * also changes that enum.
 */
export const PlDeliveryCompanyEnum = {
  Aci: "ACI",
  Bgf: "BGF",
  Cjgls: "CJGLS",
  Cvsnet: "CVSNET",
  Daesin: "DAESIN",
  Dhl: "DHL",
  Ems: "EMS",
  Epost: "EPOST",
  Fedex: "FEDEX",
  Hanjin: "HANJIN",
  Hapdong: "HAPDONG",
  Homepick: "HOMEPICK",
  Ilyang: "ILYANG",
  Kyungdong: "KYUNGDONG",
  Logen: "LOGEN",
  Lotte: "LOTTE",
  Ups: "UPS",
  Valex: "VALEX",
  Vesk: "VESK",
} as const;

export const PbInspectionReportTypeEnum = {
  FirstInspection: "FIRST_INSPECTION",
  SecondInspection: "SECOND_INSPECTION",
  ThirdInspection: "THIRD_INSPECTION",
} as const;

/**
 * The key Ss stands for the value "SS". The position in this alphabetical list is not a ranking.
 * PbPdItemConditionEnum has the same values except C and D.
 */
export const PbInspectionReportConditionEnum = {
  A: "A",
  B: "B",
  C: "C",
  D: "D",
  S: "S",
  Ss: "SS",
  Unknown: "UNKNOWN",
  V: "V",
} as const;
export type PbInspectionReportConditionEnum =
  (typeof PbInspectionReportConditionEnum)[keyof typeof PbInspectionReportConditionEnum];
