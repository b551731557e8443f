// @vitest-environment jsdom
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { allowSignInOffer, provideSignIn } from "@/session/signInOffer";
import { handleUserVarSignOut, hasSessionEndedVar, makePersonalVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { graphqlRoutes } from "../../../operator/graphql/routes";
import { createRouter } from "../../../operator/http/router";
import { createWorld } from "../../../operator/localWorld";
import { BUYER_ID, SELLER_ID } from "../../../operator/world/seed/people";
import graphqlClient from "./client";
import { PRODUCT_DETAIL_MOMENT_LIST } from "./documents/community";
import { USER_LIST_FOLLOW_ITEMS } from "./documents/item";
import { USER_DELETE_SHIPPING_ADDRESS, USER_LIST_SHIPPING_ADDRESSES } from "./documents/shippingAddress";
import { USER_GET_MY_INFO, USER_GET_USER } from "./documents/user";

const userVar = makePersonalVar<{ id: string } | null>(null);

const world = createWorld();
const route = createRouter(graphqlRoutes);
const sent: Request[] = [];
/** Runs while the answer to a request is on its way back. */
let onTheWay: () => unknown = () => {};

vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
  const request = new Request(address, init);
  sent.push(request.clone());
  const response = await route(request, world);
  await onTheWay();
  return response;
});

const { AccessToken, SellerCertifiedDone } = VeskStorageIds;
const storedToken = () => VeskStorage.getString(AccessToken);
const fetchUser = () => graphqlClient.query({ query: USER_GET_USER, fetchPolicy: "network-only" });
const listAddresses = () => graphqlClient.query({ query: USER_LIST_SHIPPING_ADDRESSES });

let token = "";

beforeEach(async () => {
  onTheWay = () => {};
  handleUserVarSignOut();
  await graphqlClient.clearStore();
  token = world.sessions.open(BUYER_ID);
  VeskStorage.set(AccessToken, token);
  userVar({ id: BUYER_ID });
  sent.length = 0;
});

test("the stored token goes with each request as it stands, and none goes without one", async () => {
  await fetchUser();
  VeskStorage.delete(AccessToken);
  await expect(fetchUser()).rejects.toThrow("No auth token");
  expect(sent.map(({ headers }) => headers.get("authorization"))).toEqual([token, null]);
});

test("only the fetch of the signed-in person renews the token", async () => {
  await graphqlClient.query({ query: USER_GET_MY_INFO, fetchPolicy: "network-only" });
  expect(storedToken()).toBe(token);
  await fetchUser();
  expect(storedToken()).toMatch(/^Bearer /);
  expect(storedToken()).not.toBe(token);
});

test.each(["expired", "revoked"] as const)("a session that is %s ends, and the user stays known", async (how) => {
  const openSignIn = vi.fn();
  provideSignIn(openSignIn);
  VeskStorage.set(SellerCertifiedDone, "done");
  world.sessions.endAll(how);
  await Promise.allSettled([fetchUser(), listAddresses()]);
  expect([storedToken(), VeskStorage.getString(SellerCertifiedDone)]).toEqual([undefined, undefined]);
  expect([userVar(), hasSessionEndedVar()]).toEqual([{ id: BUYER_ID }, true]);
  await expect(listAddresses()).rejects.toThrow("No auth token");
  expect(openSignIn, "one offer for all requests").toHaveBeenCalledOnce();

  allowSignInOffer();
  await expect(listAddresses()).rejects.toThrow("No auth token");
  expect(openSignIn, "another one when the user tries again").toHaveBeenCalledTimes(2);
});

test("what was cached for a user whose session has ended is gone when they leave", async () => {
  await listAddresses();
  world.sessions.endAll();
  await expect(fetchUser()).rejects.toThrow("jwt expired");
  handleUserVarSignOut();
  expect([userVar(), hasSessionEndedVar()]).toEqual([null, false]);
  await expect(listAddresses()).rejects.toThrow("No auth token");
});

