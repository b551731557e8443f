// @vitest-environment jsdom
import { expect, test } from "vitest";
import { hideHook, showHook } from "@/platform/showHook.fixture";
import { closePopup, popupVar } from "@/ui/popup/centrePopup";
import { openInSight, useClosedByLinks, useUnfinishedSheet } from "@/ui/popup/openInSight";

test("a link closes the open sheet of a screen before it opens anything", () => {
  const steps: string[] = [];
  const closeSheet = () => void steps.push("closed");
  showHook(() => useClosedByLinks(closeSheet));
  openInSight(() => steps.push("opened"));
  hideHook();
  openInSight(() => steps.push("opened"));
  expect(steps).toEqual(["closed", "opened", "opened"]);
});

test.each([
  ["waits while the sheet's work goes on, and opens when it has ended", () => undefined, ["opened"]],
  ["is dropped with the question", closePopup, []],
])("a link that meets unsent text %s", async (_fate, answer, expected) => {
  const steps: string[] = [];
  showHook(() => useUnfinishedSheet(true));
  openInSight(() => steps.push("opened"));
  expect(popupVar().payload.title).toBe("작성을 취소하시겠습니까?");
  answer();
  await Promise.resolve();
  expect(steps).toEqual([]);
  hideHook();
  expect(steps).toEqual(expected);
  expect(popupVar().payload.open).toBe(false);
});
