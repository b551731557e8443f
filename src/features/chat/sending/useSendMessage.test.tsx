// @vitest-environment jsdom
import { AxiosError } from "axios";
import { Provider as AtomProvider } from "jotai";
import type { PropsWithChildren } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { newestChats } from "@/features/chat/sending/newestChats";
import { sendingIdsVar, useSendMessage } from "@/features/chat/sending/useSendMessage";
import { unsentText, useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { setActiveChatRoom } from "@/state/messages/chat";
import { StateProviders } from "@/state/providers.fixture";
import { userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";
import { gatewayRoutes } from "../../../../operator/gateway/batch";
import { createRouter } from "../../../../operator/http/router";
import { createWorld } from "../../../../operator/localWorld";
import { lastIdx, requireRoom, sourceIdOf } from "../../../../operator/world/chats";
import { BUYER_ID, SELLER_ID } from "../../../../operator/world/seed/people";

const photos = vi.hoisted(() => ({ broken: [] as string[] }));

vi.mock("@/features/photos/upload/imageFiles", () => ({ getFileObjV2: async (uri: string) => ({ file: { uri } }) }));
vi.mock("@/features/photos/upload/transfer", () => ({
  putFile: async (_url: string, { uri }: { uri: string }) => ({ status: photos.broken.includes(uri) ? 403 : 200 }),
}));

type Fate = "refused" | "request lost" | "answer lost";

/** What happens to the next requests of an operation, in this order. Later requests succeed. */
let fates: Record<string, (Fate | undefined)[]>;

const world = createWorld();
const talk = requireRoom(world, world.users.getOrThrow(BUYER_ID), 1);
const keys = { chatRoomId: talk.id, chatRoomIdx: talk.idx, firebaseId: sourceIdOf(talk) };
const route = createRouter(gatewayRoutes);

async function answer(_path: string, batch: unknown) {
  const body = JSON.stringify(batch);
  const fate = fates[/\w+/.exec(body.replace("requests", ""))?.[0] ?? ""]?.shift();
  const cutOff = new AxiosError("Network Error", AxiosError.ERR_NETWORK);
  if (fate === "request lost") throw cutOff;
  if (fate === "refused") return { data: { errors: [{ error: { messageLines: ["안 됩니다."] } }] } };
  const headers = { authorization: VeskStorage.getString(VeskStorageIds.AccessToken) ?? "" };
  const request = new Request(`${world.origin}/gateway/GatewayBatch`, { method: "POST", headers, body });
  const response = await route(request, world);
  if (fate === "answer lost") throw cutOff;
  newestChats({ [keys.chatRoomIdx]: lastIdx(talk) });
  return { data: await response?.json() };
}

beforeEach(() => {
  VeskStorage.clearAll();
  fates = {};
  photos.broken = [];
  vi.spyOn(api, "post").mockImplementation(answer);
});

/** After a restart, state that is not stored on the phone is empty. */
const FreshRun = ({ children }: PropsWithChildren) => (
  <AtomProvider>
    <StateProviders>{children}</StateProviders>
  </AtomProvider>
);

/** Starts the app and opens the room, which looks for lost messages. */
function enterRoom(userId = BUYER_ID) {
  sendingIdsVar(new Set());
  userVar({ id: userId } as UserRecord);
  VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.createToken(userId));
  setActiveChatRoom(keys.firebaseId);
  newestChats({ [keys.chatRoomIdx]: lastIdx(talk) });
  const [room] = renderHook(() => ({ ...useSendMessage(keys), ...useUnsentChats(keys.chatRoomId) }), FreshRun);
  if (!room) throw new Error("Nothing was drawn");
  room.settleUnsent();
  const before = talk.chats.length;
  return {
    send: (...texts: string[]) => room.send(texts.map(unsentText)),
    sendPhotos: room.sendPhotos,
    resend: (text: string) => room.sendUnsent(room.getUnsentChats().filter(({ content }) => content === text)),
    rests: () => eventually(() => expect(sendingIdsVar().size).toBe(0)),
    kept: () => room.getUnsentChats().map(({ content }) => content),
    arrived: () =>
      talk.chats.slice(before).map(({ contents }) => (contents.type === "text" ? contents.text : contents.type)),
  };
}

test.each<[string, typeof fates, string[], string[]]>([
  ["goes through", {}, ["네"], []],
  ["is refused", { chattingSendChat: ["refused"] }, [], ["네"]],
  ["is lost on its way", { chattingSendChat: ["request lost"] }, [], ["네"]],
  ["arrives, and its answer is lost", { chattingSendChat: ["answer lost"] }, ["네"], []],
])("a message that %s", async (_, planned, arrived, kept) => {
  fates = planned;
  const room = enterRoom();
  await room.send("네");
  await room.rests();
  expect([room.arrived(), room.kept()]).toEqual([arrived, kept]);

  await room.resend("네");
  await room.rests();
  expect([room.arrived(), room.kept()]).toEqual([["네"], []]);
});

test("unsent texts keep their order, and are sent one by one, each once", async () => {
  fates = { chattingSendChat: ["request lost", "refused", "request lost", "refused"] };
  const room = enterRoom();
  await Promise.all([room.send("하나"), room.send("둘"), room.send("둘")]);
  await room.rests();
  expect(room.kept()).toEqual(["하나", "둘", "둘"]);

  await room.resend("하나");
  await room.rests();
  expect(room.kept()).toEqual(["하나", "둘", "둘"]);

  await room.resend("둘");
  await room.rests();
  expect([room.arrived(), room.kept()]).toEqual([["둘", "둘"], ["하나"]]);
});

test("of several photos, those that fail keep their order", async () => {
  fates = { chattingSendChat: [undefined, "refused"] };
  photos.broken = ["2.jpg"];
  const room = enterRoom();
  const sending = room.sendPhotos(["1.jpg", "2.jpg", "3.jpg", "4.jpg"]);
  expect(room.kept()).toEqual(["1.jpg", "2.jpg", "3.jpg", "4.jpg"]);
  await sending;
  await room.rests();
  expect([room.arrived(), room.kept()]).toEqual([
    ["image", "image"],
    ["2.jpg", "3.jpg"],
  ]);
});

test.each<[string, Fate[], string[]]>([
  ["had arrived", ["answer lost"], []],
  ["had not arrived", ["request lost"], ["네"]],
  ["had arrived, and an equal one had not", ["answer lost", "request lost"], ["네"]],
])(
  "when the app was closed during the request, and the message %s, the next start finds out",
  async (_, sends, kept) => {
    const texts = sends.map(() => "네");
    const room = enterRoom();
    // In the first run, the app is closed before the answer.
    fates = { chattingSendChat: [...sends], chattingListChats: sends.map(() => "request lost") };
    await room.send(...texts);
    await room.rests();
    expect(room.kept()).toEqual(texts);

    const nextRun = enterRoom();
    await nextRun.rests();
    expect(nextRun.kept()).toEqual(kept);
  },
);

test("another user of the phone neither sees nor sends unsent messages, and their author finds them again", async () => {
  const room = enterRoom();
  const sending = room.sendPhotos(["1.jpg", "2.jpg"]);
  handleUserVarSignOut();
  const other = enterRoom(SELLER_ID);
  await sending;
  expect([other.arrived(), other.kept()]).toEqual([[], []]);

  handleUserVarSignOut();
  expect(enterRoom().kept()).toEqual(["1.jpg", "2.jpg"]);
});
