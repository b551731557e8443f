import { screenWidth } from "@/tokens/screenSize";

const WIDE = 540;

export const isWide = (width: number) => width > WIDE;

/** How many cards of recommended items stand in a row; fewer than a row are not worth a block. */
export const cardsInRow = (width: number) => (isWide(width) ? 5 : 3);

export const cardWidth = isWide(screenWidth) ? Math.floor((screenWidth - 72) / 5) : Math.floor((screenWidth - 56) / 3);

export function rowsOf<T>(entries: readonly T[], length: number): T[][] {
  return Array.from({ length: Math.ceil(entries.length / length) }, (_, row) =>
    entries.slice(row * length, (row + 1) * length),
  );
}
