import { formatCount as wholeCountText } from "@/ui/format/number";

export const countText = (count: number | null) =>
  wholeCountText(count !== null && count > 1_000_000 ? 999_999 : count);

export const couponCountText = (count: number | null) => (count !== null && count > 100 ? "99+" : countText(count));
