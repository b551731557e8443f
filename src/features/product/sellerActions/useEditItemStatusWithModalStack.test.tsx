// @vitest-environment jsdom
import { act } from "react";
import { expect, test } from "vitest";
import { useEditItemStatusWithModalStack } from "@/features/product/sellerActions/useEditItemStatusWithModalStack";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { EnumOperatedLocation, operatedLocationVar } from "@/state/shell/sheets";
import { handleModalVarDismissPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { modalStack } from "@/ui/overlay/modalStack/modalStack";

const item = { id: "IT1" } as Parameters<typeof useEditItemStatusWithModalStack>[0];

function ItemPage() {
  useEditItemStatusWithModalStack(item);
  return null;
}

test.each([
  ["IT1", true],
  ["IT2", false],
])("the delete action of %s opens the confirmation on the page of IT1: %s", (value, isAsked) => {
  handleModalVarDismissPop();
  const navigation = renderNavigators({ ScreenProductDetail: ItemPage });
  act(() => navigation.navigate("ScreenProductDetail", { id: "IT1" }));
  operatedLocationVar(EnumOperatedLocation.Detail);
  act(() => {
    modalStack({ stack: [], action: { category: "ItemDelete", originalCategory: "ItemEdit", value } });
  });
  expect(modalVar().popModal.open).toBe(isAsked);
});
