// @vitest-environment jsdom
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { allowSignInPrompt, setSignInOpener } from "@/session/signInPrompt";
import { handleUserVarSignOut, hasSessionEndedVar, makeUserScopedVar } from "@/session/signOut";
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

/**
 * Stands for the app's per-user state. A sign-out puts it back to null, while an ended session
 * leaves it as it is, so the tests can tell the two apart.
 */
const userVar = makeUserScopedVar<{ id: string } | null>(null);

/**
 * One world serves all tests and is not rebuilt between them. A test that changes it must undo the
 * change or leave data that the later tests can work with.
 */
const world = createWorld();
const route = createRouter(graphqlRoutes);
const sent: Request[] = [];
/** Runs after the server has handled a request, before the app receives the response. */
let beforeResponse: () => unknown = () => {};

// The change made by beforeResponse lands between the server's work and the app's view of it,
// which is how the tests below create late responses.
vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
  const request = new Request(address, init);
  // A request body can be read only once, so the copy is kept here and the original goes to the
  // router.
  sent.push(request.clone());
  const response = await route(request, world);
  await beforeResponse();
  return response;
});

const { AccessToken, SellerCertifiedDone } = VeskStorageIds;
const storedToken = () => VeskStorage.getString(AccessToken);
const fetchUser = () => graphqlClient.query({ query: USER_GET_USER, fetchPolicy: "network-only" });
const listAddresses = () => graphqlClient.query({ query: USER_LIST_SHIPPING_ADDRESSES });

let token = "";

// The sign-out must come before the new token and user are stored, because it removes both. The
// token is new for each test, since an earlier test may have ended all sessions.
beforeEach(async () => {
  beforeResponse = () => {};
  handleUserVarSignOut();
  await graphqlClient.clearStore();
  token = world.sessions.createToken(BUYER_ID);
  VeskStorage.set(AccessToken, token);
  userVar({ id: BUYER_ID });
  sent.length = 0;
});

test("each request has the stored token, or no header without a token", async () => {
  await fetchUser();
  VeskStorage.delete(AccessToken);
  await expect(fetchUser()).rejects.toThrow("No auth token");
  // headers.get returns null for an absent header, so null shows that no header was sent at all,
  // not an empty one.
  expect(sent.map(({ headers }) => headers.get("authorization"))).toEqual([token, null]);
});

test("only the UserGetUser query renews the token", async () => {
  await graphqlClient.query({ query: USER_GET_MY_INFO, fetchPolicy: "network-only" });
  expect(storedToken()).toBe(token);
  await fetchUser();
  // The prefix alone does not show a renewal, so the next check also requires a value other than
  // the one sent.
  expect(storedToken()).toMatch(/^Bearer /);
  expect(storedToken()).not.toBe(token);
});

test.each(["expired", "revoked"] as const)("an %s token ends the session, but keeps the user", async (how) => {
  const openSignIn = vi.fn();
  setSignInOpener(openSignIn);
  // A second stored value, to show that the end of a session removes more than the token.
  VeskStorage.set(SellerCertifiedDone, "done");
  world.sessions.endAll(how);
  // Two requests fail together. allSettled waits for both without throwing, so the checks below
  // see the state after the last failure.
  await Promise.allSettled([fetchUser(), listAddresses()]);
  expect([storedToken(), VeskStorage.getString(SellerCertifiedDone)]).toEqual([undefined, undefined]);
  expect([userVar(), hasSessionEndedVar()]).toEqual([{ id: BUYER_ID }, true]);
  await expect(listAddresses()).rejects.toThrow("No auth token");
  // Three requests have failed by now, the two parallel ones and the one above, yet the prompt has
  // opened once.
  expect(openSignIn, "one prompt for all requests").toHaveBeenCalledOnce();

  allowSignInPrompt();
  await expect(listAddresses()).rejects.toThrow("No auth token");
  expect(openSignIn, "another prompt when the user tries again").toHaveBeenCalledTimes(2);
});

