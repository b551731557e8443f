// @vitest-environment jsdom
import { getDefaultStore } from "jotai";
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { createAddress, deleteAddress, setDefaultAddress } from "@/features/addresses/addressBook";
import { valuesOf } from "@/features/addresses/form/addressValues";
import { ModalMyAddressModify } from "@/features/addresses/ModalMyAddressModify";
import { MyAddress } from "@/features/addresses/MyAddress";
import {
  IsReturnAddressAtom,
  ReturnItemInfoAtom,
  requestReturn,
  useItemToReturn,
} from "@/features/addresses/returnRequest";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { renderHook, unmountHook } from "@/platform/renderHook.fixture";
import { tapText } from "@/platform/renderScreen.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { handleSetPurchaseData, purchaseInfoVar } from "@/state/buying/checkout";
import { purchaseVar } from "@/state/buying/purchase";
import { targetAdressVar } from "@/state/user/myPage";
import { userShippingAddressVar } from "@/state/user/session";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";
import { SELLER_ID } from "../../../operator/world/seed/people";

// The reactive variables and the document are shared by all tests here, so the sheet, the user and
// the rendered elements of the previous test must go first.
beforeEach(async () => {
  document.body.replaceChildren();
  handleCloseBottomModal();
  await handleUserVarSignOut();
});

// The same tap chooses an address for the checkout, chooses one for the sale or opens the edit
// sheet, depending on the screen below the list. `toEqual` treats undefined properties as absent,
// so each row also states that the results it leaves out did not happen.
test.each([
  ["ScreenPurchase", { route: "ScreenPurchase", checkout: "본가" }],
  ["ScreenSellInfo", { route: "ScreenSellInfo", sale: "본가" }],
  ["ScreenBuyInfo", { route: "ScreenMyAddress", sheet: "AddressModify", edited: "본가" }],
] as const)("opened from %s, a tap on an address results in %o", async (opener, outcome) => {
  const { world } = await startShop(SELLER_ID);
  // Gives the second address a name of its own, by which the tap can find it.
  Object.assign(world.accounts.getOrThrow(SELLER_ID).addresses[1] ?? {}, { name: "본가" });
  // `selectForCheckout` stores nothing unless there is a purchase, so the first row depends on
  // this.
  handleSetPurchaseData({ id: "PU1" });
  const navigation = renderNavigators({ ScreenMyAddress: MyAddress });
  // The opener must be visited before the list, because `useMyAddress` looks up its name to decide
  // what a tap does.
  act(() => navigation.dispatch({ type: "NAVIGATE", payload: { name: opener } }));
  act(() => navigation.navigate("ScreenMyAddress"));

  await tapText("본가");
  expect({
    route: navigation.getCurrentRoute()?.name,
    checkout: purchaseInfoVar().selectedAddress?.name,
    sale: purchaseVar().selectedAddress?.name,
    sheet: bottomModalVar().categories[0],
    edited: targetAdressVar()?.name,
  }).toEqual(outcome);
});

test.each([
  ["userDeleteShippingAddress", deleteAddress],
  ["userSetDefaultShippingAddress", setDefaultAddress],
])("shows a toast if %s fails, because the sheet is already closed", async (field, change) => {
  const { world, injectFault } = await startShop(SELLER_ID);
  // Removes a toast of an earlier test, so that the text checked below comes from this change.
  handleCloseToastMessage();
  injectFault(field, "server fails");
  // An address that is not the default yet, so that both changes would have an effect if they
  // succeeded.
  const other = world.accounts.getOrThrow(SELLER_ID).addresses.find(({ isDefault }) => !isDefault);
  expect(await change(other?.id ?? "")).toBe(false);
  expect(toastVar().text).toContain("요청을 처리하지 못했습니다");
});

const newHome = { ...valuesOf(), name: "새집", phoneNumber: "01012345678", roadAddress: "가로수길 43" };
/**
 * Ignores the id that the test below passes to each change.
 */
const create = () => createAddress(newHome, { isDefault: false });

