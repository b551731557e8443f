/** Wraps an optional scalar, which the protocol sends as `{ value }` or not at all. */
export function optional<T>(value: T | undefined): { value: T } | undefined {
  return value === undefined ? undefined : { value };
}
