export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Alignment = "start" | "center" | "end";

/** The minimum distance between a tooltip and the sides of the window. */
export const EDGE = 16;

const HALF_POINTER = 6;

function getPreferredLeft(anchor: Rectangle, bubbleWidth: number, alignment: Alignment): number {
  if (alignment === "start") return anchor.x;
  const freeWidth = anchor.width - bubbleWidth;
  return anchor.x + (alignment === "center" ? freeWidth / 2 : freeWidth);
}

/** Returns the tooltip's left position inside the window's margins, and the position of its arrow. */
export function placeBubble(anchor: Rectangle, bubbleWidth: number, windowWidth: number, alignment: Alignment) {
  const maxLeft = Math.max(0, windowWidth - 2 * EDGE - bubbleWidth);
  const left = Math.min(Math.max(0, getPreferredLeft(anchor, bubbleWidth, alignment) - EDGE), maxLeft);
  const pointer = anchor.x + anchor.width / 2 - EDGE - left - HALF_POINTER;
  return { left, pointer: Math.min(Math.max(HALF_POINTER, pointer), bubbleWidth - 3 * HALF_POINTER) };
}
