/*
 * Creates and deletes payout accounts, sets the default one, and keeps Apollo's cached list in
 * step with the server. Each change has a function that sends it and one that looks in a fresh
 * list for its effect, in case the response was lost. The exported functions pass both to
 * `createOnce` or `sendOrFind`, then write the resulting list to the cache if the user is still
 * the same.
 */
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
import { rememberUser, userVar } from "@/state/user/session";
import type { SettlementMethod } from "@/state/user/userRecord";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";

type NewAccount = VariablesOf<typeof USER_CREATE_SETTLEMENT_METHOD>["createSettlementMethodInput"];

/** Updates the cached list, which the screens show. The server responds to each change with the whole list. */
function replaceAccounts(userListSettlementMethods: SettlementMethod[]) {
  // This replaces the whole list, so callers must pass all accounts, not only the changed one.
  graphqlClient.writeQuery({ query: USER_LIST_SETTLEMENT_METHODS, data: { userListSettlementMethods } });
}

/** The server responds with all accounts, the new one first. */
async function sendNewAccount(createSettlementMethodInput: NewAccount) {
  const { data } = await graphqlClient.mutate({
    mutation: USER_CREATE_SETTLEMENT_METHOD,
    variables: { createSettlementMethodInput },
  });
  const accounts = data?.userCreateSettlementMethod ?? [];
  // For an empty list, `created` is undefined, and `createAccount` then skips the default.
  return { accounts, created: accounts[0] };
}

async function fetchAccounts(): Promise<SettlementMethod[]> {
  // The cache would not do here: after a lost response it still holds the list from before the
  // change.
  const { data } = await graphqlClient.query({ query: USER_LIST_SETTLEMENT_METHODS, fetchPolicy: "network-only" });
  // An empty list in place of this error would make `findDeletion` report a success.
  if (!data) throw new Error("The server did not list the payout accounts");
  return data.userListSettlementMethods;
}

async function findAccount({ bankAccountType, bankAccountNumber, bankAccountHolder }: NewAccount) {
  const accounts = await fetchAccounts();
  // The id was in the lost response, so the account is found by its content. Hyphens do not count:
  // "123-456" equals "123456". The holder must match too, because the same number with another
  // holder is a different account.
  const digits = bankAccountNumber.replaceAll("-", "");
  const created = accounts.find(
    (account) =>
      account.bankAccountType === bankAccountType &&
      account.bankAccountHolder?.trim() === bankAccountHolder.trim() &&
      account.bankAccountNumber?.replaceAll("-", "") === digits,
  );
  return created && { accounts, created };
}

export async function createAccount(account: NewAccount, { isDefault }: { isDefault: boolean }) {
  const isSameUser = rememberUser();
  // The key contains the user and all the fields, so a retry with the same values has the same
  // key, and a changed number gives a new one.
  const { accounts, created } = await createOnce<{ accounts: SettlementMethod[]; created?: SettlementMethod }>(
    JSON.stringify(["payout account", userVar()?.id, account]),
    () => sendNewAccount(account),
    () => findAccount(account),
  );
  // The user may have changed during the request, and this list belongs to the previous one.
  if (!isSameUser()) return;
  replaceAccounts(accounts);
  // This second request is not awaited. If it fails, it shows its own toast, and the creation
  // still counts as a success.
  if (isDefault && created) void setDefaultAccount(created.id);
}

async function sendDefault(settlementMethodId: string): Promise<SettlementMethod[]> {
  const { data } = await graphqlClient.mutate({
    mutation: USER_SET_DEFAULT_SETTLEMENT,
    variables: { settlementMethodId },
  });
  return data?.userSetDefaultSettlement ?? [];
}

async function findDefault(settlementMethodId: string) {
  const accounts = await fetchAccounts();
  // Being in the list is not enough: the account must be the default. Undefined means that the
  // change was not found.
  return accounts.some(({ id, isDefault }) => isDefault && id === settlementMethodId) ? accounts : undefined;
}

/** Returns true on success. On failure, it reports and shows the error, and returns false. */
export async function setDefaultAccount(settlementMethodId: string) {
  const isSameUser = rememberUser();
  try {
    const accounts = await sendOrFind(
      () => sendDefault(settlementMethodId),
      () => findDefault(settlementMethodId),
    );
    // The server has made the change, but false keeps the caller from showing a success toast to
    // another user.
    if (!isSameUser()) return false;
    replaceAccounts(accounts);
    return true;
  } catch (error) {
    sendError("userSetDefaultSettlement", error);
    showRequestFailedToast();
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
  // Here the missing id is the proof. After the last account is deleted, the result is an empty
  // array, which is not the same as undefined.
  return accounts.some(({ id }) => id === settlementMethodId) ? undefined : accounts;
}

/**
 * Rejects if the deletion neither succeeds nor is found afterwards, so the caller must handle the
 * error.
 */
export async function deleteAccount(settlementMethodId: string) {
  const isSameUser = rememberUser();
  const accounts = await sendOrFind(
    () => sendDeletion(settlementMethodId),
    () => findDeletion(settlementMethodId),
  );
  if (isSameUser()) replaceAccounts(accounts);
}
