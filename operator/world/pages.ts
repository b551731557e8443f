export interface Page<T> {
  entries: T[];
  /** Absent on the last page. */
  nextToken?: string;
}

/** Returns one page of a list. The token contains the number of entries before the page. */
export function pageOf<T>(all: readonly T[], limit: number, token: string | null | undefined): Page<T> {
  const start = Number.parseInt(token ?? "", 36) || 0;
  const end = start + limit;
  return { entries: all.slice(start, end), nextToken: end < all.length ? end.toString(36) : undefined };
}
