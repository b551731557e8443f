import type { LineupDto } from "@/api/protocol/records/catalogue";

/** The address of a lineup's picture; empty when it has none. */
export function lineupImageUrl(lineup?: LineupDto): string {
  const { origin, resized = [] } = lineup?.thumbnail ?? {};
  return origin?.source || resized[0]?.source || "";
}
