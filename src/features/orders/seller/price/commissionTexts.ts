import { wholeWon } from "@/ui/format/number";

type Amount = { amount?: number | null } | null;

export interface Commissioned {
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
  /** What is charged in its place, and why. */
  discount?: { badge: string; net: string };
}

/** A discount that the item advertises is shown as one; any other is taken off without a word. */
export function commissionTexts(sale: Commissioned): CommissionTexts {
  const full = sale.sellerCommissionPrice?.amount;
  const off = sale.sellerDiscountCommissionPrice?.amount ?? 0;
  const { sellerCommissionRate, sellerCommissionDiscountRate, discountCommissionDescriptionLineResult } = sale.item;
  if (!sellerCommissionDiscountRate) return { commission: wholeWon(full ? full - off : 0), isStruck: false };

  const texts = { commission: wholeWon(full ?? 0), isStruck: !sale.penalty };
  const badge = discountCommissionDescriptionLineResult?.key;
  if (sale.penalty || !badge || !sellerCommissionRate || typeof full !== "number" || !off) return texts;
  return { ...texts, discount: { badge, net: full === off ? "무료" : wholeWon(full - off) } };
}
