import { ApolloLink } from "@apollo/client";
import { getMainDefinition } from "@apollo/client/utilities";
import { concatMap, of, tap } from "rxjs";
import { watchSession } from "@/session/watchSession";
import type { Fields } from "./schema/pd.fields.generated";

type Field = keyof Fields;

const addresses: readonly Field[] = ["userListShippingAddresses", "userGetUser"];
const accounts: readonly Field[] = ["userListSettlementMethods", "userGetUser"];
const profile: readonly Field[] = ["userGetUser"];

/** The queries whose data each mutation changes. */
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
  userCompleteImageUpload: profile,
} satisfies Partial<Record<Field, readonly Field[]>>;

/** Queries that change something on the server. They must not be sent twice. */
const writingQueries: readonly string[] = ["userSignOut", "userSignOut2308"] satisfies Field[];

function getFieldNames({ query }: ApolloLink.Operation): string[] {
  return getMainDefinition(query).selectionSet.selections.flatMap((selection) =>
    selection.kind === "Field" ? selection.name.value : [],
  );
}

let changeCount = 0;
/** The number of the last change, by query. */
const lastChanges = new Map<string, number>();

/**
 * Sends a query again if its response is outdated, because the user has signed in or out or a mutation has changed the
 * data since the query was sent.
 */
export const refetchLateReadsLink = new ApolloLink((operation, forward) => {
  const fields = getFieldNames(operation);

  if (operation.operationType === "mutation") {
    const recordChange = () => {
      changeCount += 1;
      for (const read of fields.flatMap((field) => changedReads[field] ?? [])) lastChanges.set(read, changeCount);
    };
    // Also counts a failed mutation, because the change may have been made.
    return forward(operation).pipe(tap({ next: recordChange, error: recordChange }));
  }

  if (fields.some((field) => writingQueries.includes(field))) return forward(operation);

  const { headers } = operation.getContext();
  function send(): ReturnType<typeof forward> {
    // Removes the headers of the previous attempt, because they contain its token.
    operation.setContext({ headers });
    const countBefore = changeCount;
    const isSameSession = watchSession();
    const isLate = () => !isSameSession() || fields.some((field) => (lastChanges.get(field) ?? 0) > countBefore);
    // An error is returned even if it is late.
    return forward(operation).pipe(concatMap((result) => ("errors" in result || !isLate() ? of(result) : send())));
  }
  return send();
});
