import { roundedWon } from "@/ui/format/number";

type Amount = { amount?: number | null } | null;

export interface CommissionData {
  penalty?: object | null;
  sellerCommissionPrice?: Amount;
  sellerDiscountCommissionPrice?: Amount;
  item: {
    sellerCommissionRate?: number | null;
    sellerCommissionDiscountRate?: number | null;
    discountCommissionDescriptionLineResult?: { key?: string | null } | null;
  };
}

interface CommissionTexts {
  commission: string;
  isStruck: boolean;
  /** The reduced commission, and the reason. */
  discount?: { badge: string; net: string };
}

/** Shows the discount only if the item has a discount rate. Otherwise, returns the reduced commission. */
export function commissionTexts(sale: CommissionData): CommissionTexts {
  const fullAmount = sale.sellerCommissionPrice?.amount;
  const discountAmount = sale.sellerDiscountCommissionPrice?.amount ?? 0;
  const { sellerCommissionRate, sellerCommissionDiscountRate, discountCommissionDescriptionLineResult } = sale.item;
  if (!sellerCommissionDiscountRate)
    return { commission: roundedWon(fullAmount ? fullAmount - discountAmount : 0), isStruck: false };

  const texts = { commission: roundedWon(fullAmount ?? 0), isStruck: !sale.penalty };
  const badge = discountCommissionDescriptionLineResult?.key;
  if (sale.penalty || !badge || !sellerCommissionRate || typeof fullAmount !== "number" || !discountAmount)
    return texts;
  return {
    ...texts,
    discount: { badge, net: fullAmount === discountAmount ? "무료" : roundedWon(fullAmount - discountAmount) },
  };
}
