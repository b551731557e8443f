// @vitest-environment jsdom

import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { logout } from "@/features/session/endSession";
import { useGetUser } from "@/features/session/useGetUser";
import { useLoginPath } from "@/features/session/useLoginPath";
import { useSignOut } from "@/features/session/useSignOut";
import { onAppOpenAttribution, onInstallConversion } from "@/platform/attribution";
import { signOutOfNaver } from "@/platform/naver";
import { showHook } from "@/platform/showHook.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { Holders } from "@/state/holders.fixture";
import { handleloginPathSet, handleUserVarSignIn, userVar } from "@/state/person/session";
import { defaultSearchParams } from "@/state/search/searchParams";
import { closeFilter, defaultFilterData } from "@/state/slices/filter";
import { setSearchItemListRequestQueries } from "@/state/slices/searchItemList";
import { store } from "@/state/store";

vi.mock("@/platform/attribution");
vi.mock("@/platform/naver");

const { AccessToken, NaverUser, SellerCertifiedDone } = VeskStorageIds;

/** What the server says to the question who is signed in, and what happens while that is on its way. */
let answer: { data?: object | null; errors?: { message: unknown }[] } = {};
let onTheWay = () => {};

vi.stubGlobal("fetch", async (_address: string, init?: RequestInit) => {
  if (!String(init?.body).includes("userGetUser")) return new Response(null, { status: 404 });
  onTheWay();
  return Response.json(answer);
});

async function fetchUser() {
  const onComplete = vi.fn();
  const [session] = showHook(() => useGetUser(onComplete), Holders);
  await act(async () => session?.getUser());
  return onComplete;
}

const reply = (id: string, userGetSellerCertification: object | null = null) => ({
  data: { userGetUser: { __typename: "UserEntity", id }, userGetSellerCertification },
});

beforeEach(async () => {
  handleUserVarSignOut();
  await graphqlClient.clearStore();
  VeskStorage.clearAll();
  onTheWay = () => {};
});

test("the server's word goes over what the phone held, before anything waits for it", async () => {
  VeskStorage.set(AccessToken, "Bearer mine");
  await handleUserVarSignIn({ id: "7", nickname: "지수" });
  answer = reply("7");
  expect(await fetchUser()).toHaveBeenCalledOnce();
  expect(userVar()).toMatchObject({ id: "7", nickname: "지수", accessToken: "Bearer mine", userAbTest: "b" });
});

test("what brought the person is reported once, however often they are fetched", async () => {
  answer = reply("7");
  await fetchUser();
  await fetchUser();
  expect(onInstallConversion).toHaveBeenCalledOnce();
  expect(onAppOpenAttribution).toHaveBeenCalledOnce();
});

test.each([
  ["of someone who has signed out", "Bearer theirs", reply("7"), handleUserVarSignOut, null],
  [
    "to a visitor who has signed in",
    "",
    { data: null, errors: [{ message: "No auth token" }] },
    () => {
      VeskStorage.set(AccessToken, "Bearer new");
      userVar({ id: "8" });
    },
    { id: "8" },
  ],
])("a late answer %s changes nothing", async (_case, token, late, meanwhile, user) => {
  if (token) VeskStorage.set(AccessToken, token);
  answer = late;
  onTheWay = meanwhile;
  expect(await fetchUser()).not.toHaveBeenCalled();
  expect(userVar()).toEqual(user);
});

test.each([
  ["No auth token", false],
  [{ title: "본인인증이 필요합니다.", code: "IDENTITY_CERTIFICATION_REQUIRED" }, false],
  [{ title: "점검 중입니다." }, true],
])("after the refusal %j the session goes on: %s", async (message, goesOn) => {
  VeskStorage.set(AccessToken, "Bearer mine");
  userVar({ id: "7" });
  answer = { data: null, errors: [{ message }] };
  await fetchUser();
  expect([Boolean(VeskStorage.getString(AccessToken)), Boolean(userVar())]).toEqual([goesOn, goesOn]);
});

const checks = (all: boolean, status: string) => ({
  __typename: "SellerCertification",
  isCheaterChecked: true,
  isBrandPayBankRegistered: true,
  isBrandPayCardRegistered: true,
  isAddressRegistered: all,
  status,
});

test.each([
  ["FirstDoneCertificationProcess", checks(true, "CONFIRMED"), "FirstDoneCertificationProcess"],
  [undefined, checks(false, "CONFIRMED"), "AfterCertificationProcess"],
  [undefined, checks(true, "PENDING"), "AfterCertificationProcess"],
  [undefined, checks(false, "PENDING"), undefined],
])("the stored phase %s meets %o", async (before, certification, after) => {
  if (before) VeskStorage.set(SellerCertifiedDone, before);
  answer = reply("7", certification);
  await fetchUser();
  expect(VeskStorage.getString(SellerCertifiedDone)).toBe(after);
});

test("what waited for the sign-in is done once, and waits on when it fails", async () => {
  const [continueLoginPath = () => Promise.reject()] = showHook(useLoginPath, Holders);
  const path = vi.fn().mockRejectedValueOnce(new Error("offline"));
  handleloginPathSet(path);
  await expect(continueLoginPath()).rejects.toThrow("offline");
  await continueLoginPath();
  await continueLoginPath();
  expect(path).toHaveBeenCalledTimes(2);
});

test("the session goes on while Naver's own sign-out fails", async () => {
  vi.mocked(signOutOfNaver).mockRejectedValueOnce(new Error("offline"));
  VeskStorage.set(AccessToken, "Bearer mine");
  VeskStorage.set(NaverUser, "naver");
  expect([await logout(), VeskStorage.getString(AccessToken)]).toEqual([false, "Bearer mine"]);
  expect([await logout(), VeskStorage.getString(AccessToken)]).toEqual([true, undefined]);
});

test("whoever signs out takes what they searched for along", async () => {
  const [signOut = () => Promise.reject()] = showHook(useSignOut, Holders);
  const designers = { buttonTitle: "CHANEL", selectedDesignerIds: ["1"] };
  store.dispatch(setSearchItemListRequestQueries({ params: { queries: "가방" } }));
  store.dispatch(closeFilter({ filterType: "search", data: { designers } }));
  await signOut();
  expect(store.getState().searchItemListRequestSlice.params).toEqual(defaultSearchParams);
  expect(store.getState().filterSlice.data.search).toEqual(defaultFilterData);
});
