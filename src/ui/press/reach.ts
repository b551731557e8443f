/** How far a touch area goes beyond what is drawn, on every side or on each. */
export type Reach = number | { top?: number; right?: number; bottom?: number; left?: number };

export function sidesOf(reach: Reach) {
  if (typeof reach === "number") return { top: reach, right: reach, bottom: reach, left: reach };
  return { top: 0, right: 0, bottom: 0, left: 0, ...reach };
}
