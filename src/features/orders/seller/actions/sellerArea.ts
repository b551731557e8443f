import type { Course } from "@/features/orders/progress/steps";

interface Sold extends Course {
  transactionType?: string | null;
  item: { isOnlyInspection?: boolean | null };
}

interface SellerArea {
  /** How high the FAQ button floats. */
  faqBottom: number;
  action?: "invoice" | "askToConfirm";
}

const ABOVE_BAR = 90;
const AT_FOOT = 16;

/** What the foot of the seller's page asks for. Items that are sold only with inspection are sent by others. */
export function sellerArea(sale: Sold, review?: { status?: string | null }): SellerArea {
  const isDone = ["ON_DELIVERY", "SOLD", "CLOSED"].includes(sale.status) || sale.penalty;
  if (isDone) return { faqBottom: review?.status === "DELETED" ? AT_FOOT : ABOVE_BAR };
  if (sale.item.isOnlyInspection) return { faqBottom: AT_FOOT };
  return { faqBottom: ABOVE_BAR, action: sale.transactionType === "DIRECT" ? "askToConfirm" : "invoice" };
}
