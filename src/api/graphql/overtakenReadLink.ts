import { ApolloLink } from "@apollo/client";
import { getMainDefinition } from "@apollo/client/utilities";
import { concatMap, of, tap } from "rxjs";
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

function fieldsOf({ query }: ApolloLink.Operation): string[] {
  return getMainDefinition(query).selectionSet.selections.flatMap((selection) =>
    selection.kind === "Field" ? selection.name.value : [],
  );
}

let changes = 0;
/** By the read that it concerns, the number of the last change. */
const lastChanges = new Map<string, number>();

/**
 * Asks again for what a change has overtaken. The first answer may not know of it, and would take back what the user
 * has just saved.
 */
export const overtakenReadLink = new ApolloLink((operation, forward) => {
  const fields = fieldsOf(operation);

  if (operation.operationType === "mutation") {
    const noteChange = () => {
      changes += 1;
      for (const read of fields.flatMap((field) => changedReads[field] ?? [])) lastChanges.set(read, changes);
    };
    // Without an answer, the change may have been made all the same.
    return forward(operation).pipe(tap({ next: noteChange, error: noteChange }));
  }

  function ask(): ReturnType<typeof forward> {
    const before = changes;
    const isOvertaken = () => fields.some((field) => (lastChanges.get(field) ?? 0) > before);
    return forward(operation).pipe(concatMap((result) => (isOvertaken() ? ask() : of(result))));
  }
  return ask();
});
