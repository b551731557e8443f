import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { isRecord } from "@/api/isRecord";
import { LIST_FIELDS } from "./schema/lists.generated";

/** True for a time that a service sent as text. Other services send a number. */
const isTimeText = (name: string, member: unknown) =>
  typeof member === "string" && name.endsWith("At") && /^\d+$/.test(member);

/**
 * Replaces null by an empty list in list fields, removes null from lists, and converts times to numbers. Changes the
 * response in place, because copying a large one is slow on phones.
 */
export function normalizeRecord(record: Record<string, unknown>) {
  for (const [name, member] of Object.entries(record)) {
    if (member === null && LIST_FIELDS.has(name)) record[name] = [];
    if (isTimeText(name, member)) record[name] = Number(member);
    if (Array.isArray(member)) {
      const entries = member.filter((entry) => entry !== null);
      record[name] = entries;
      entries.filter(isRecord).forEach(normalizeRecord);
    } else if (isRecord(member)) normalizeRecord(member);
  }
}

/** A link and not a cache policy, because responses that are not cached need it too. */
export const normalizeAnswerLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(({ data }) => isRecord(data) && normalizeRecord(data))),
);
