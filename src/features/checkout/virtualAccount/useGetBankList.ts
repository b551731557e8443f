import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_BANK_LIST_AND_SETTLEMENT_DATA } from "@/api/graphql/documents/settlement";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { answerOf } from "@/features/payment/purchase/requests";
import { handleSelectedRefundVirtualBank, handleUpdateVirtualBankList, purchaseInfoVar } from "@/state/buying/checkout";
import { getKoreanBankName } from "@/ui/format/banks";

async function loadBanks() {
  const request = graphqlClient.query({ query: USER_GET_BANK_LIST_AND_SETTLEMENT_DATA, fetchPolicy: "network-only" });
  const data = await answerOf(EnumResolverName.userListSettlementMethods, request).catch(() => undefined);
  if (!data) return;
  handleUpdateVirtualBankList(data.userListBankAccountTypes);

  const payout = data.userListSettlementMethods?.filter(({ isDefault }) => isDefault).at(-1);
  // An issued account has its refund account already.
  if (!payout || purchaseInfoVar().isVirtualBankIssued) return;
  handleSelectedRefundVirtualBank({
    refundVirtualBankAccountNumber: payout.bankAccountNumber ?? "",
    refundVirtualBankAccountType: payout.bankAccountType ?? undefined,
    refundVirtualBankAccountName: getKoreanBankName(payout.bankAccountType),
    refundVirtualBankAccountHolderName: payout.bankAccountHolder ?? "",
  });
}

/** The banks that issue virtual accounts; refunds go to the buyer's default payout account until another is entered. */
export function useGetBankList() {
  useEffect(() => void loadBanks(), []);
}
