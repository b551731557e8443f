// @vitest-environment jsdom
import { createStore } from "jotai/vanilla";
import { beforeEach, expect, test, vi } from "vitest";
import { ItemDto } from "@/api/protocol/records/item";
import { handleSessionEnd, handleUserVarSignOut, onSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleVeskPayPaymentMethods, veskPayPaymentMethodsVar } from "@/state/buying/brandPay";
import { handleSetPurchaseData, purchaseInfoVar } from "@/state/buying/checkout";
import { momentUserLevel } from "@/state/messages/community";
import { keywordListVar, notiAtom, notiVar } from "@/state/messages/notifications";
import { queryClient } from "@/state/serverLists/queryClient";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { addRecentlyViewItem } from "@/state/slices/recentlyViewed";
import { setCurrentFollowItemIds } from "@/state/slices/searchItemList";
import { onSetMyBuyingItemList } from "@/state/slices/tradeHistories";
import { store } from "@/state/store";
import { handleUserVarSignIn, updateUser, userShippingAddressVar, userVar } from "./session";

const { AccessToken, UserInfo, KakaoUser, RecentSearchList } = VeskStorageIds;

// Reactive variables and storage live at module level, so what one test leaves behind would reach
// the next. The sign-out alone is not enough, because it keeps some keys, such as the recent
// searches; `clearAll` removes those too.
beforeEach(() => {
  handleUserVarSignOut();
  VeskStorage.clearAll();
});

/**
 * A missing record is read as the text "null" and so parsed to null, which lets a test compare
 * "nothing stored" with `toEqual`.
 */
const storedUser = () => JSON.parse(VeskStorage.getString(UserInfo) ?? "null");

test("handleUserVarSignIn merges the fields into the user in memory and in storage", async () => {
  VeskStorage.set(UserInfo, JSON.stringify({ id: "7", nickname: "지수" }));
  await handleUserVarSignIn({ id: "7" });
  // Memory starts from null, so it holds just the passed `id`, while storage is written as the old
  // record overlaid with the user and keeps 지수 from the earlier run.
  expect(userVar()).toEqual({ id: "7" });
  expect(storedUser()).toEqual({ id: "7", nickname: "지수" });

  await handleUserVarSignIn({ nickname: "지우" });
  // Undefined fields return before any write, so the two expectations below still see the result
  // of the previous call.
  await handleUserVarSignIn(undefined);
  expect(userVar()).toEqual({ id: "7", nickname: "지우" });
  expect(storedUser()).toEqual({ id: "7", nickname: "지우" });
});

test("the next start knows a changed user, but not one whose session has ended", async () => {
  await handleUserVarSignIn({ id: "7", nickname: "지수" });
  updateUser({ nickname: "지우" });
  expect([userVar(), storedUser()]).toEqual(Array(2).fill({ id: "7", nickname: "지우" }));

  // Ending the session drops the stored record but leaves the user in memory. `updateUser` then
  // finds no record to extend and changes memory alone, hence 지아 beside null. `toEqual` ignores an
  // `accessToken` that is present but undefined.
  handleSessionEnd();
  updateUser({ nickname: "지아" });
  expect([userVar(), storedUser()]).toEqual([{ id: "7", nickname: "지아" }, null]);
});

// The first text is not valid JSON; the others parse, but not to a record. Spreading them
// unchecked would leak index keys: `[1]` would give `{ 0: 1, id: "7" }`, and "text" would add keys
// 0 to 3.
test.each(["{", "null", "[1]", '"text"'])("an invalid stored user (%s) does not prevent a sign-in", async (text) => {
  VeskStorage.set(UserInfo, text);
  await handleUserVarSignIn({ id: "7" });
  expect(storedUser()).toEqual({ id: "7" });
});

test("a sign-out removes all data of the user", async () => {
  const initialState = store.getState();
  const atoms = createStore();
  // The subscription keeps `notiAtom` mounted, so the test can see it follow `notiVar` both when
  // the count becomes 3 and when the sign-out resets it.
  atoms.sub(notiAtom, () => {});
  const unread = atoms.get(notiAtom);
  const listener = vi.fn();
  const unsubscribe = onSignOut(listener);

  VeskStorage.set(AccessToken, "Bearer a");
  VeskStorage.set(KakaoUser, "kakao");
  VeskStorage.set(RecentSearchList, '["가방"]');
  await handleUserVarSignIn({ id: "7" });
  momentUserLevel("SUPER");
  notiVar({ ...notiVar(), unreadChatCount: 3 });
  keywordListVar(["시계"]);
  expect(atoms.get(notiAtom)).toEqual({ ...unread, unreadChatCount: 3 });
  handleSetPurchaseData({ id: "p" });
  handleVeskPayPaymentMethods([], []);
  queryClient.setQueryData(["coupons"], ["mine"]);
  // Deliberately not awaited, so the sign-out happens while the request is in flight. The `catch`
  // turns a rejection into a value; otherwise it would fail the `Promise.all` below.
  const chats = queryClient.fetchQuery({ queryKey: ["chats"], queryFn: async () => ["mine"] }).catch(() => "dropped");
  store.dispatch(setCurrentFollowItemIds({ itemId: "i", isFollowed: true }));
  store.dispatch(addRecentlyViewItem({ item: ItemDto.create({ id: "i" }) }));
  mockGateway({ buyingSearchBuyingItems: () => ({ items: [{ purchaseId: "p" }], totalCount: "1" }) });
  const history = store.dispatch(onSetMyBuyingItemList({ purchaseStatuses: [], isDesc: true, query: "" }));

  // The sign-out must come before the await: both pending answers then arrive for a user who has
  // left, and neither may write its data back.
  handleUserVarSignOut();
  await Promise.all([history, chats]);

  expect(userVar()).toBeNull();
  expect(userShippingAddressVar()).toEqual([]);
  expect(momentUserLevel()).toBeNull();
  expect(notiVar()).toMatchObject({ messageType: "Message", unreadChatCount: 0 });
  expect(keywordListVar()).toEqual([]);
  expect(atoms.get(notiAtom)).toEqual(unread);
  expect(purchaseInfoVar().purchase).toEqual({});
  expect(veskPayPaymentMethodsVar().veskPayMethods).toEqual([{ addCard: true }]);
  // Both queries, coupons and chats, are still listed in the cache, but without data.
  expect(queryClient.getQueriesData({}).map(([, data]) => data)).toEqual([undefined, undefined]);
  expect(store.getState()).toEqual(initialState);
  expect([AccessToken, UserInfo, KakaoUser].map((key) => VeskStorage.getString(key))).toEqual(Array(3).fill(undefined));
  // The recent searches are expected to survive the sign-out, unlike the three keys above.
  expect(VeskStorage.getString(RecentSearchList)).toBe('["가방"]');

  // Without a signed-in user, the listeners do not run.
  handleUserVarSignOut();
  expect(listener).toHaveBeenCalledOnce();
  unsubscribe();
});
