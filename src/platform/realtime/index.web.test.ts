import { beforeEach, expect, test, vi } from "vitest";
import { ConnectedApps } from "../../../operator/outside/connectedApps";
import { Realtime } from "../../../operator/outside/realtime";
import { onRealtimeChildChanged, onRealtimeValue } from "./index.web";

type Handler = (event: { path: string }) => void;
const connection = vi.hoisted(() => ({ handlers: new Set<Handler>(), read: (_path: string): unknown => undefined }));

vi.mock("../operatorLink", () => ({
  requestOutsideService: async (_path: string, _init: unknown, { path }: { path: string }) =>
    Response.json({ value: connection.read(path) }),
  onOutsideServiceEvent: (_type: string, handler: Handler) => {
    connection.handlers.add(handler);
    return () => connection.handlers.delete(handler);
  },
}));

const waitForUpdate = () => new Promise((resolve) => setTimeout(resolve, 5));
let server: Realtime;

beforeEach(() => {
  const apps = new ConnectedApps();
  vi.spyOn(apps, "send").mockImplementation((_type, content) => {
    for (const handler of connection.handlers) handler(content as { path: string });
    return 1;
  });
  server = new Realtime(apps);
  connection.read = (path) => server.get(path);
});

test("a value listener receives the current value, then each change above, at or below its path", async () => {
  server.set("/chat/room/last", { idx: 1, text: { ko: "안녕" } });
  const received: unknown[] = [];
  const stop = onRealtimeValue("/chat/room/last", (value) => received.push(value));
  await waitForUpdate();

  for (const [path, value] of [
    ["/chat/room/last/idx", 2],
    ["/chat/room/last/idx", 2],
    ["/chat/room/lastButOne", "another path"],
    ["/chat/room", undefined],
  ] as const) {
    server.set(path, value);
    await waitForUpdate();
  }
  stop();
  server.set("/chat/room/last", "after unsubscribing");
  await waitForUpdate();

  expect(received).toEqual([{ idx: 1, text: { ko: "안녕" } }, { idx: 2, text: { ko: "안녕" } }, undefined]);
});

test("a child listener receives only changes of existing children", async () => {
  server.set("/chat/room", { last: { chatRoomIdx: 7 }, title: "가방" });
  const received = vi.fn();
  onRealtimeChildChanged("/chat/room", received);
  await waitForUpdate();

  server.set("/chat/room/added", 1);
  await waitForUpdate();
  server.set("/chat/room/last/chatRoomIdx", 8);
  await waitForUpdate();

  expect(received.mock.calls).toEqual([[{ chatRoomIdx: 8 }, "last"]]);
});
