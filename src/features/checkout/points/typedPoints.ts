export interface PointLimits {
  /** What the buyer has. */
  balance: number;
  /** The most that the server allows on this purchase. */
  payable: number;
  payAmount: number;
}

/** What the field holds after typing, with a notice where the purchase's limit cut it. Nothing where the text is ignored. */
export function typedPoints(
  text: string,
  { balance, payable, payAmount }: PointLimits,
): { points: number; notice?: string } | undefined {
  const typed = text === "" ? 0 : Number.parseInt(text.replace(/,/g, ""), 10);
  if (!payable || !payAmount || Number.isNaN(typed)) return undefined;

  const wanted = Math.max(0, Math.min(typed, balance));
  if (wanted <= payable) return { points: wanted };
  const share = Math.floor((payable * 100) / payAmount);
  return { points: payable, notice: `포인트는 구매 금액의 최대 ${share}%까지만 사용 가능합니다.` };
}
