const FIRST_LINE = 30;

export function bannerHeight(windowWidth: number, imageUrl?: string | null): number {
  return windowWidth * (imageUrl ? 0.9 : 0.63);
}

/** Splits a description for the collapsed banner, which shows `beginning` in full and one line of `rest`. */
export function splitDescription(description: string) {
  return { beginning: description.slice(0, FIRST_LINE), rest: description.slice(FIRST_LINE).trimStart() };
}
