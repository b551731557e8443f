/** Lets the first call through and drops those that follow it, or each other, within the given time. */
export function leadingOnly<Arguments extends unknown[]>(run: (...args: Arguments) => void, quietMs: number) {
  let calledAt = Number.NEGATIVE_INFINITY;
  return (...args: Arguments) => {
    const now = performance.now();
    const isFirst = now - calledAt >= quietMs;
    calledAt = now;
    if (isFirst) run(...args);
  };
}
