import { isUnpaid, type OrderProgress } from "@/features/orders/progress/steps";

interface BuyerOrder extends OrderProgress {
  transactionType?: string | null;
}

interface BuyerFooter {
  /** The distance of the FAQ button from the bottom. */
  faqBottom: number;
  action?: "confirm" | "writeReview" | "readReview";
}

const WITHOUT_BAR = { faqBottom: 40 };

/** For an inspected item, true only after it has been sent to the buyer. */
function canBuyerAct({ status, penalty, transactionType, deliveries }: BuyerOrder): boolean {
  if (penalty || status === "CLOSED") return false;
  if (transactionType === "DIRECT" || transactionType === "DELIVERY") return true;
  const delivery = deliveries?.[0];
  const isToBuyer = delivery?.type === "I2B" || delivery?.type === "S2B";
  return isToBuyer && (delivery.status === "ARRIVED" || delivery.status === "ON_GOING");
}

/** Returns what to show at the bottom of the buyer's page, or undefined if the review has been deleted. */
export function buyerFooter(order: BuyerOrder, review?: { status?: string | null }): BuyerFooter | undefined {
  if (review?.status === "DELETED") return undefined;
  if (isUnpaid(order)) return WITHOUT_BAR;

  const faqBottom = order.penalty ? 16 : 80;
  if (review) return { faqBottom, action: "readReview" };
  if (order.transactionType !== "DIRECT" && order.deliveries?.length === 0) return WITHOUT_BAR;
  if (!canBuyerAct(order)) return { faqBottom };
  return { faqBottom, action: order.status === "SOLD" ? "writeReview" : "confirm" };
}
