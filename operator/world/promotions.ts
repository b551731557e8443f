import { DAY } from "./durations";

/** A card company's discount for payments within a price range. */
export interface CardPromotion {
  cardName: string;
  discountCode: string;
  discountAmount: number;
  minimumPaymentAmount: number;
  maximumPaymentAmount: number;
  /** The rest of its budget. */
  balance: number;
  dueDateAt: number;
  isAdditionalDiscount: boolean;
}

export function cardPromotions(now = Date.now()): CardPromotion[] {
  const promotion = (cardName: string, discountAmount: number, minimumPaymentAmount: number, balance: number) => ({
    cardName,
    discountCode: `${cardName}-${discountAmount}`,
    discountAmount,
    minimumPaymentAmount,
    maximumPaymentAmount: 10_000_000,
    balance,
    dueDateAt: now + 14 * DAY,
    isAdditionalDiscount: false,
  });
  return [
    promotion("신한", 5_000, 100_000, 3_000_000),
    promotion("신한", 20_000, 1_000_000, 3_000_000),
    promotion("국민", 10_000, 500_000, 0),
  ];
}

/** Returns 0 if the code does not apply to the payment, or its budget is spent. */
export function discountFor(issuer: string, amount: number, code?: string | null): number {
  const promotion = cardPromotions().find(({ cardName, discountCode }) => cardName === issuer && discountCode === code);
  if (!promotion || promotion.balance < promotion.discountAmount) return 0;
  return amount >= promotion.minimumPaymentAmount && amount <= promotion.maximumPaymentAmount
    ? promotion.discountAmount
    : 0;
}
