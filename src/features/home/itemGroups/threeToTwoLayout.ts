import { isWide } from "@/tokens/screenSize";

/** The lines under a picture: two for the brand, name, price, and the price before a discount. */
const TEXT_HEIGHT = 90;

export const ROW_GAP = 8;

/** How the carousel of small cards divides a window of this width. */
export function threeToTwoLayout(windowWidth: number) {
  const perRow = isWide(windowWidth) ? 5 : 3;
  const cardWidth = Math.floor((windowWidth - 40 - 8 * (perRow - 1)) / perRow);
  const rowHeight = cardWidth * 1.2 + TEXT_HEIGHT;
  return { perRow, cardWidth, rowHeight, height: 2 * rowHeight + ROW_GAP };
}
