// @vitest-environment jsdom
import { act } from "react";
import { expect, test } from "vitest";
import { useOwnCheckout } from "@/features/checkout/useOwnCheckout";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import {
  handleBtnLoading,
  handleSetCheckList,
  handleSetPurchaseData,
  type Purchase,
  purchaseInfoVar,
} from "@/state/buying/checkout";

const purchaseOf = (id: string) => ({ id: `PU-${id}`, item: { id } as Purchase["item"] });

let shownItem: string | undefined;

function Checkout() {
  shownItem = useOwnCheckout().purchase.item?.id;
  return null;
}

test("keeps an open checkout when another purchase starts above it, but locks it while that one is being paid", () => {
  const bag = purchaseOf("bag");
  handleSetPurchaseData(bag);
  const navigation = renderNavigators({ ScreenPurchase: Checkout });
  act(() => navigation.navigate("ScreenPurchase", { item: bag.item, purchaseId: bag.id }));
  act(() => handleSetCheckList(0));

  act(() => navigation.navigate("ScreenProductDetail", { id: "shirt" }));
  act(() => handleSetPurchaseData(purchaseOf("shirt")));
  expect([shownItem, purchaseInfoVar().purchase.id]).toEqual(["bag", "PU-shirt"]);

  act(() => handleBtnLoading(true));
  act(() => navigation.goBack());
  const expected = { purchase: bag, checkList: [true, false, false], btnLoading: true };
  expect([shownItem, purchaseInfoVar()]).toMatchObject(["bag", expected]);
});
