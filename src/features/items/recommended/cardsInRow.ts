import { isWide, screenWidth } from "@/tokens/screenSize";

/** How many cards of recommended items stand in a row; fewer than a row are not worth a block. */
export const cardsInRow = (width: number) => (isWide(width) ? 5 : 3);

/** They keep 20 from the window's edges and 8 from each other. */
export function cardWidthIn(width: number): number {
  const count = cardsInRow(width);
  return Math.floor((width - 40 - 8 * (count - 1)) / count);
}

export const cardWidth = cardWidthIn(screenWidth);
