import type { ResultOf } from "gql.tada";
import type { SELLER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { makeUserScopedVar } from "@/session/signOut";

/** An order as seen by the seller. */
export type SoldPurchase = NonNullable<ResultOf<typeof SELLER_GET_PURCHASE>["sellerGetPurchase"]>;

const blank = {
  /** The seller's confirmation that the item of a direct trade was handed over. */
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

  /** The courier's name, not its enum value. */
  shippingDeliveryCompany: "",
  shippingDeliveryInvoiceNumber: "",
};

export type SellInfo = typeof blank & { purchase: SoldPurchase | null };

export const noSale: SellInfo = { ...blank, purchase: null };

/** The open sale, and what the seller has entered for it. */
export const sellInfoVar = makeUserScopedVar(noSale);

export function handleUpdateSellInfo(change: Partial<SellInfo>) {
  sellInfoVar({ ...sellInfoVar(), ...change });
}

export function handleClearSellInfo() {
  sellInfoVar(noSale);
}
