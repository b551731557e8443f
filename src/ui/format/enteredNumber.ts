import { koreanUnits, transCommaNumber, writeInUnits } from "@/ui/format/number";

/** A number with its commas while it is being entered: none for an empty field. */
export function softTransCommaNumber(value: number | string): string | undefined {
  return value === "" ? undefined : transCommaNumber(value);
}

const unitsFromOne = ["", ...koreanUnits];

/** A number spelled out to its last digit: "123만 4,567". Empty for zero, as for an empty field. */
export function convertNumberToKorean(value?: number | string | null): string {
  return writeInUnits(String(value ?? ""), unitsFromOne);
}
