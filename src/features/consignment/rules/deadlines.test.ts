// @vitest-environment jsdom

import { expect, test, vi } from "vitest";
import { HOUR } from "@/ui/timing/durations";
import { decisionDeadline, isShipByExpired, timeLeftText } from "./deadlines";

test.each([
  [26 * HOUR + 184_000, "1일 02시간 03분 04초"],
  [24 * HOUR, "1일 00시간 00분 00초"],
  [HOUR, "01시간 00분 00초"],
  [60_000, "01분 00초"],
  [59_000, "59초"],
])("%i ms is formatted as %s", (ms, text) => {
  expect(timeLeftText(ms)).toBe(text);
});

test.each([
  ["2024-03-05T09:30", "2024-06-12T09:30"],
  ["2023-11-30T23:00", "2024-03-07T23:00"],
  ["2024-01-31T08:00", "2024-05-07T08:00"],
])("the deadline to decide on an estimate of %s is %s", (estimated, deadline) => {
  expect(decisionDeadline(Date.parse(`${estimated}+09:00`))).toBe(Date.parse(`${deadline}+09:00`));
});

test("a parcel can be registered for 48 hours", () => {
  vi.setSystemTime(100 * HOUR);
  expect([52 * HOUR, 52 * HOUR - 1].map((at) => isShipByExpired({ firstProposalGuideAt: at }))).toEqual([false, true]);
});
