// @vitest-environment jsdom
import axios from "axios";
import { afterEach, expect, test, vi } from "vitest";
import { postToCafe } from "./postToCafe";

const ARTICLE = "https://cafe.example/1";
const accepted = { data: { message: { status: "200", result: { articleUrl: ARTICLE } } } };
const send = () => postToCafe({ title: '"백" 1', contents: '<a href="x">[가]</a>' }, { clubId: "1", menuId: "2" }, "T");

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test("double quotes are replaced in the body but not in the subject, and both are encoded", async () => {
  const post = vi.spyOn(axios, "post").mockResolvedValue(accepted);
  expect(await send()).toBe(ARTICLE);
  const form = post.mock.calls[0]?.[1];
  expect(form instanceof FormData && [...form]).toEqual([
    ["subject", "%22%EB%B0%B1%22%201"],
    ["content", "%3Ca%20href='x'%3E%5B%EA%B0%80%5D%3C/a%3E"],
  ]);
});

test.each([
  ["a status that is a number", () => Promise.resolve({ data: { message: { status: 200 } } })],
  ["a web page instead of an answer", () => Promise.resolve({ data: "<html>" })],
  ["a lost answer", () => Promise.reject(new Error("Network Error"))],
])("%s counts as a failure, and the post is not sent again", async (_case, answer) => {
  const post = vi.spyOn(axios, "post").mockImplementation(answer);
  expect(await send()).toBeUndefined();
  expect(post).toHaveBeenCalledOnce();
});

test.each([
  [4500, ARTICLE, 1],
  [5500, undefined, 0],
])("posting with a connection that returns after %i ms resolves to %s", async (offlineMs, address, posts) => {
  vi.useFakeTimers();
  const post = vi.spyOn(axios, "post").mockResolvedValue(accepted);
  const onlineAt = Date.now() + offlineMs;
  vi.spyOn(navigator, "onLine", "get").mockImplementation(() => Date.now() >= onlineAt);
  const sending = send();
  await vi.runAllTimersAsync();
  expect(await sending).toBe(address);
  expect(post).toHaveBeenCalledTimes(posts);
});
