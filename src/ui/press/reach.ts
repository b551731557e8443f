/** By how much a touch area is larger than the visible content: one value for all sides, or one for each. */
export type Reach = number | { top?: number; right?: number; bottom?: number; left?: number };

export function sidesOf(reach: Reach) {
  if (typeof reach === "number") return { top: reach, right: reach, bottom: reach, left: reach };
  return { top: 0, right: 0, bottom: 0, left: 0, ...reach };
}
