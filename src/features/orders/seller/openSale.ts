import graphqlClient from "@/api/graphql/client";
import { SELLER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import {
  handlePurchaseVarInvoiceInfo,
  handlePurchaseVarSelectedAddress,
  noInvoice,
  purchaseVar,
} from "@/state/buying/purchase";
import { noSale, type SellInfo, sellInfoVar } from "@/state/selling/sellInfo";

/** One visit to the page of a sale. */
export interface SaleVisit {
  purchaseId: string;
  /** What the seller had chosen when another sale's page was opened over this one. */
  form?: ReturnType<typeof shownForm>;
}

/**
 * The open pages of sales. There is one form in the shared variables, and it belongs to the last of them. The others
 * keep theirs until they are in front again.
 */
let visits: SaleVisit[] = [];

export const holdsForm = (visit: SaleVisit) => visits.at(-1) === visit;

const shownForm = () => {
  const { selectedAddress, invoiceInfo } = purchaseVar();
  return { sellInfo: sellInfoVar(), selectedAddress, invoiceInfo };
};

function showFormOfLast() {
  const { sellInfo, selectedAddress, invoiceInfo } = visits.at(-1)?.form ?? {
    sellInfo: noSale,
    selectedAddress: null,
    invoiceInfo: noInvoice,
  };
  sellInfoVar(sellInfo);
  handlePurchaseVarSelectedAddress(selectedAddress);
  handlePurchaseVarInvoiceInfo(invoiceInfo);
}

/** Brings the form of this visit to the front, and settles when the sale is loaded. */
export async function openSale(visit: SaleVisit) {
  const last = visits.at(-1);
  if (last) last.form = shownForm();
  visits = [...visits.filter((other) => other !== visit), visit];
  showFormOfLast();
  await reloadSale(visit.purchaseId);
}

export function closeSale(visit: SaleVisit) {
  const wasLast = holdsForm(visit);
  visits = visits.filter((other) => other !== visit);
  if (wasLast) showFormOfLast();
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
    if (!purchase) return;
    const isHandedOver =
      purchase.status === "SOLD" || ["PENDING", "COMPLETED"].includes(purchase.isRequestedConfirmIn30Minute);
    const news: Partial<SellInfo> = { purchase, ...(isHandedOver && { checked: true }) };
    for (const visit of visits) if (visit.purchaseId === purchaseId) update(visit, news);
  } catch (error) {
    sendError(EnumResolverName.sellerGetPurchase, error);
  }
}

function update(visit: SaleVisit, change: Partial<SellInfo>) {
  if (holdsForm(visit)) sellInfoVar({ ...sellInfoVar(), ...change });
  else if (visit.form) visit.form.sellInfo = { ...visit.form.sellInfo, ...change };
}
