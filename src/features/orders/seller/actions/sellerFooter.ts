import { isUnpaid, type OrderProgress } from "@/features/orders/progress/steps";

interface SellerOrder extends OrderProgress {
  transactionType?: string | null;
  item: { isOnlyInspection?: boolean | null; isConsignment?: boolean | null };
}

interface SellerFooter {
  /** The distance of the FAQ button from the bottom. */
  faqBottom: number;
  action?: "invoice" | "askToConfirm";
}

const ABOVE_BAR = 90;
const AT_BOTTOM = 16;

/**
 * Returns what to show at the bottom of the seller's page. VESK itself sends consigned items and those with
 * `isOnlyInspection`.
 */
export function sellerFooter(sale: SellerOrder, review?: { status?: string | null }): SellerFooter {
  const isDone = ["ON_DELIVERY", "SOLD", "CLOSED"].includes(sale.status) || sale.penalty;
  if (isDone) return { faqBottom: review?.status === "DELETED" ? AT_BOTTOM : ABOVE_BAR };
  const isSentByVesk = sale.item.isOnlyInspection || sale.item.isConsignment;
  if (isUnpaid(sale) || isSentByVesk) return { faqBottom: AT_BOTTOM };
  return { faqBottom: ABOVE_BAR, action: sale.transactionType === "DIRECT" ? "askToConfirm" : "invoice" };
}
