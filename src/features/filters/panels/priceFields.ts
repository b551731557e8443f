import { defaultFilterData } from "@/state/slices/filter";
import { transCommaNumber } from "@/ui/format/number";
import { getNumericString } from "@/ui/format/text";

/** The fields show prices in units of 10,000 won. */
const UNIT = 10_000;

/** Converts an amount in won to the text of a field. */
export function amountToField(amount?: number): string {
  return amount ? transCommaNumber(amount / UNIT) : "";
}

/** Removes everything but digits and adds thousands separators. */
export function formatTypedPrice(text: string): string {
  const digits = getNumericString(text);
  return digits && transCommaNumber(Number(digits));
}

/** Converts a field's text to an amount in won. An empty field is 0. */
export function fieldToAmount(field: string): number {
  return Number(getNumericString(field)) * UNIT;
}

/** Returns false if either field is empty. */
export function isMinAboveMax(min: string, max: string): boolean {
  return min !== "" && max !== "" && fieldToAmount(min) > fieldToAmount(max);
}

/** Returns, for example, "10만원~50만원", or "10만원" if only one price is given or both are equal. */
export function priceTitle(min: string, max: string): string {
  const prices = [...new Set([min, max])].filter(Boolean).map((price) => `${price}만원`);
  return prices.join("~") || defaultFilterData.price.buttonTitle;
}
