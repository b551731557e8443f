// @vitest-environment jsdom

import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_SETTLEMENT_METHODS } from "@/api/graphql/documents/settlement";
import { startShop } from "@/api/graphql/shop.fixture";
import { createAccount, deleteAccount } from "@/features/payoutAccounts/accountBook";
import { MyAccount } from "@/features/payoutAccounts/MyAccount";
import { useAccountRegistration } from "@/features/payoutAccounts/useAccountRegistration";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { tapText } from "@/platform/renderScreen.fixture";
import { StateProviders } from "@/state/providers.fixture";
import { handleClearSellInfo, sellInfoVar } from "@/state/selling/sellInfo";
import { userVar } from "@/state/user/session";
import { bottomModalVar, handleCloseBottomModal, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { popupVar } from "@/ui/overlay/popup/centerPopup";
import { NEWCOMER_ID, SELLER_ID } from "../../../operator/world/seed/people";

// These variables and the document body outlive a single test, so an open sheet or a chosen
// account would leak into the next one.
beforeEach(() => {
  document.body.replaceChildren();
  handleCloseBottomModal();
  handleClearSellInfo();
  userVar({ id: SELLER_ID });
});

/**
 * The opener must be on the stack first, because `useMyAccount` decides by its name whether a tap
 * chooses an account.
 */
function showAccountsOver(opener: string) {
  const navigation = renderNavigators({ MyAccount });
  act(() => navigation.dispatch({ type: "NAVIGATE", payload: { name: opener } }));
  act(() => navigation.navigate("MyAccount"));
  return navigation;
}

// Only the sell-info screen lets a tap choose: it stores the account's id and goes back. From the
// other opener the cards have no press handler, so the route and the cleared sell info stay as
// they were.
test.each([
  ["ScreenSellInfo", "ScreenSellInfo", "tapped"],
  ["ScreenBuyInfo", "MyAccount", ""],
])(
  "opened from %s, a tap on one of two accounts with the same number ends on %s and chooses %j",
  async (opener, route, chosen) => {
    const { world } = await startShop(SELLER_ID);
    const { payouts } = world.accounts.getOrThrow(SELLER_ID);
    // Copies the seeded accounts with the same bank and number, so the stored id shows which of
    // the two was taken.
    payouts.unshift(...payouts.map((payout) => ({ ...payout, id: "tapped", holder: "다른 예금주", isDefault: false })));
    const navigation = showAccountsOver(opener);

    await tapText("다른 예금주");
    expect([navigation.getCurrentRoute()?.name, sellInfoVar().settlementMethodId]).toEqual([route, chosen]);
  },
);

test("opens the registration if the user has no account", async () => {
  await startShop(NEWCOMER_ID);
  showAccountsOver("ScreenBuyInfo");
  // The list arrives later, so the test polls. `act` lets React run the effect that opens the
  // sheet.
  await expect.poll(() => act(async () => bottomModalVar().categories), { timeout: 10_000 }).toEqual(["AccountAdd"]);
});

test("does not open the registration over another page", async () => {
  const { sent } = await startShop(NEWCOMER_ID);
  const navigation = showAccountsOver("ScreenBuyInfo");
  // Leaves before the empty list arrives, so `isInFront()` is false when the effect runs.
  act(() => navigation.navigate("ScreenChatRoomList"));
  await expect.poll(() => sent("userListSettlementMethods")).toHaveLength(1);
  // The effect stores the list in `userVar` just before it decides about the registration. Waiting
  // for the stored list makes sure that the closed sheet below is a decision and not merely too
  // early a look.
  await expect.poll(() => act(async () => userVar()?.settlementMethods)).toEqual([]);
  expect(bottomModalVar().open).toBe(false);
});

/**
 * Runs the hook without its form. The sheet is opened first, because the tests check whether
 * `save` closes it. `shown` collects the hook's results, and both functions read the last one at
 * the time of the call, so they do not work with the empty values of the first render.
 */
function fillIn(bankAccountNumber: string) {
  handleOpenBottomModal("AccountAdd");
  const shown = renderHook(useAccountRegistration, StateProviders);
  const bank = { label: "부산은행", value: "BUSANBANK" } as const;
  act(() => shown[0]?.change({ bank, bankAccountNumber, bankAccountHolder: "한서윤", isDefault: true }));
  return {
    save: () => shown.at(-1)?.save(),
    change: (fields: { bankAccountNumber: string }) => shown.at(-1)?.change(fields),
  };
}

test.each(["no answer is lost", "the answer is lost"])(
  "two taps save only one account, as the default, if %s",
  async (fate) => {
    const { world, injectFault } = await startShop(SELLER_ID);
    if (fate === "the answer is lost") injectFault("userCreateSettlementMethod", "answer lost");
    const { save } = fillIn("1234567890");
    // Both calls start before React can render again, so a disabled button could not stop the
    // second one.
    await act(() => Promise.all([save(), save()]));

    expect(bottomModalVar().open).toBe(false);
    // The default is set by a request that `createAccount` does not await, so the account can
    // exist before it is the default. `toMatchObject` also compares the length of the array, so a
    // second account would fail the test.
    await expect
      .poll(() => world.accounts.getOrThrow(SELLER_ID).payouts.filter(({ holder }) => holder === "한서윤"), {
        timeout: 10_000,
      })
      .toMatchObject([{ bank: "BUSANBANK", number: "1234567890", isDefault: true }]);
  },
);

const newAccount = {
  name: "한서윤",
  bankAccountType: "BUSANBANK",
  bankAccountHolder: "한서윤",
  bankAccountNumber: "1234567890",
} as const;
/**
 * Ignores the id that the table test passes, so it can stand in the same column as
 * `deleteAccount`.
 */
const create = () => createAccount(newAccount, { isDefault: false });

test.each([
  ["userCreateSettlementMethod", 1, create],
  ["userDeleteSettlementMethod", -1, deleteAccount],
])("%s takes effect only once if requests or responses are lost", async (field, difference, change) => {
  // If only the answer is lost, the look-up finds the change and the first call succeeds. If the
  // look-up is lost too, or the request never arrived, the first call rejects, and the second must
  // still leave exactly one change.
  for (const [fault, lostLookUp] of [
    ["answer lost"],
    ["answer lost", "userListSettlementMethods"],
    ["request lost"],
  ] as const) {
    const { world, injectFault } = await startShop(SELLER_ID);
    const { payouts } = world.accounts.getOrThrow(SELLER_ID);
    // Gives the deletion a target that is not the default account.
    payouts.unshift(...payouts.map((payout) => ({ ...payout, id: "unused", isDefault: false })));
    const count = payouts.length;
    injectFault(field, fault);
    if (lostLookUp) injectFault(lostLookUp, "answer lost");
    if (lostLookUp || fault === "request lost") {
      await expect(change("unused")).rejects.toThrow("Network request failed");
    }

    await change("unused");
    // `readQuery` reads only the cache, so this checks that the screens' list has changed along
    // with the server's.
    const listed = graphqlClient.readQuery({ query: USER_LIST_SETTLEMENT_METHODS })?.userListSettlementMethods;
    // With a `count` of 2, both lengths must be 3 after a creation and 1 after a deletion.
    expect([payouts.length, listed?.length]).toEqual([count + difference, count + difference]);
  }
});

test("does not take the same number with another holder for the new account, if that was not saved", async () => {
  const { injectFault } = await startShop(SELLER_ID);
  await create();
  // The bank and the number are already in the list, so a look-up that ignored the holder would
  // take this failure for a success.
  injectFault("userCreateSettlementMethod", "server fails");
  await expect(createAccount({ ...newAccount, bankAccountHolder: "한지민" }, { isDefault: true })).rejects.toThrow();
});

test("makes the new account the default after lost responses, although another one was added in between", async () => {
  const { world, injectFault } = await startShop(SELLER_ID);
  const createDefault = () => createAccount(newAccount, { isDefault: true });
  // The server saves the account, but neither its answer nor the look-up arrives, so the caller
  // sees a failure.
  injectFault("userCreateSettlementMethod", "answer lost");
  injectFault("userListSettlementMethods", "answer lost");
  await expect(createDefault()).rejects.toThrow("Network request failed");
  // Now another account is the newest. The retry must find its own account by content and not take
  // the first of the list.
  await createAccount({ ...newAccount, bankAccountNumber: "9876543210" }, { isDefault: false });

  // This answer is lost as well, so `findDefault` has to confirm the change.
  injectFault("userSetDefaultSettlement", "answer lost");
  await createDefault();
  const listedDefault = () =>
    graphqlClient
      .readQuery({ query: USER_LIST_SETTLEMENT_METHODS })
      ?.userListSettlementMethods.find(({ isDefault }) => isDefault)?.bankAccountNumber;
  await expect.poll(listedDefault).toBe("1234567890");
  const { payouts } = world.accounts.getOrThrow(SELLER_ID);
  expect(payouts.find(({ isDefault }) => isDefault)?.number).toBe("1234567890");
});

test("keeps the form open if it was changed while it was being saved", async () => {
  await startShop(SELLER_ID);
  const { save, change } = fillIn("1234567890");
  let saved: Promise<void> | undefined;
  // `act` gets a function that returns nothing, so it does not wait for the save, and the next
  // change falls into the running request.
  act(() => {
    saved = save();
  });
  // The change creates a new `values` object, so the saved one no longer matches, and closing
  // would discard the new number.
  act(() => change({ bankAccountNumber: "9876543210" }));
  await act(async () => saved);
  expect(bottomModalVar().open).toBe(true);
});

test("shows the server's message after a refusal, or else a default message, and keeps the form open", async () => {
  await startShop(SELLER_ID);
  // The shop refuses this number with a message meant for the user, which must appear unchanged in
  // the popup.
  const { save } = fillIn("12");
  await act(async () => save());
  expect(popupVar().payload).toMatchObject({
    title: "계좌를 확인해 주세요.",
    subTitle: "계좌번호가 올바르지 않습니다.",
  });

  // From here each `fetch` returns an error that is not meant for the user, so the general text
  // must appear in its place.
  vi.stubGlobal("fetch", async () => Response.json({ errors: [{ message: "Internal server error" }] }));
  await act(async () => save());
  expect(JSON.stringify(modalVar())).toContain("계좌 정보를 조회할 수 없습니다.");
  expect(bottomModalVar().open).toBe(true);
});
