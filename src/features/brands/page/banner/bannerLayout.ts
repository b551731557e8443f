const FIRST_LINE = 30;

/** A banner without a picture is lower. */
export function bannerHeight(windowWidth: number, imageUrl?: string | null): number {
  return windowWidth * (imageUrl ? 0.9 : 0.63);
}

/** What a closed banner shows of a description: its beginning whole, and of the rest what fits one line. */
export function splitDescription(description: string) {
  return { beginning: description.slice(0, FIRST_LINE), rest: description.slice(FIRST_LINE).trimStart() };
}
