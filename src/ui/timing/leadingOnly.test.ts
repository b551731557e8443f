import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { leadingOnly } from "./leadingOnly";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ["two quick ones", [0, 300], [0]],
  ["a row without a rest", [0, 400, 800, 1200], [0]],
  ["after a rest", [0, 400, 901], [0, 901]],
])("of calls, %s: the first runs", (_what, calls, expected) => {
  const ran: number[] = [];
  const run = leadingOnly((at: number) => ran.push(at), 500);
  const start = performance.now();
  for (const at of calls) {
    vi.advanceTimersByTime(start + at - performance.now());
    run(at);
  }
  expect(ran).toEqual(expected);
});
