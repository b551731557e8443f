import { pageOf } from "../world/pages";
import { optional } from "./records/values";

const ROWS_ON_A_PAGE = 20;

/** The page that a request asks for, with its token as the gateway carries one. */
export function pageFor<T>(request: { nextToken?: { value: string } }, all: readonly T[], limit = ROWS_ON_A_PAGE) {
  const { entries, nextToken } = pageOf(all, limit, request.nextToken?.value);
  return { entries, nextToken: optional(nextToken) };
}