test.each([
  ["userCreateShippingAddress", 1, create],
  ["userDeleteShippingAddress", -1, deleteAddress],
])("%s takes effect only once if responses are lost", async (field, difference, change) => {
  // With [true], only the response to the change is lost: the list shows the effect, and the first
  // call succeeds. With [false, true], the response with the list is lost too, so the first call
  // fails although the server has made the change; the second call must succeed without repeating
  // it.
  for (const results of [[true], [false, true]]) {
    const { world, injectFault } = await startShop(SELLER_ID);
    const { addresses } = world.accounts.getOrThrow(SELLER_ID);
    // The count is read before the change, because `addresses` is the server's own array and
    // changes with it.
    const [id = "", count] = [addresses[0]?.id, addresses.length];
    injectFault(field, "answer lost");
    if (!results[0]) injectFault("userListShippingAddresses", "answer lost");

    for (const result of results) expect(await change(id)).toBe(result);
    // Compares the server's list and the stored one. Both differ from the start by exactly one,
    // even after two calls.
    expect([addresses.length, userShippingAddressVar().length]).toEqual([count + difference, count + difference]);
  }
});

test("makes the new address the default after lost responses, although another one was added in between", async () => {
  const { injectFault } = await startShop(SELLER_ID);
  const createDefault = () => createAddress(newHome, { isDefault: true });
  injectFault("userCreateShippingAddress", "answer lost");
  injectFault("userListShippingAddresses", "answer lost");
  expect(await createDefault()).toBe(false);
  // Now another address has been added after the new home, so its place in the list no longer
  // identifies it. The repeated creation has to find it by its values.
  await createAddress({ ...newHome, name: "회사" }, { isDefault: false });

  // The default is set by a request of its own, whose effect must also be found in the list.
  injectFault("userSetDefaultShippingAddress", "answer lost");
  expect(await createDefault()).toBe(true);
  // Polls, because `createAddress` returns before the default is set.
  await expect.poll(() => userShippingAddressVar().find(({ isDefault }) => isDefault)?.name).toBe("새집");
});

const close = () => () => {};
const ModifySheet = () => <ModalMyAddressModify close={close} closeThen={close} closeAnimationStart={false} />;

// The target can change while the sheet is open. The form must keep its first values, or an edit
// could be saved to the wrong address.
test("keeps the address for which the form was opened", () => {
  const [opened, other] = ["집", "회사"].map((name) => ({
    id: name,
    name,
    isDefault: false,
    status: "ACTIVE" as const,
    createdAt: 0,
    updatedAt: 0,
    address: { ...valuesOf(), coordinates: null },
  }));
  targetAdressVar(opened);
  const navigation = renderNavigators({ ScreenMyAddress: ModifySheet });
  act(() => navigation.navigate("ScreenMyAddress"));
  // Inside `act`, so that a render caused by the change is finished before the input is read.
  act(() => {
    targetAdressVar(other);
  });
  expect(document.querySelector("input")?.value).toBe("집");
});

test("requests a return with the unformatted phone number, and saves no address", async () => {
  const { world, sent } = await startShop(SELLER_ID);
  const consignment = world.consignments.all.find(({ status }) => status === "EXPIRED");
  const item = { requestedItemId: consignment?.id, inspectionId: "IN1", refresh: vi.fn() };
  const address = { ...valuesOf(), name: "김", phoneNumber: "01012345678", roadAddress: "가로수길 43" };

  expect(await requestReturn(item, address, { isDefault: false })).toBe(true);
  expect(sent("userGetReturnedRequestedItem")).toMatchObject([
    { userReturnedRequestedItemInput: { returningAddress: { phoneNumber: "01012345678" } } },
  ]);
  // The address of a return goes only into the return request, not into the user's list.
  expect(userShippingAddressVar()).toEqual([]);

  // An item can be returned only once.
  expect(await requestReturn(item, address, { isDefault: false })).toBe(false);
  // One refresh for each request: the failed second one refreshes the item as well.
  expect(item.refresh).toHaveBeenCalledTimes(2);
});

// The atoms live in the default store and outlast the component, so the hook has to clear them
// when it unmounts. The second render shows that it did.
test("clears the item to return when the sheet is closed", () => {
  getDefaultStore().set(IsReturnAddressAtom, true);
  getDefaultStore().set(ReturnItemInfoAtom, { requestedItemId: "RI1" });
  expect(renderHook(useItemToReturn)).toEqual([{ requestedItemId: "RI1" }]);
  unmountHook();
  expect(renderHook(useItemToReturn)).toEqual([undefined]);
});
