/** Reads the amount out of whatever was typed or pasted. */
export function readPrice(text: string): number {
  return Number(text.replace(/\D/g, ""));
}

/** How the field shows it. An empty field keeps the sign. */
export function writePrice(price: number): string {
  return `₩ ${price === 0 ? "" : price.toLocaleString("ko-KR")}`;
}
