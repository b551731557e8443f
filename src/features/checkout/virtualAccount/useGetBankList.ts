import { makeVar } from "@apollo/client/cache";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_BANK_LIST_AND_SETTLEMENT_DATA } from "@/api/graphql/documents/settlement";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { hasRefundAccount } from "@/features/checkout/virtualAccount/refundAccount";
import { answerOf } from "@/features/payment/purchase/requests";
import { handleSelectedRefundVirtualBank, handleUpdateVirtualBankList, purchaseInfoVar } from "@/state/buying/checkout";
import { watchPerson } from "@/state/person/session";
import { getKoreanBankName } from "@/ui/format/banks";

/** The last question for the banks got no answer. */
export const banksFailedVar = makeVar(false);

async function loadBanks(keepsRefundAccount: () => boolean) {
  const isStillHere = watchPerson();
  const request = graphqlClient.query({ query: USER_GET_BANK_LIST_AND_SETTLEMENT_DATA, fetchPolicy: "network-only" });
  const data = await answerOf(EnumResolverName.userListSettlementMethods, request).catch(() => undefined);
  if (!isStillHere()) return;
  banksFailedVar(!data);
  if (!data) return;
  handleUpdateVirtualBankList(data.userListBankAccountTypes);

  const payout = data.userListSettlementMethods?.filter(({ isDefault }) => isDefault).at(-1);
  // An issued account has its refund account already.
  if (!payout || purchaseInfoVar().isVirtualBankIssued || keepsRefundAccount()) return;
  handleSelectedRefundVirtualBank({
    refundVirtualBankAccountNumber: payout.bankAccountNumber ?? "",
    refundVirtualBankAccountType: payout.bankAccountType ?? undefined,
    refundVirtualBankAccountName: getKoreanBankName(payout.bankAccountType),
    refundVirtualBankAccountHolderName: payout.bankAccountHolder ?? "",
  });
}

/** After a failure, when the buyer may have entered a refund account by hand. */
export const reloadBanks = () => loadBanks(() => hasRefundAccount(purchaseInfoVar().selectedVirtualBankMethod));

function refundAccount(): string {
  const method = purchaseInfoVar().selectedVirtualBankMethod;
  return [
    method?.refundVirtualBankAccountType,
    method?.refundVirtualBankAccountNumber,
    method?.refundVirtualBankAccountHolderName,
  ].join();
}

/** The banks that issue virtual accounts; refunds go to the buyer's default payout account until another is entered. */
export function useGetBankList() {
  useEffect(() => {
    // The account of the checkout before gives way, but not one that is entered while the answer is on its way.
    const former = refundAccount();
    void loadBanks(() => refundAccount() !== former);
  }, []);
}
