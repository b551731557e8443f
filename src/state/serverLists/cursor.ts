import type { StringValue } from "@/api/protocol/records/values";

/** The parameter of a gateway request for a further page. */
export interface CursorPageParam {
  nextToken: StringValue;
}

/** Returns undefined for an empty token, because it would request the first page again. */
export function getNextCursorPageParam({ nextToken }: Partial<CursorPageParam>): CursorPageParam | undefined {
  return nextToken?.value ? { nextToken } : undefined;
}
