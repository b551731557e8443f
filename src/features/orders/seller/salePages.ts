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

/** An open page of a sale. */
export interface SalePage {
  purchaseId: string;
  /** The seller's input, saved when the page of another sale is opened above this one. */
  form?: ReturnType<typeof readForm>;
}

/**
 * The open pages, the last one in front. They share `sellInfoVar` and `purchaseVar`, which hold the form of the last
 * page. The other pages store their forms in `form`.
 */
let openPages: SalePage[] = [];

export const ownsForm = (page: SalePage) => openPages.at(-1) === page;

const readForm = () => {
  const { selectedAddress, invoiceInfo } = purchaseVar();
  return { sellInfo: sellInfoVar(), selectedAddress, invoiceInfo };
};

function restoreFormOfLast() {
  const { sellInfo, selectedAddress, invoiceInfo } = openPages.at(-1)?.form ?? {
    sellInfo: noSale,
    selectedAddress: null,
    invoiceInfo: noInvoice,
  };
  sellInfoVar(sellInfo);
  handlePurchaseVarSelectedAddress(selectedAddress);
  handlePurchaseVarInvoiceInfo(invoiceInfo);
}

/** Restores the form of this page, and resolves when the sale is loaded. */
export async function openSalePage(page: SalePage) {
  const last = openPages.at(-1);
  if (last) last.form = readForm();
  openPages = [...openPages.filter((other) => other !== page), page];
  restoreFormOfLast();
  await reloadSale(page.purchaseId);
}

export function closeSalePage(page: SalePage) {
  const wasLast = ownsForm(page);
  openPages = openPages.filter((other) => other !== page);
  if (wasLast) restoreFormOfLast();
}

export async function reloadSale(purchaseId: string) {
  try {
    const { data } = await graphqlClient.query({
      query: SELLER_GET_PURCHASE,
      variables: { purchaseId },
      fetchPolicy: "network-only",
      // An earlier request may have read the sale before it changed.
      context: { queryDeduplication: false },
    });
    const purchase = data?.sellerGetPurchase;
    if (!purchase) return;
    const isHandedOver =
      purchase.status === "SOLD" || ["PENDING", "COMPLETED"].includes(purchase.isRequestedConfirmIn30Minute);
    const changes: Partial<SellInfo> = { purchase, ...(isHandedOver && { checked: true }) };
    for (const page of openPages) if (page.purchaseId === purchaseId) updateForm(page, changes);
  } catch (error) {
    sendError(EnumResolverName.sellerGetPurchase, error);
  }
}

function updateForm(page: SalePage, change: Partial<SellInfo>) {
  if (ownsForm(page)) sellInfoVar({ ...sellInfoVar(), ...change });
  else if (page.form) page.form.sellInfo = { ...page.form.sellInfo, ...change };
}
