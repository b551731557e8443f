import type { VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import {
  USER_CREATE_SETTLEMENT_METHOD,
  USER_DELETE_SETTLEMENT_METHOD,
  USER_LIST_SETTLEMENT_METHODS,
  USER_SET_DEFAULT_SETTLEMENT,
} from "@/api/graphql/documents/settlement";
import { sendError } from "@/api/graphql/errorReports";
import { createOnce, sendOrFind } from "@/api/outcome";
import { userVar, watchPerson } from "@/state/person/session";
import type { SettlementMethod } from "@/state/person/userRecord";
import { sayFailed } from "@/ui/popup/toast";

type NewAccount = VariablesOf<typeof USER_CREATE_SETTLEMENT_METHOD>["createSettlementMethodInput"];

/** Every change is answered with all of the person's accounts, and the screens draw them from the cached list. */
function replaceAccounts(userListSettlementMethods: SettlementMethod[] = []) {
  graphqlClient.writeQuery({ query: USER_LIST_SETTLEMENT_METHODS, data: { userListSettlementMethods } });
}

async function send(createSettlementMethodInput: NewAccount): Promise<SettlementMethod[]> {
  const { data } = await graphqlClient.mutate({
    mutation: USER_CREATE_SETTLEMENT_METHOD,
    variables: { createSettlementMethodInput },
  });
  return data?.userCreateSettlementMethod ?? [];
}

async function fetchAccounts(): Promise<SettlementMethod[]> {
  const { data } = await graphqlClient.query({ query: USER_LIST_SETTLEMENT_METHODS, fetchPolicy: "network-only" });
  if (!data) throw new Error("The server did not list the payout accounts");
  return data.userListSettlementMethods;
}

async function findAccount({ bankAccountType, bankAccountNumber }: NewAccount) {
  const accounts = await fetchAccounts();
  const digits = bankAccountNumber.replaceAll("-", "");
  const isIt = (account: SettlementMethod) =>
    account.bankAccountType === bankAccountType && account.bankAccountNumber?.replaceAll("-", "") === digits;
  return accounts.some(isIt) ? accounts : undefined;
}

export async function createAccount(account: NewAccount, { isDefault }: { isDefault: boolean }) {
  const isStillHere = watchPerson();
  const accounts = await createOnce(
    JSON.stringify(["payout account", userVar()?.id, account]),
    () => send(account),
    () => findAccount(account),
  );
  if (!isStillHere()) return;
  replaceAccounts(accounts);
  const [created] = accounts;
  if (isDefault && created) void setDefaultAccount(created.id);
}

/** Tells whether the shop agreed, and has reported it if not. */
export async function setDefaultAccount(settlementMethodId: string) {
  const isStillHere = watchPerson();
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_SET_DEFAULT_SETTLEMENT,
      variables: { settlementMethodId },
    });
    if (!isStillHere()) return false;
    replaceAccounts(data?.userSetDefaultSettlement);
    return true;
  } catch (error) {
    sendError("userSetDefaultSettlement", error);
    sayFailed();
    return false;
  }
}

async function sendDeletion(settlementMethodId: string): Promise<SettlementMethod[]> {
  const { data } = await graphqlClient.mutate({
    mutation: USER_DELETE_SETTLEMENT_METHOD,
    variables: { settlementMethodId },
  });
  return data?.userDeleteSettlementMethod ?? [];
}

async function findDeletion(settlementMethodId: string) {
  const accounts = await fetchAccounts();
  return accounts.some(({ id }) => id === settlementMethodId) ? undefined : accounts;
}

export async function deleteAccount(settlementMethodId: string) {
  const isStillHere = watchPerson();
  const accounts = await sendOrFind(
    () => sendDeletion(settlementMethodId),
    () => findDeletion(settlementMethodId),
  );
  if (isStillHere()) replaceAccounts(accounts);
}
