export const EnumFAQMainCategory = {
  Best: "Best",
  Purchase: "Purchase",
  Sell: "Sell",
  Inspection: "Inspection",
  Consignment: "Consignment",
  DirectPurchase: "DirectPurchase",
  Showroom: "Showroom",
  SeeAndBuy: "SeeAndBuy",
  Etc: "Etc",
} as const;
export type EnumFAQMainCategory = keyof typeof EnumFAQMainCategory;

export const EnumFAQSubCategory = {
  Common: "Common",
  GeneralTransaction: "GeneralTransaction",
  InspectionTransaction: "InspectionTransaction",
  DirectTransaction: "DirectTransaction",
  Pay: "Pay",
  CancelAndRefund: "CancelAndRefund",
  SalePost: "SalePost",
  Send: "Send",
  Settlement: "Settlement",
  Cancel: "Cancel",
  None: "None",
  Request: "Request",
  AfterRequest: "AfterRequest",
  Shipment: "Shipment",
  All: "All",
} as const;
export type EnumFAQSubCategory = keyof typeof EnumFAQSubCategory;

export const EnumFAQContent = {
  Text: "Text",
  Title: "Title",
  Bullet: "Bullet",
  BasicLink: "BasicLink",
  BoldLink: "BoldLink",
  ServiceCenterBox: "ServiceCenterBox",
  WarehouseBox: "WarehouseBox",
  ShowroomBox: "ShowroomBox",
  InspectionFeeTable: "InspectionFeeTable",
  ConsignmentFeeTable: "ConsignmentFeeTable",
} as const;
export type EnumFAQContent = keyof typeof EnumFAQContent;

export interface FAQBlock {
  type: EnumFAQContent;
  /** Empty for boxes and tables. */
  text: string;
  /** The link's target in the app. */
  deepLink?: string;
  /** The link's target on the web page. */
  webLink?: string;
  /** For the inspection fee table: an amount or a note, by brand and product type. */
  brandFees?: Record<string, Record<string, number | string>>;
}

export interface FAQEntry {
  mainCategory: EnumFAQMainCategory;
  subCategory: EnumFAQSubCategory;
  best5?: number;
  title: string;
  contents: FAQBlock[];
  /** The position in the app, from 1. Entries without it are shown only on the web page. */
  appContentNum?: number;
}

export function getAppEntries(entries: readonly FAQEntry[]): FAQEntry[] {
  const positionOf = ({ appContentNum = 0 }: FAQEntry) => appContentNum;
  return entries.filter((entry) => positionOf(entry) > 0).sort((a, b) => positionOf(a) - positionOf(b));
}
