import { transCommaNumber } from "@/ui/format/number";

/** A dash while the number is not known. */
export function countText(count: number | null) {
  if (count === null) return "-";
  return transCommaNumber(count > 1_000_000 ? 999_999 : count);
}

export const couponCountText = (count: number | null) => (count !== null && count > 100 ? "99+" : countText(count));
