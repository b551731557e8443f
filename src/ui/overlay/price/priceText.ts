/** Returns the number in a typed or pasted text. */
export function readPrice(text: string): number {
  return Number(text.replace(/\D/g, ""));
}

/** Formats a price for the input. An empty input shows "₩ ". */
export function writePrice(price: number): string {
  return `₩ ${price === 0 ? "" : price.toLocaleString("ko-KR")}`;
}
