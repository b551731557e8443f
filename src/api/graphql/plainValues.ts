import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { isRecord } from "@/api/isRecord";
import { LIST_FIELDS } from "./schema/lists.generated";

/** Services write a time as a number or as a text of digits. */
const isWrittenTime = (name: string, member: unknown) =>
  typeof member === "string" && name.endsWith("At") && /^\d+$/.test(member);

/**
 * Puts an empty list where a service sent null, takes null out of all other lists, and makes every time a number. Changes
 * the answer itself, because copying a large one would take a phone too long.
 */
export function makePlain(record: Record<string, unknown>) {
  for (const [name, member] of Object.entries(record)) {
    if (member === null && LIST_FIELDS.has(name)) record[name] = [];
    if (isWrittenTime(name, member)) record[name] = Number(member);
    if (Array.isArray(member)) {
      const entries = member.filter((entry) => entry !== null);
      record[name] = entries;
      entries.filter(isRecord).forEach(makePlain);
    } else if (isRecord(member)) makePlain(member);
  }
}

/** The cache cannot do this, because it does not see the answers that are not cached. */
export const plainValuesLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(({ data }) => isRecord(data) && makePlain(data))),
);
