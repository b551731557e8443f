/** Debounces on the leading edge: runs the first call, and ignores further calls until there was none for `quietMs`. */
export function leadingOnly<Arguments extends unknown[]>(run: (...args: Arguments) => void, quietMs: number) {
  let calledAt = Number.NEGATIVE_INFINITY;
  return (...args: Arguments) => {
    const now = performance.now();
    const isFirst = now - calledAt >= quietMs;
    calledAt = now;
    if (isFirst) run(...args);
  };
}