test("a sign-out after the session has ended clears the cache", async () => {
  await listAddresses();
  world.sessions.endAll();
  await expect(fetchUser()).rejects.toThrow("jwt expired");
  handleUserVarSignOut();
  expect([userVar(), hasSessionEndedVar()]).toEqual([null, false]);
  // This query may be answered from the cache, which the first call filled. Its rejection
  // therefore shows that the cache is empty and the request went out without a token.
  await expect(listAddresses()).rejects.toThrow("No auth token");
});

test.each([
  ["refuses the old token", () => world.sessions.endAll()],
  ["renews the old token", () => {}],
])("a late response that %s does not change the session of the next sign-in", async (_response, before) => {
  // Decides how the server treats the old token. The next sign-in then happens while that answer
  // is on its way.
  before();
  beforeResponse = () => VeskStorage.set(AccessToken, "Bearer next");
  await fetchUser().catch(() => {});
  expect([storedToken(), userVar()]).toEqual(["Bearer next", { id: BUYER_ID }]);
});

test("a query is sent again if another user has signed in before its response", async () => {
  const signIn = (id: string) => VeskStorage.set(AccessToken, world.sessions.createToken(id));
  // Makes the change during the first response only. The hook is reset before the change, so the
  // repeated query gets its response without another change.
  const listAddressesDuring = (change: () => void) => {
    beforeResponse = () => {
      beforeResponse = () => {};

      change();
    };
    return listAddresses();
  };
  const { data } = await listAddressesDuring(() => {
    handleUserVarSignOut();
    signIn(SELLER_ID);
  });
  const theirs = world.accounts.getOrThrow(SELLER_ID).addresses.map(({ id }) => id);
  expect(data?.userListShippingAddresses.map(({ id }) => id)).toEqual(theirs);

  // The seller's list is now cached and would answer the next query without a request.
  await graphqlClient.clearStore();
  await expect(listAddressesDuring(handleUserVarSignOut)).rejects.toThrow("No auth token");
});

test("a token renewal that arrives after the sign-out is ignored", async () => {
  beforeResponse = () => VeskStorage.delete(AccessToken);
  await expect(fetchUser()).rejects.toThrow("No auth token");
  expect(storedToken()).toBeUndefined();
});

test("a query is sent again if a mutation has changed its data before its response", async () => {
  const { addresses } = world.accounts.getOrThrow(BUYER_ID);
  // The final check expects exactly [kept], so the buyer must have two addresses when this test
  // starts.
  const [kept, removed] = addresses.map(({ id }) => id);
  beforeResponse = () => {
    // The mutation goes through the same fetch stub. Without this reset it would call the hook
    // again and never finish.
    beforeResponse = () => {};
    const variables = { shippingAddressId: removed ?? "" };
    // The stub awaits the returned promise, so the address is gone before the older list reaches
    // the app.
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

test("a request without a response fails after a minute and is aborted", async () => {
  // Must come before the request, so that the client's timeout uses the fake clock.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  let signal: AbortSignal | null | undefined;
  vi.spyOn(globalThis, "fetch").mockImplementationOnce((_, init) => {
    signal = init?.signal;
    // Never settles, so only the client's own timeout can end the request.
    return new Promise(() => {});
  });
  const onFailure = vi.fn();
  listAddresses().catch(onFailure);

  // 59 seconds is just under the limit of 60. The next step brings the total to 61, just over it.
  await vi.advanceTimersByTimeAsync(59_000);
  expect(onFailure).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2_000);
  expect(onFailure).toHaveBeenCalled();
  expect(signal?.aborted).toBe(true);
});

test.each(["no-cache", "network-only", "cache-first"] as const)(
  "a list that a service returns as null is empty, when fetched with %s",
  async (fetchPolicy) => {
    world.omitsOptionalFields = true;
    // The world is shared, so the flag is reset even if the test fails.
    onTestFinished(() => {
      world.omitsOptionalFields = false;
    });
    const { data } = await graphqlClient.query({
      query: USER_LIST_FOLLOW_ITEMS,
      variables: { listFollowItems: { fromAt: Date.now() } },
      fetchPolicy,
    });
    expect(data?.userListFollowItems?.items[0]).toMatchObject({ seller: null, designers: [], images: [] });
  },
);
