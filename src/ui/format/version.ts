/** "3.15.2" gives 3152: comparable only while the parts keep their numbers of digits. */
export function convertDotNumberToDecimal(version: string): number {
  return Number(version.replaceAll(".", ""));
}

/** Orders versions whose parts stay below 10,000; not a number when a part is none. */
export function semanticVersionToInt(version: string): number {
  return version
    .split(".")
    .reduce((total, part, position) => total + Number.parseInt(part, 10) * 10 ** (15 - 4 * position), 0);
}
