import axios, { type InternalAxiosRequestConfig } from "axios";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { momentRetryConfig, postForm } from "@/features/photos/upload/transfer";

vi.mock("@/platform/photos", () => ({}));

beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => void vi.useRealTimers());

/** Uploads a form. `moves` are the server's reactions to each attempt; the last one repeats. */
async function upload(...moves: (number | "break" | "hang")[]) {
  const attempts: number[] = [];
  axios.defaults.adapter = (config: InternalAxiosRequestConfig) => {
    const move = moves[attempts.length] ?? moves.at(-1);
    attempts.push(Date.now());
    return new Promise((resolve, reject) => {
      if (typeof move === "number") resolve({ status: move, statusText: "", data: "said", headers: {}, config });
      else if (move === "break") reject(Object.assign(new Error("Network Error"), { config }));
      else config.signal?.addEventListener?.("abort", reject);
    });
  };
  const request = { url: "https://upload.test", form: new FormData(), headers: { Authorization: "secret" } };
  const outcome = postForm(request, momentRetryConfig).catch((error: unknown) => error);
  await vi.runAllTimersAsync();
  return { attempts, outcome: await outcome };
}

test("an upload is retried after a lost connection, and the first response is final", async () => {
  expect(await upload("break", "break", 500)).toEqual({
    attempts: [0, 2000, 4000],
    outcome: { status: 500, body: "said" },
  });
});

test("an upload fails after five retries, and the error does not contain the request", async () => {
  const { attempts, outcome } = await upload("break");
  expect(attempts).toHaveLength(6);
  expect(outcome).toBeInstanceOf(Error);
  expect(JSON.stringify(outcome)).not.toContain("secret");
});

test("an upload that gets no response is aborted and not retried", async () => {
  expect(await upload("hang")).toEqual({ attempts: [0], outcome: new Error("The upload took too long") });
});
