export interface PointLimits {
  /** The buyer's points. */
  balance: number;
  /** The maximum that the server allows for this purchase. */
  payable: number;
  payAmount: number;
}

/**
 * Returns the new value of the field, with a notice if it was reduced to the purchase's limit. Returns undefined for
 * input that must be ignored.
 */
export function typedPoints(
  text: string,
  { balance, payable, payAmount }: PointLimits,
): { points: number; notice?: string } | undefined {
  const points = text === "" ? 0 : Number.parseInt(text.replace(/,/g, ""), 10);
  if (!payable || !payAmount || Number.isNaN(points)) return undefined;

  const available = Math.max(0, Math.min(points, balance));
  if (available <= payable) return { points: available };
  const percentage = Math.floor((payable * 100) / payAmount);
  return { points: payable, notice: `포인트는 구매 금액의 최대 ${percentage}%까지만 사용 가능합니다.` };
}
