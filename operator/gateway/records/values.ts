/** Optional scalars travel as records with the one member `value`; without a value the record is left out. */
export function optional<T>(value: T | undefined): { value: T } | undefined {
  return value === undefined ? undefined : { value };
}
