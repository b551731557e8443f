import type { ResultOf } from "gql.tada";
import type { SELLER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { makePersonalVar } from "@/session/signOut";

/** An order as its seller sees it. */
export type SoldPurchase = NonNullable<ResultOf<typeof SELLER_GET_PURCHASE>["sellerGetPurchase"]>;

const blank = {
  /** The seller of a direct trade says that the item has changed hands. */
  checked: false,

  settlementMethodId: "",
  bankAccountHolder: "",
  bankAccountNumber: "",
  bankAccountType: "",

  returningAddressId: "",
  postalCode: "",
  roadAddress: "",
  detail: "",
  jibunAddress: "",
  phoneNumber: "",
  name: "",

  /** The courier's name, not its type. */
  shippingDeliveryCompany: "",
  shippingDeliveryInvoiceNumber: "",
};

export type SellInfo = typeof blank & { purchase: SoldPurchase | null };

export const noSale: SellInfo = { ...blank, purchase: null };

/** The sale whose page is open, and what its seller has chosen for it so far. */
export const sellInfoVar = makePersonalVar(noSale);

export function handleUpdateSellInfo(change: Partial<SellInfo>) {
  sellInfoVar({ ...sellInfoVar(), ...change });
}

export function handleClearSellInfo() {
  sellInfoVar(noSale);
}
