export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Alignment = "start" | "center" | "end";

/** A bubble keeps this far from the window's sides. */
export const EDGE = 16;

const HALF_POINTER = 6;

function wantedLeft(anchor: Rectangle, bubbleWidth: number, alignment: Alignment): number {
  if (alignment === "start") return anchor.x;
  const room = anchor.width - bubbleWidth;
  return anchor.x + (alignment === "center" ? room / 2 : room);
}

/** Where a bubble begins within the row between the window's edges, and where its pointer meets what it explains. */
export function placeBubble(anchor: Rectangle, bubbleWidth: number, windowWidth: number, alignment: Alignment) {
  const lastLeft = Math.max(0, windowWidth - 2 * EDGE - bubbleWidth);
  const left = Math.min(Math.max(0, wantedLeft(anchor, bubbleWidth, alignment) - EDGE), lastLeft);
  const pointer = anchor.x + anchor.width / 2 - EDGE - left - HALF_POINTER;
  return { left, pointer: Math.min(Math.max(HALF_POINTER, pointer), bubbleWidth - 3 * HALF_POINTER) };
}
