import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { isRecord } from "@/api/isRecord";
import { LIST_FIELDS } from "./schema/lists.generated";

/**
 * Puts an empty list where a service sent null, and takes null out of all other lists. Changes the answer itself, because
 * copying a large one would take a phone too long.
 */
export function fillLists(record: Record<string, unknown>) {
  for (const [name, member] of Object.entries(record)) {
    if (member === null && LIST_FIELDS.has(name)) record[name] = [];
    if (Array.isArray(member)) {
      const entries = member.filter((entry) => entry !== null);
      record[name] = entries;
      entries.filter(isRecord).forEach(fillLists);
    } else if (isRecord(member)) fillLists(member);
  }
}

/** The cache cannot do this, because it does not see the answers that are not cached. */
export const missingListsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(({ data }) => isRecord(data) && fillLists(data))),
);
