import { makePersonalVar } from "@/session/signOut";
import type { SettlementMethod, ShippingAddress } from "@/state/person/userRecord";
import type { Purchase } from "./checkout";

type Invoice = { deliveryInvoice: string; deliveryCompany: string };
type VirtualBank = { virtualBankAccountType: string; virtualBankAccountName: string };

type PurchaseState = {
  product: { price?: number };
  resultAmount: number;
  inspectPrice: number;
  needInspection: boolean;
  orderType: string | null;
  payType: number;
  purchaseId: string;
  payAmount: number;
  buyerGetPurchase: Partial<Purchase>;
  invoiceInfo: Invoice;
  itemId: string;
  selectedAddress: ShippingAddress | null;
  refundAccount: SettlementMethod | null;
  vBank: VirtualBank;
};

export const noInvoice: Invoice = { deliveryInvoice: "", deliveryCompany: "" };

const emptyPurchase: PurchaseState = {
  product: {},
  resultAmount: 0,
  inspectPrice: 0,
  needInspection: false,
  orderType: null,
  payType: 99,
  purchaseId: "",
  payAmount: 0,
  buyerGetPurchase: {},
  invoiceInfo: noInvoice,
  itemId: "",
  selectedAddress: null,
  refundAccount: null,
  vBank: { virtualBankAccountType: "", virtualBankAccountName: "" },
};

/** The purchase at hand outside the checkout: in the deposit sheet and on the seller's side. */
export const purchaseVar = makePersonalVar(emptyPurchase);

function changePurchase(change: Partial<PurchaseState>) {
  purchaseVar({ ...purchaseVar(), ...change });
}

/** @notUsedYet */
export function clearPurchaseVar() {
  purchaseVar(emptyPurchase);
}

export function handlePurchaseVarType(needInspection: boolean) {
  const { product, inspectPrice } = purchaseVar();
  changePurchase({ needInspection, resultAmount: (product.price ?? 0) + (needInspection ? inspectPrice : 0) });
}

export function handlePurchaseVarBuyerGetPurchase(buyerGetPurchase: Partial<Purchase>) {
  changePurchase({ buyerGetPurchase });
}

/** @notUsedYet */
export function handlePurchaseVarPurchaseId(purchaseId: string) {
  changePurchase({ purchaseId });
}

export function handlePurchaseVarInvoiceInfo(invoiceInfo: Invoice) {
  changePurchase({ invoiceInfo });
}

export function handlePurchaseVarSelectedAddress(selectedAddress: ShippingAddress | null) {
  changePurchase({ selectedAddress });
}

/** @notUsedYet */
export function handleVbankVar(vBank: VirtualBank) {
  changePurchase({ vBank });
}
