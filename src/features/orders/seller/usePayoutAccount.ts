import { useQuery, useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { USER_LIST_SETTLEMENT_METHODS } from "@/api/graphql/documents/settlement";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { SettlementMethod } from "@/state/person/userRecord";
import { handleUpdateSellInfo, sellInfoVar } from "@/state/selling/sellInfo";

const noAccount = { id: "", bankAccountHolder: "", bankAccountNumber: "", bankAccountType: "" };

/** The seller's pick for as long as the account exists, else the default account. */
function accountFor(pickedId: string, accounts: readonly SettlementMethod[]) {
  return accounts.find(({ id }) => id === pickedId) ?? accounts.find(({ isDefault }) => isDefault) ?? noAccount;
}

/** Keeps the account of the sale in front up to date. Tells whether it is still unknown. */
export function usePayoutAccount(): boolean {
  const { data, loading, error } = useQuery(USER_LIST_SETTLEMENT_METHODS);
  const { settlementMethodId } = useReactiveVar(sellInfoVar);
  const accounts = data?.userListSettlementMethods;
  const isKnown = accounts ? accountFor(settlementMethodId, accounts).id === settlementMethodId : !loading;

  useEffect(() => {
    if (!accounts || isKnown) return;
    const account = accountFor(sellInfoVar().settlementMethodId, accounts);
    const { id, bankAccountHolder, bankAccountNumber, bankAccountType } = account;
    handleUpdateSellInfo({ settlementMethodId: id, bankAccountHolder, bankAccountNumber, bankAccountType });
  }, [accounts, isKnown]);

  useEffect(() => {
    if (error) sendError(EnumResolverName.userListSettlementMethods, error);
  }, [error]);

  return !isKnown;
}
