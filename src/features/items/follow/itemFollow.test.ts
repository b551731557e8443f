// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import { useItemFollow } from "@/features/items/follow/useItemFollow";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { notiVar } from "@/state/messages/notifications";
import { myFollowCountVar } from "@/state/search/follow";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { onSetSearchItemList } from "@/state/slices/searchItemList";
import { store } from "@/state/store";
import { loginPathVar, userVar } from "@/state/user/session";
import { modalStack } from "@/ui/overlay/modalStack/modalStack";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";
import { graphqlRoutes } from "../../../../operator/graphql/routes";
import { createRouter } from "../../../../operator/http/router";
import { createWorld } from "../../../../operator/localWorld";
import { NEWCOMER_ID } from "../../../../operator/world/seed/people";

const { AccessToken, MyLikeFollow } = VeskStorageIds;
const itemId = "IT0000000001";
const world = createWorld();
const route = createRouter(graphqlRoutes);
const followItem = renderHook(useItemFollow).at(-1) ?? expect.unreachable();
let changes = 0;
let isRefused = false;

vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
  if (!address.includes("/graphql")) return new Response();
  const isChange = String(init.body).includes("mutation");
  if (isChange) changes += 1;
  return isChange && isRefused ? new Response(null, { status: 500 }) : route(new Request(address, init), world);
});

const likesOf = (userId: string) => world.users.getOrThrow(userId).followedItemIds;

function signIn() {
  VeskStorage.set(AccessToken, world.sessions.createToken(NEWCOMER_ID));
  userVar({ id: NEWCOMER_ID });
}

/** All state that depends on the follow. */
function shown() {
  const [item] = store.getState().searchItemListSlice.data.items;
  return {
    heart: store.getState().currentFollowItemIdsSlice.currentFollowItemIds[itemId],
    inList: [item?.isFollowed, item?.followCount],
    likes: [myFollowCountVar(), VeskStorage.getNumber(MyLikeFollow)],
    isUnread: notiVar().isUnreadFollow,
    toast: toastVar().text,
  };
}

const untouched = {
  heart: undefined,
  inList: [false, 7],
  likes: [null, undefined],
  isUnread: false,
  toast: "",
};

beforeEach(async () => {
  handleUserVarSignOut();
  handleCloseToastMessage();
  modalStack({ stack: [], action: null });
  VeskStorage.delete(MyLikeFollow);
  world.reset();
  isRefused = false;
  changes = 0;
  mockGateway({ discoverySearchItems: () => ({ result: { items: [{ id: itemId, followCount: 7 }] } }) });
  await store.dispatch(onSetSearchItemList({}));
});

test("a follow and an unfollow are shown after the server has confirmed them; unknown counts come from the server", async () => {
  signIn();
  likesOf(NEWCOMER_ID).add("IT0000000002").add("IT0000000003");
  const callback = vi.fn();

  const following = followItem({ itemId, follow: true, callback });
  expect(shown()).toEqual(untouched);
  await following;
  await eventually(() => expect(shown().likes).toEqual([3, 3]));
  expect(shown()).toMatchObject({
    heart: true,
    inList: [true, 8],
    isUnread: true,
    toast: "관심 아이템으로 등록되었습니다.",
  });

  await followItem({ itemId, follow: false, callback });
  expect(shown()).toMatchObject({ heart: false, inList: [false, 7], likes: [2, 2] });
  expect(callback.mock.calls).toEqual([[{ isFollowed: true, itemId }], [{ isFollowed: false, itemId }]]);
});

test("a refused follow shows a message and changes nothing", async () => {
  signIn();
  isRefused = true;
  const callback = vi.fn();
  await followItem({ itemId, follow: true, callback });
  expect(changes).toBe(1);
  expect(shown()).toEqual({ ...untouched, toast: expect.stringContaining("다시 시도") });
  expect(callback).not.toHaveBeenCalled();
});

test.each([
  [2, 2, [false, 7]],
  [3, 1, [true, 8]],
])(
  "of %i taps on a heart during a request the last one counts, and another heart is independent",
  async (taps, expectedChanges, inList) => {
    signIn();
    await followItem({ itemId: "IT0000000002", follow: true });
    changes = 0;
    await Promise.all(Array.from({ length: taps }, () => followItem({ itemId, follow: true })));
    expect(changes).toBe(expectedChanges);
    expect(likesOf(NEWCOMER_ID).has(itemId)).toBe(inList[0]);
    expect(shown().inList).toEqual(inList);
  },
);

test.each([
  ["is followed after the sign-in", false, 1, [true, 8]],
  ["is not followed again if the account already follows it", true, 0, [true, 31]],
])("an item whose heart is tapped before signing in %s", async (_what, isFollowed, expectedChanges, inList) => {
  await followItem({ itemId, follow: true });
  expect(modalStack().stack).toMatchObject([{ category: "Login" }]);
  expect(shown()).toEqual(untouched);

  signIn();
  if (isFollowed) likesOf(NEWCOMER_ID).add(itemId);
  world.items.getOrThrow(itemId).followCount = 31;
  await loginPathVar().path();
  expect(changes).toBe(expectedChanges);
  expect(likesOf(NEWCOMER_ID).has(itemId)).toBe(true);
  expect(shown()).toMatchObject({ heart: true, inList });
});
