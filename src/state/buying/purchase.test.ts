// @vitest-environment jsdom
import { expect, test } from "vitest";
import { handleSetPurchaseData } from "./checkout";
import { handlePurchaseVarSelectedAddress, purchaseVar } from "./purchase";

test("`purchaseVar` shows the purchase of the checkout, also after its other fields have changed", () => {
  handlePurchaseVarSelectedAddress(null);
  handleSetPurchaseData({ id: "PU1", payAmount: 100 });
  expect(purchaseVar().buyerGetPurchase).toEqual({ id: "PU1", payAmount: 100 });
});
