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
  /** Where a link leads in the app, and where on the web. */
  deepLink?: string;
  webLink?: string;
  /** Of the inspection fee table: by brand and kind of product, an amount or a note. */
  brandFees?: Record<string, Record<string, number | string>>;
}

export interface FAQEntry {
  mainCategory: EnumFAQMainCategory;
  subCategory: EnumFAQSubCategory;
  best5?: number;
  title: string;
  contents: FAQBlock[];
  /** Its place in the app, from 1. The others are read on the web. */
  appContentNum?: number;
}

export function appSelection(entries: readonly FAQEntry[]): FAQEntry[] {
  const place = ({ appContentNum = 0 }: FAQEntry) => appContentNum;
  return entries.filter((entry) => place(entry) > 0).sort((one, other) => place(one) - place(other));
}
