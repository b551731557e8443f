import type { Course } from "@/features/orders/progress/steps";

interface Bought extends Course {
  transactionType?: string | null;
}

interface BuyerArea {
  /** How high the FAQ button floats. */
  faqBottom: number;
  action?: "confirm" | "writeReview" | "readReview";
}

const WITHOUT_BAR = { faqBottom: 40 };

/** An inspected item is the buyer's concern only once it is on its way to them. */
function isBuyersTurn({ status, penalty, transactionType, deliveries }: Bought): boolean {
  if (penalty || status === "CLOSED") return false;
  if (transactionType === "DIRECT" || transactionType === "DELIVERY") return true;
  const leg = deliveries?.[0];
  return (leg?.type === "I2B" || leg?.type === "S2B") && (leg.status === "ARRIVED" || leg.status === "ON_GOING");
}

/** What the foot of the buyer's page offers; nothing at all once the review has been deleted. */
export function buyerArea(order: Bought, review?: { status?: string | null }): BuyerArea | undefined {
  if (review?.status === "DELETED") return undefined;

  const faqBottom = order.penalty ? 16 : 80;
  if (review) return { faqBottom, action: "readReview" };
  if (order.transactionType !== "DIRECT" && order.deliveries?.length === 0) return WITHOUT_BAR;
  if (!isBuyersTurn(order)) return { faqBottom };
  return { faqBottom, action: order.status === "SOLD" ? "writeReview" : "confirm" };
}
