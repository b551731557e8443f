import { pageOf } from "../world/pages";
import { optional } from "./records/values";

const DEFAULT_PAGE_SIZE = 20;

/** Returns the requested page, with its token in the gateway's format. */
export function pageFor<T>(request: { nextToken?: { value: string } }, all: readonly T[], limit = DEFAULT_PAGE_SIZE) {
  const { entries, nextToken } = pageOf(all, limit, request.nextToken?.value);
  return { entries, nextToken: optional(nextToken) };
}
