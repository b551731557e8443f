// @vitest-environment jsdom
import { act, useState } from "react";
import { expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { useRegisterShipping } from "@/features/consignment/shipping/useRegisterShipping";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { popupVar } from "@/ui/overlay/popup/centerPopup";
import { SELLER_ID } from "../../../../operator/world/seed/people";

let register: ReturnType<typeof useRegisterShipping>["register"] | undefined;
let typeNumber: ((text: string) => void) | undefined;
let parcel: { requestedItemId: string; returningAddressIdByPd: string } | undefined;

function Form() {
  const [invoiceNumber, setInvoiceNumber] = useState("512345678901");
  typeNumber = setInvoiceNumber;
  const courier = { deliveryCompany: "HANJIN", pickUpAddressIdByPd: null } as const;
  ({ register } = useRegisterShipping(parcel && { ...parcel, ...courier, invoiceNumber }));
  return null;
}

async function openForm() {
  const { world, sent, injectFault } = await startShop(SELLER_ID);
  parcel = {
    requestedItemId: world.consignments.all.find(({ status }) => status === "PRE_CONFIRM")?.id ?? "",
    returningAddressIdByPd: world.accounts.getOrThrow(SELLER_ID).addresses[0]?.id ?? "",
  };
  const navigation = renderNavigators({ ScreenDidiRerudDeliveryRegistration: Form });
  act(() => navigation.navigate("ScreenDidiRerudDeliveryRegistration", { requestedItemId: "" }));
  async function send(whileSending?: () => void) {
    let sending: Promise<void> | undefined;
    act(() => {
      sending = register?.();
    });
    act(() => whileSending?.());
    await act(async () => sending);
  }
  return { world, sent, injectFault, navigation, send };
}

test("an item is registered with the seller's account, even if fetching the accounts failed before", async () => {
  const { world, sent, navigation, send } = await openForm();
  const shop = fetch;
  vi.stubGlobal("fetch", async () => {
    throw new TypeError("Network request failed");
  });
  await send();
  expect(popupVar().payload).toMatchObject({ open: true });

  vi.stubGlobal("fetch", shop);
  await send();
  const account = world.accounts.getOrThrow(SELLER_ID).payouts.find(({ isDefault }) => isDefault);
  expect(sent("userUpdateRequestedItemShipping")).toMatchObject([
    { userUpdateRequestedItemShippingInput: { settlementMethodIdByPd: account?.id } },
  ]);
  expect(navigation.getCurrentRoute()?.name).toBe("ScreenDidiRerud");
});

test("a registration whose answer was lost counts as successful", async () => {
  const { injectFault, navigation, send } = await openForm();
  injectFault("userUpdateRequestedItemShipping", "answer lost");
  await send();
  expect(navigation.getCurrentRoute()?.name).toBe("ScreenDidiRerud");
});

test("sends nothing if the form is left while the account is being read", async () => {
  const { navigation, sent, send } = await openForm();
  await send(() => navigation.goBack());
  expect(sent("userListSettlementMethods")).toHaveLength(1);
  expect(sent("userUpdateRequestedItemShipping")).toEqual([]);
});

test("a number that is corrected while the account is being read is sent only after another press", async () => {
  const { sent, send } = await openForm();
  await send(() => typeNumber?.("512345678902"));
  expect(sent("userUpdateRequestedItemShipping")).toEqual([]);
  await send();
  expect(sent("userUpdateRequestedItemShipping")).toMatchObject([
    { userUpdateRequestedItemShippingInput: { invoiceNumber: "512345678902" } },
  ]);
});

test("a late answer closes the form, not the screen that a link has opened over it", async () => {
  const { navigation, send } = await openForm();
  await send(() => navigation.navigate("ScreenChatRoomList"));
  expect(navigation.getCurrentRoute()?.name).toBe("ScreenChatRoomList");
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe("ScreenHome");
});
