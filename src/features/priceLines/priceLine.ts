/** A price line of a purchase, with the texts from the server. */
export interface PriceLine {
  key: string;
  value: string;
  caution?: string | null;
  /** The number for the sheet that explains the fee. */
  information?: string | null;
  /** If it is present, also as false, the amount is not charged. */
  isLineDraw?: boolean | null;
}

export type FeeSheet = "safePurchaseFee" | "qualityInspectionFee";

export const SAFE_PURCHASE_FEE = "안심구매 수수료";
export const INSPECTION_FEE = "정품 검수비";
export const TRADE_TIME = "거래 일시";

export const feeSheets: Partial<Record<string, FeeSheet>> = {
  [SAFE_PURCHASE_FEE]: "safePurchaseFee",
  [INSPECTION_FEE]: "qualityInspectionFee",
};

export function valueText({ key, value }: PriceLine): string {
  if (key.includes("포인트")) return `${value}P`;
  return value.includes("무료") || key.includes(TRADE_TIME) ? value : `${value}원`;
}
