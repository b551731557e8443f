import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { leadingOnly } from "./leadingOnly";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ["two calls in quick succession", [0, 300], [0]],
  ["many calls without a pause", [0, 400, 800, 1200], [0]],
  ["calls before and after a pause", [0, 400, 901], [0, 901]],
])("%s: only the first of each series runs", (_what, calls, expected) => {
  const ran: number[] = [];
  const run = leadingOnly((at: number) => ran.push(at), 500);
  const start = performance.now();
  for (const at of calls) {
    vi.advanceTimersByTime(start + at - performance.now());
    run(at);
  }
  expect(ran).toEqual(expected);
});
