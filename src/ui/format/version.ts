/** "3.15.2" becomes 3152. Compare only versions whose parts have the same number of digits. */
export function convertDotNumberToDecimal(version: string): number {
  return Number(version.replaceAll(".", ""));
}

/** Converts a version to a comparable number. Each part must be below 10,000. Returns NaN for an invalid version. */
export function semanticVersionToInt(version: string): number {
  return version
    .split(".")
    .reduce((total, part, position) => total + Number.parseInt(part, 10) * 10 ** (15 - 4 * position), 0);
}
