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
import { renderHook } from "@/platform/renderHook.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { StateProviders } from "@/state/providers.fixture";
import { defaultSearchParams } from "@/state/search/searchParams";
import { closeFilter, defaultFilterData } from "@/state/slices/filter";
import { setSearchItemListRequestQueries } from "@/state/slices/searchItemList";
import { store } from "@/state/store";
import { handleloginPathSet, handleUserVarSignIn, userVar } from "@/state/user/session";

vi.mock("@/platform/attribution");
vi.mock("@/platform/naver");

const { AccessToken, NaverUser, SellerCertifiedDone } = VeskStorageIds;

/** The server's response to the user query, and a callback that runs before the response arrives. */
let answer: { data?: object | null; errors?: { message: unknown }[] } = {};
let onRequest = () => {};

vi.stubGlobal("fetch", async (_address: string, init?: RequestInit) => {
  if (!String(init?.body).includes("userGetUser")) return new Response(null, { status: 404 });
  onRequest();
  return Response.json(answer);
});

async function fetchUser() {
  const onComplete = vi.fn();
  const [session] = renderHook(() => useGetUser(onComplete), StateProviders);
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
  onRequest = () => {};
});

test("the server's data is merged into the stored user", async () => {
  VeskStorage.set(AccessToken, "Bearer mine");
  await handleUserVarSignIn({ id: "7", nickname: "지수" });
  answer = reply("7");
  expect(await fetchUser()).toHaveBeenCalledOnce();
  expect(userVar()).toMatchObject({ id: "7", nickname: "지수", accessToken: "Bearer mine", userAbTest: "b" });
});

test("the source of the installation is reported once, even if the user is fetched twice", async () => {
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
])("a late response %s changes nothing", async (_case, token, late, beforeArrival, user) => {
  if (token) VeskStorage.set(AccessToken, token);
  answer = late;
  onRequest = beforeArrival;
  expect(await fetchUser()).not.toHaveBeenCalled();
  expect(userVar()).toEqual(user);
});

test.each([
  ["No auth token", false],
  [{ title: "본인인증이 필요합니다.", code: "IDENTITY_CERTIFICATION_REQUIRED" }, false],
  [{ title: "점검 중입니다." }, true],
])("after the refusal %j the session continues: %s", async (message, isContinued) => {
  VeskStorage.set(AccessToken, "Bearer mine");
  userVar({ id: "7" });
  answer = { data: null, errors: [{ message }] };
  await fetchUser();
  expect([Boolean(VeskStorage.getString(AccessToken)), Boolean(userVar())]).toEqual([isContinued, isContinued]);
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
])("the stored phase %s is updated by %o", async (before, certification, after) => {
  if (before) VeskStorage.set(SellerCertifiedDone, before);
  answer = reply("7", certification);
  await fetchUser();
  expect(VeskStorage.getString(SellerCertifiedDone)).toBe(after);
});

test("the action that waited for the sign-in runs once, and stays pending if it fails", async () => {
  const [continueLoginPath = () => Promise.reject()] = renderHook(useLoginPath, StateProviders);
  const path = vi.fn().mockRejectedValueOnce(new Error("offline"));
  handleloginPathSet(path);
  await expect(continueLoginPath()).rejects.toThrow("offline");
  await continueLoginPath();
  await continueLoginPath();
  expect(path).toHaveBeenCalledTimes(2);
});

test("the session continues if the sign-out of Naver fails", async () => {
  vi.mocked(signOutOfNaver).mockRejectedValueOnce(new Error("offline"));
  VeskStorage.set(AccessToken, "Bearer mine");
  VeskStorage.set(NaverUser, "naver");
  expect([await logout(), VeskStorage.getString(AccessToken)]).toEqual([false, "Bearer mine"]);
  expect([await logout(), VeskStorage.getString(AccessToken)]).toEqual([true, undefined]);
});

test("signing out clears the search", async () => {
  const [signOut = () => Promise.reject()] = renderHook(useSignOut, StateProviders);
  const designers = { buttonTitle: "CHANEL", selectedDesignerIds: ["1"] };
  store.dispatch(setSearchItemListRequestQueries({ params: { queries: "가방" } }));
  store.dispatch(closeFilter({ filterType: "search", data: { designers } }));
  await signOut();
  expect(store.getState().searchItemListRequestSlice.params).toEqual(defaultSearchParams);
  expect(store.getState().filterSlice.data.search).toEqual(defaultFilterData);
});
