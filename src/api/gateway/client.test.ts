// @vitest-environment jsdom
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";
import { text } from "node:stream/consumers";
import { afterAll, beforeAll, beforeEach, describe, expect, it, onTestFinished, test, vi } from "vitest";
import { checkServersNow } from "@/api/recovery";
import { handleUserVarSignOut, hasSessionEndedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import {
  api,
  apis,
  callGateway,
  mayHaveTakenEffect,
  type OperationKey,
  onGetApiData,
  onGetApiDataSingle,
} from "./client";

type Reply = { status?: number | "broken off" | "never"; body?: string };
type Received = { path?: string; headers: IncomingMessage["headers"]; body: string };

let received: Received[] = [];
/** The responses in order. The last one is repeated. */
let replies: (Reply | (() => Reply))[] = [];

const server = createServer({ keepAliveTimeout: 0 }, async (request, response) => {
  response.setHeader("Access-Control-Allow-Origin", "*");
  response.setHeader("Access-Control-Allow-Headers", "authorization, content-type, x_request_id");
  if (request.method === "OPTIONS") return void response.end();

  const body = await text(request);
  // The client pings the server until it has recovered from an earlier test.
  const isPing = body.includes("gatewayGetInstanceTime");
  if (!isPing) received.push({ path: request.url, headers: request.headers, body });
  const next = replies.length > 1 && !isPing ? replies.shift() : replies[0];
  const { status = 200, body: answer = "" } = (typeof next === "function" ? next() : next) ?? {};
  if (status === "broken off") request.socket.destroy();
  else if (status !== "never") response.writeHead(status).end(answer);
});

let address = "";
beforeAll(async () => {
  await new Promise<void>((listening) => server.listen(0, listening));
  address = `http://localhost:${(server.address() as AddressInfo).port}`;
  api.defaults.baseURL = `${address}/GatewayBatch`;
});
afterAll(() => server.close());
beforeEach(() => {
  received = [];
  VeskStorage.clearAll();
});

const search = { params: { limit: { value: 48 }, conditions: [], orderDesc: false, nextToken: undefined } };

describe("a batch", () => {
  it("is sent unchanged, with its first entry attached for monitoring", async () => {
    replies = [{ body: "{}" }];
    const { request } = await apis([{ discoverySearchItems: search }, { userCouponIsNew: {} }]);

    const sent = '{"discoverySearchItems":{"params":{"limit":{"value":48},"conditions":[],"orderDesc":false}}}';
    expect(received).toMatchObject([{ path: "/GatewayBatch", body: `{"requests":[${sent},{"userCouponIsNew":{}}]}` }]);
    expect(received[0]?.headers["content-type"]).toBe("application/json");
    expect(request.requestStringifyData).toBe(sent);
  });

  it("is retried after any failure, each time with a new id and the current token", async () => {
    VeskStorage.set(VeskStorageIds.AccessToken, "Bearer first ");
    const signOut = () => {
      VeskStorage.delete(VeskStorageIds.AccessToken);
      return { status: 400 };
    };
    const signIn = () => {
      VeskStorage.set(VeskStorageIds.AccessToken, "second");
      return { status: 503 };
    };
    replies = [signOut, signIn, { status: 401 }, { body: '{"results":[{"userCouponIsNew":{"isNew":true}}]}' }];

    const { data, status } = await onGetApiData([{ userCouponIsNew: {} }]);

    expect({ status, isNew: data.results[0]?.userCouponIsNew?.isNew }).toEqual({ status: 200, isNew: true });
    expect(received.map(({ headers }) => headers.authorization)).toEqual([
      "Bearer first",
      undefined,
      "second",
      "second",
    ]);
    expect(new Set(received.map(({ body }) => body)).size).toBe(1);
    const ids = new Set(received.map(({ headers }) => headers.x_request_id));
    expect(ids.size).toBe(4);
    for (const id of ids) expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  });

  it("fails with the response of the fourth attempt", async () => {
    replies = [{ status: 500 }, { status: 500 }, { status: 500 }, { status: 400, body: "no" }, { body: "{}" }];
    await expect(onGetApiDataSingle({ userCouponIsNew: {} })).rejects.toMatchObject({
      response: { status: 400, data: "no" },
    });
    expect(received).toHaveLength(4);
  });
});

describe("after a failure", () => {
  const message = { chattingSendChat: { content: "네" } };

  test.each([
    ["a read", 4, "broken off", { userCouponIsNew: {} }],
    ["a repeatable write", 4, "broken off", { chattingCreateChatRoom: { purchaseId: "P" } }],
    ["a message that may have arrived", 1, "broken off", message],
    ["a message that may have arrived", 1, 502, message],
    ["a message that was refused", 4, 429, message],
  ] as const)("%s is sent %i times in total (%s)", async (_, count, status, entry) => {
    replies = [{ status }];
    const error = await onGetApiDataSingle<OperationKey>(entry).catch((reason: unknown) => reason);
    expect(received).toHaveLength(count);
    expect(mayHaveTakenEffect(error)).toBe(status !== 429);
  });

  it("sends a read only once after a failed ping, because it is repeated when the gateway is back", async () => {
    replies = [{ status: "broken off" }];
    const countAttempts = async () => {
      received = [];
      await onGetApiDataSingle({ userCouponIsNew: {} }).catch(() => undefined);
      return received.length;
    };
    await countAttempts();
    checkServersNow();
    // The client learns of the failed ping a moment after the server has broken it off.
    await expect.poll(countAttempts, { timeout: 20_000 }).toBe(1);
  });

  test.each([
    ["UNKNOWN", true],
    ["BAD_REQUEST", false],
  ])("a message that was answered with the error %s may have arrived: %s", async (code, mayHaveArrived) => {
    replies = [{ body: JSON.stringify({ errors: [{ error: { code } }] }) }];
    const error = await onGetApiDataSingle(message).catch((reason: unknown) => reason);
    expect(mayHaveTakenEffect(error)).toBe(mayHaveArrived);
  });

  it("fails after the timeout, which applies to all attempts together", async () => {
    const { timeout = 0 } = api.defaults;
    api.defaults.timeout = timeout / 100;
    onTestFinished(() => void Object.assign(api.defaults, { timeout }));
    replies = [{ status: "never" }];
    await expect(onGetApiDataSingle({ userCouponIsNew: {} })).rejects.toThrow("timeout");
    expect(received.length).toBeLessThan(2);
  });
});

describe("when another user has signed in before the response", () => {
  const signInAnother = () => {
    handleUserVarSignOut();
    VeskStorage.set(VeskStorageIds.AccessToken, "second");
  };
  const tokens = () => received.map(({ headers }) => headers.authorization);
  const attendance = { userParticipateAttendanceCampaign: { id: "A" } };
  beforeEach(() => VeskStorage.set(VeskStorageIds.AccessToken, "first"));

  it("sends a read again with the new user's token", async () => {
    const late = () => {
      signInAnother();
      return { body: '{"results":[{"userCouponIsNew":{"isNew":true}}]}' };
    };
    replies = [late, { body: '{"results":[{"userCouponIsNew":{"isNew":false}}]}' }];
    expect(await callGateway("userCouponIsNew", {})).toEqual({ isNew: false });
    expect(tokens()).toEqual(["first", "second"]);
  });

  test.each([
    ["answered", 200],
    ["failed", 503],
  ])("neither returns nor retries a write that was %s", async (_, status) => {
    const late = () => {
      signInAnother();
      return { status, body: '{"results":[{"userParticipateAttendanceCampaign":{}}]}' };
    };
    replies = [late];
    await expect(onGetApiDataSingle(attendance)).rejects.toThrow();
    expect(tokens()).toEqual(["first"]);
  });
});

it("reads a response without the null entries of its lists", async () => {
  const items = [null, { id: "IT1", images: [null, { id: "IM1" }] }];
  replies = [{ body: JSON.stringify({ results: [{ discoverySearchItems: { result: { items } } }] }) }];
  const { data } = await onGetApiData([{ discoverySearchItems: search }]);
  expect(data.results[0]?.discoverySearchItems?.result?.items).toMatchObject([{ id: "IT1", images: [{ id: "IM1" }] }]);
});

describe("a single entry", () => {
  const answer = '"results":[{"userCouponIsNew":{"isNew":1}}]';

  test.each([
    ["the first result", `{${answer}}`, { isNew: true }],
    ["the result beside an error entry without an error", `{${answer},"errors":[{"request":"x"}]}`, { isNew: true }],
    ["undefined for an empty response", "{}", undefined],
  ])("returns %s", async (_, body, expected) => {
    replies = [{ body }];
    expect((await onGetApiDataSingle({ userCouponIsNew: {} }))?.userCouponIsNew).toEqual(expected);
  });

  test.each(["<html>", "", "null", "[]"])("throws for the invalid response %j", async (body) => {
    replies = [{ body }];
    await expect(onGetApiDataSingle({ userCouponIsNew: {} })).rejects.toThrow();
  });

  it("throws the error, even with code 0 or when there are results", async () => {
    replies = [{ body: `{${answer},"errors":[{"error":{"messageLines":["안 돼요"]}}]}` }];
    await expect(onGetApiDataSingle({ userCouponIsNew: {} })).rejects.toEqual({
      code: 0,
      titleLines: [],
      messageLines: ["안 돼요"],
      extras: [],
    });
  });
});

it("callGateway throws if the response has no result", async () => {
  const send = () => callGateway("chattingSendChat", {});
  replies = [{ body: '{"results":[{"chattingSendChat":{}}]}' }, { body: '{"results":[{}]}' }, { body: "{}" }];
  await expect(send()).resolves.toEqual({ success: false });
  await expect(send()).rejects.toThrow("chattingSendChat");
  await expect(send()).rejects.toThrow("chattingSendChat");
});

it("uploads a form with its boundary and a single authorization header", async () => {
  VeskStorage.set(VeskStorageIds.AccessToken, "token");
  replies = [{ body: '"photo"' }];
  const form = new FormData();
  form.append("file", "bytes");

  const headers = { "Content-Type": "multipart/form-data", Authorization: "token" };
  const { data, request } = await api.post(`${address}/image-uploader/jpg`, form, { headers });

  expect(data).toBe("photo");
  expect(received).toMatchObject([{ path: "/image-uploader/jpg", headers: { authorization: "token" } }]);
  expect(received[0]?.headers["content-type"]).toMatch(/^multipart\/form-data; ?boundary=/);
  expect(request).not.toHaveProperty("requestStringifyData");
});

const refusing = (code: string) => `{"errors":[{"error":{"code":"${code}"}}]}`;
const postBatch = () => onGetApiData([{ userCouponIsNew: {} }]);
const postUpload = () => api.post(`${address}/image-uploader/jpg`, new FormData()).catch(() => undefined);
const signInAgain = () => {
  VeskStorage.set(VeskStorageIds.AccessToken, "next");
  return { body: refusing("INVALID_ACCESS_TOKEN") };
};

test.each<[string, () => Promise<unknown>, (typeof replies)[number], string | undefined]>([
  ["an invalid token ends the session", postBatch, { body: refusing("INVALID_ACCESS_TOKEN") }, undefined],
  ["an upload with status 401 ends the session", postUpload, { status: 401 }, undefined],
  ["another error does not end the session", postBatch, { body: refusing("BAD_REQUEST") }, "first"],
  ["a late response with an older token does not end the session", postBatch, signInAgain, "next"],
])("%s", async (_reply, post, reply, tokenAfter) => {
  VeskStorage.set(VeskStorageIds.AccessToken, "first");
  replies = [reply];
  await post();
  expect(VeskStorage.getString(VeskStorageIds.AccessToken)).toBe(tokenAfter);
  expect(hasSessionEndedVar()).toBe(tokenAfter === undefined);
  handleUserVarSignOut();
});

test.each([
  ["ios", "id0000000000"],
  ["web", undefined],
] as const)("sends the app's store id as the referer only on phones: %s, %s", async (os, referer) => {
  vi.resetModules();
  vi.doMock("react-native", async (importOriginal) => ({
    ...(await importOriginal<typeof import("react-native")>()),
    Platform: { OS: os, select: (choices: Record<string, string>) => choices[os] },
  }));
  const client = await import("./client");
  expect(client.api.defaults.headers.Referer).toBe(referer);
});
