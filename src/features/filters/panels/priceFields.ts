import { defaultFilterData } from "@/state/slices/filter";
import { transCommaNumber } from "@/ui/format/number";
import { getNumericString } from "@/ui/format/text";

/** The fields count in units of 10,000 won. */
const UNIT = 10_000;

/** What a field shows of a stored amount in won. */
export function priceField(amount?: number): string {
  return amount ? transCommaNumber(amount / UNIT) : "";
}

/** What a field makes of a typed text. */
export function typedPrice(text: string): string {
  const digits = getNumericString(text);
  return digits && transCommaNumber(Number(digits));
}

/** In won; 0 for an empty field. */
export function amountOf(field: string): number {
  return Number(getNumericString(field)) * UNIT;
}

/** Whether both bounds are given and the lower one lies above the other. */
export function isMinAboveMax(least: string, most: string): boolean {
  return least !== "" && most !== "" && amountOf(least) > amountOf(most);
}

/** "10만원", or "10만원~50만원" when the bounds differ. */
export function priceTitle(least: string, most: string): string {
  const bounds = [...new Set([least, most])].filter(Boolean).map((bound) => `${bound}만원`);
  return bounds.join("~") || defaultFilterData.price.buttonTitle;
}
