import type { StringValue } from "@/api/protocol/records/values";

/** What a gateway request needs, beside its own members, to ask for a further page. */
export interface CursorPageParam {
  nextToken: StringValue;
}

/** Where a list of the gateway goes on after this page. An empty token would name the first page again. */
export function getNextCursorPageParam({ nextToken }: Partial<CursorPageParam>): CursorPageParam | undefined {
  return nextToken?.value ? { nextToken } : undefined;
}
