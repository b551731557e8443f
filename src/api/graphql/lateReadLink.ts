import { ApolloLink } from "@apollo/client";
import { getMainDefinition } from "@apollo/client/utilities";
import { concatMap, of, tap } from "rxjs";
import { watchSession } from "@/session/watchSession";
import type { Fields } from "./schema/pd.fields.generated";

type Field = keyof Fields;

const addresses: readonly Field[] = ["userListShippingAddresses", "userGetUser"];
const accounts: readonly Field[] = ["userListSettlementMethods", "userGetUser"];
const profile: readonly Field[] = ["userGetUser"];

/** By what changes it: what the app shows from one answer until the next. */
const changedReads: Partial<Record<string, readonly string[]>> = {
  userCreateShippingAddress: addresses,
  userUpdateShippingAddress: addresses,
  userSetDefaultShippingAddress: addresses,
  userDeleteShippingAddress: addresses,
  userCreateSettlementMethod: accounts,
  userSetDefaultSettlement: accounts,
  userDeleteSettlementMethod: accounts,
  userUpdateNickname: profile,
  userInsertOradelNaverCafeId: profile,
} satisfies Partial<Record<Field, readonly Field[]>>;

/** Queries by their form only: they change something, and are sent once. */
const writingQueries: readonly string[] = ["userSignOut", "userSignOut2308"] satisfies Field[];

function fieldsOf({ query }: ApolloLink.Operation): string[] {
  return getMainDefinition(query).selectionSet.selections.flatMap((selection) =>
    selection.kind === "Field" ? selection.name.value : [],
  );
}

let changes = 0;
/** By the read that it concerns, the number of the last change. */
const lastChanges = new Map<string, number>();

/**
 * Asks again for what was answered too late: to a user who has signed in or out since, or without a change that the
 * server has confirmed since, which the old answer would take back.
 */
export const lateReadLink = new ApolloLink((operation, forward) => {
  const fields = fieldsOf(operation);

  if (operation.operationType === "mutation") {
    const noteChange = () => {
      changes += 1;
      for (const read of fields.flatMap((field) => changedReads[field] ?? [])) lastChanges.set(read, changes);
    };
    // Without an answer, the change may have been made all the same.
    return forward(operation).pipe(tap({ next: noteChange, error: noteChange }));
  }

  if (fields.some((field) => writingQueries.includes(field))) return forward(operation);

  const { headers } = operation.getContext();
  function ask(): ReturnType<typeof forward> {
    // Without those of the attempt before, which hold its token.
    operation.setContext({ headers });
    const before = changes;
    const isSameSession = watchSession();
    const isLate = () => !isSameSession() || fields.some((field) => (lastChanges.get(field) ?? 0) > before);
    // A refusal stays one.
    return forward(operation).pipe(concatMap((result) => ("errors" in result || !isLate() ? of(result) : ask())));
  }
  return ask();
});
