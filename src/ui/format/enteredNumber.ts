import { koreanUnits, transCommaNumber, writeInUnits } from "@/ui/format/number";

/** Adds commas to a number in an input field. Returns undefined for an empty field. */
export function softTransCommaNumber(value: number | string): string | undefined {
  return value === "" ? undefined : transCommaNumber(value);
}

const unitsFromOne = ["", ...koreanUnits];

/** Writes all digits of a number with Korean units: "123만 4,567". Returns "" for 0 and for an empty field. */
export function convertNumberToKorean(value?: number | string | null): string {
  return writeInUnits(String(value ?? ""), unitsFromOne);
}
