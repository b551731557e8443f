/** @param {number[]} values */
export function median(values) {
  const sorted = values.toSorted((one, other) => one - other);
  // An even count gives the upper middle value.
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}
