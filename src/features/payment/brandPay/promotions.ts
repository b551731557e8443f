import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { CARD_PROMOTION } from "@/navigation/links/webPages";
import type { CardPromotion } from "@/state/buying/brandPay";

const isWithinBounds = ({ minimumPaymentAmount: least, maximumPaymentAmount: most }: CardPromotion, amount: number) =>
  Boolean(least && most) && least <= amount && amount <= most;

const largestFirst = (promotions: CardPromotion[]) =>
  [...promotions].sort((one, other) => other.discountAmount - one.discountAmount);

/** Of equal discounts, the later one. */
const lastLargest = (promotions: CardPromotion[]) => largestFirst([...promotions].reverse()).at(0);

/** The one that the checkout announces under a card. Of equal discounts, the earlier one. */
export function announcedPromotion(ofCard: CardPromotion[], amount: number, isConsignment: boolean) {
  const fitting = ofCard.filter(
    (promotion) => (isConsignment || !promotion.isAdditionalDiscount) && isWithinBounds(promotion, amount),
  );
  return largestFirst(fitting).at(0);
}

/** The one whose code goes with a payment by one card. It may be used up. */
export function checkPromotionDiscountCode(all: CardPromotion[], card: string | null | undefined, amount: number) {
  return lastLargest(all.filter((promotion) => promotion.cardName === card && isWithinBounds(promotion, amount)));
}

/** The one whose code goes with a part of a split payment: there, no amount is too high. */
export function splitPromotion(all: CardPromotion[], card: string, amount: number) {
  return lastLargest(
    all.filter(({ cardName, minimumPaymentAmount }) => cardName === card && minimumPaymentAmount <= amount),
  );
}

export function largestOfEachCard(all: CardPromotion[]): CardPromotion[] {
  return largestFirst(all).filter(
    ({ cardName }, place, sorted) => sorted.findIndex((other) => other.cardName === cardName) === place,
  );
}

export function openPromotionPage(cardName: string) {
  handleOpenBottomWebview(`${CARD_PROMOTION}${cardName}`, "즉시 할인 프로모션");
}
