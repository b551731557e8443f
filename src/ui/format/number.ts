let koreanNumber: Intl.NumberFormat | undefined;

/** Made when first needed: the first one of a run takes longer than drawing a card. */
function writeNumber(value: number): string {
  koreanNumber ??= new Intl.NumberFormat("ko-KR");
  return koreanNumber.format(value);
}

export function transCommaNumber(value: number | string): string {
  return String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ",");
}

/** A dash while the number is not known: it may be anything but 0. */
export const countText = (count?: number | null) => (count == null ? "-" : transCommaNumber(count));

/** Whole won without a unit; nothing for an amount that is not known. */
export function formatPrice(amount?: number | null): string {
  return amount == null ? "" : transCommaNumber(Math.round(amount));
}

/** With its unit: 12345 reads "12,345원", and an amount that is not known "0원". */
export const won = (amount?: number | null) => `${transCommaNumber(amount ?? 0)}원`;

/** The same for an amount that may hold a fraction, as a commission does. */
export const wholeWon = (amount?: number | null) => won(Math.round(amount ?? 0));

export const twoDigits = (part: number) => String(part).padStart(2, "0");

function cutToOneDecimal(count: number, unit: number): string {
  return (Math.floor((count * 10) / unit) / 10).toFixed(1);
}

/** A count as cards show it: cut and never rounded up, so 1,999 reads "1.9K". */
export function transCompressionNumber(count: number): string {
  if (count >= 1_000_000) return `${cutToOneDecimal(count, 1_000_000)}M`;
  if (count >= 1_000) return `${cutToOneDecimal(count, 1_000)}K`;
  return String(count);
}

export const koreanUnits = ["만", "억", "조", "경", "해"];

/** Four digits to a unit, the lowest unit first; a group of zeros is left out with its unit. */
export function writeInUnits(digits: string, units: readonly string[]): string {
  const groups: string[] = [];
  for (let end = digits.length; end > 0; end -= 4) {
    const value = Number(digits.slice(Math.max(0, end - 4), end));
    const unit = units[groups.length] ?? "";
    groups.push(value ? `${transCommaNumber(value)}${unit}` : "");
  }
  return groups.filter(Boolean).reverse().join(" ");
}

/** An amount as Koreans read it, without the word for won. Seven characters and more lose what lies below 만. */
export function convertPriceNumberToKorean(amount?: number | string | null): string {
  if (!amount) return "0";
  const text = String(amount);
  if (text.length < 7) return transCommaNumber(text);
  return writeInUnits(text.slice(0, -4), koreanUnits);
}

/**
 * The same under the name that lists know.
 * @notUsedYet
 */
export const convertItemPriceToKorean = convertPriceNumberToKorean;

declare global {
  interface Number {
    /** The number in Korean writing: 12345 reads "12,345". */
    readonly toKR: string;
    /** The same, in won: "12,345원". */
    readonly toKRWon: string;
  }
}

function defineOnNumbers(name: "toKR" | "toKRWon", write: (value: number) => string) {
  Object.defineProperty(Number.prototype, name, {
    // The development server runs the start again after a change to a low module.
    configurable: true,
    get(this: number) {
      return write(Number(this));
    },
  });
}

/** Called once at start. */
export function enableNumbePlugin() {
  defineOnNumbers("toKR", writeNumber);
  defineOnNumbers("toKRWon", (value) => `${writeNumber(value)}원`);
}
