import type { LineupDto } from "@/api/protocol/records/catalogue";

/** The URL of a lineup's picture, or an empty string. */
export function lineupImageUrl(lineup?: LineupDto): string {
  const { origin, resized = [] } = lineup?.thumbnail ?? {};
  return origin?.source || resized[0]?.source || "";
}
