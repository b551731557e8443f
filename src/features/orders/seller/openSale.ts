import graphqlClient from "@/api/graphql/client";
import { SELLER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { USER_LIST_SETTLEMENT_METHODS } from "@/api/graphql/documents/settlement";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { handlePurchaseVarInvoiceInfo, handlePurchaseVarSelectedAddress } from "@/state/buying/purchase";
import { targetAdressVar } from "@/state/person/myPage";
import { handleClearSellInfo, handleUpdateSellInfo, sellInfoVar } from "@/state/selling/sellInfo";

/** One visit to the page of a sale. */
export interface SaleVisit {
  purchaseId: string;
}

/**
 * There is one form, but a chat or a link can lay a second sale's page over the first. The form belongs to the visit
 * that was in front last, and answers to any other have nowhere to land.
 */
let holder: SaleVisit | undefined;

export const holdsForm = (visit: SaleVisit) => holder === visit;

/** Starts the form afresh for this visit. Settles when the seller's accounts are known. */
export async function openSale(visit: SaleVisit, onSaleLoadEnded: () => void) {
  clearForm();
  holder = visit;
  void reloadSale(visit.purchaseId).then(onSaleLoadEnded);
  await chooseDefaultAccount(visit);
}

export function closeSale(visit: SaleVisit) {
  if (!holdsForm(visit)) return;
  holder = undefined;
  clearForm();
}

function clearForm() {
  handlePurchaseVarInvoiceInfo({ deliveryInvoice: "", deliveryCompany: "" });
  targetAdressVar(null);
  handleClearSellInfo();
  handlePurchaseVarSelectedAddress(null);
}

/** The page goes on showing the sale as it was until the answer is there. */
export async function reloadSale(purchaseId: string) {
  try {
    const { data } = await graphqlClient.query({
      query: SELLER_GET_PURCHASE,
      variables: { purchaseId },
      fetchPolicy: "network-only",
    });
    const purchase = data?.sellerGetPurchase;
    if (!purchase || holder?.purchaseId !== purchaseId) return;
    const isHandedOver =
      purchase.status === "SOLD" || ["PENDING", "COMPLETED"].includes(purchase.isRequestedConfirmIn30Minute);
    handleUpdateSellInfo({ purchase, ...(isHandedOver && { checked: true }) });
  } catch (error) {
    sendError(EnumResolverName.sellerGetPurchase, error);
  }
}

async function chooseDefaultAccount(visit: SaleVisit) {
  try {
    const { data } = await graphqlClient.query({ query: USER_LIST_SETTLEMENT_METHODS });
    const accounts = data?.userListSettlementMethods ?? [];
    const account = accounts.find(({ isDefault }) => isDefault);
    const isChosen = accounts.some(({ id }) => id === sellInfoVar().settlementMethodId);
    if (!account || isChosen || !holdsForm(visit)) return;
    const { id, bankAccountHolder, bankAccountNumber, bankAccountType } = account;
    handleUpdateSellInfo({ settlementMethodId: id, bankAccountHolder, bankAccountNumber, bankAccountType });
  } catch (error) {
    sendError(EnumResolverName.userListSettlementMethods, error);
  }
}