test.each([
  ["refuses the old token", () => world.sessions.endAll()],
  ["would renew the old token", () => {}],
])("a late answer that %s leaves the session of the next sign-in alone", async (_answer, before) => {
  before();
  onTheWay = () => VeskStorage.set(AccessToken, "Bearer next");
  await fetchUser().catch(() => {});
  expect([storedToken(), userVar()]).toEqual(["Bearer next", { id: BUYER_ID }]);
});

test("what is still on its way to a user who leaves is asked for again by the next one", async () => {
  const signIn = (id: string) => VeskStorage.set(AccessToken, world.sessions.open(id));
  const arriveAfter = (change: () => void) => {
    onTheWay = () => {
      onTheWay = () => {};
      change();
    };
    return listAddresses();
  };
  const { data } = await arriveAfter(() => {
    handleUserVarSignOut();
    signIn(SELLER_ID);
  });
  const theirs = world.accounts.need(SELLER_ID).addresses.map(({ id }) => id);
  expect(data?.userListShippingAddresses.map(({ id }) => id)).toEqual(theirs);

  await graphqlClient.clearStore();
  await expect(arriveAfter(handleUserVarSignOut)).rejects.toThrow("No auth token");
});

test("a late renewal does not sign anyone in again", async () => {
  onTheWay = () => VeskStorage.delete(AccessToken);
  await expect(fetchUser()).rejects.toThrow("No auth token");
  expect(storedToken()).toBeUndefined();
});

test("a list that was asked for before a change was answered is asked for again", async () => {
  const { addresses } = world.accounts.need(BUYER_ID);
  const [kept, removed] = addresses.map(({ id }) => id);
  onTheWay = () => {
    onTheWay = () => {};
    const variables = { shippingAddressId: removed ?? "" };
    return graphqlClient.mutate({ mutation: USER_DELETE_SHIPPING_ADDRESS, variables, fetchPolicy: "no-cache" });
  };
  const { data } = await listAddresses();
  expect(data?.userListShippingAddresses.map(({ id }) => id)).toEqual([kept]);
});

test("the operation's context chooses the service", async () => {
  const { data } = await graphqlClient.query({
    query: PRODUCT_DETAIL_MOMENT_LIST,
    variables: {
      searchPostsArgs: {
        orderType: "CREATED_AT",
        engineType: "IN_HOUSE",
        isDesc: true,
        statusList: ["PUBLISHED"],
        categoryIds: [],
        designerIds: [],
        lineupIds: [],
      },
    },
    context: { serviceName: "pc" },
  });
  expect(data?.userSearchPosts.posts.length).toBeGreaterThan(0);
  expect(new URL(sent[0]?.url ?? "").pathname).toBe("/pc/graphql");
});

test("a request that is never answered fails after a minute, and is called off", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  let signal: AbortSignal | null | undefined;
  vi.spyOn(globalThis, "fetch").mockImplementationOnce((_, init) => {
    signal = init?.signal;
    return new Promise(() => {});
  });
  const onFailure = vi.fn();
  listAddresses().catch(onFailure);

  await vi.advanceTimersByTimeAsync(59_000);
  expect(onFailure).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2_000);
  expect(onFailure).toHaveBeenCalled();
  expect(signal?.aborted).toBe(true);
});

test.each(["no-cache", "network-only", "cache-first"] as const)(
  "lists that a service leaves out are empty, when fetched with %s",
  async (fetchPolicy) => {
    world.isSparse = true;
    onTestFinished(() => {
      world.isSparse = false;
    });
    const { data } = await graphqlClient.query({
      query: USER_LIST_FOLLOW_ITEMS,
      variables: { listFollowItems: { fromAt: Date.now() } },
      fetchPolicy,
    });
    expect(data?.userListFollowItems?.items[0]).toMatchObject({ seller: null, designers: [], images: [] });
  },
);
