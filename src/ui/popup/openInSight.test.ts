// @vitest-environment jsdom
import { afterEach, expect, test } from "vitest";
import { hideHook, showHook } from "@/platform/showHook.fixture";
import { handleModalVarDismissPop, handleModalVarPop, modalVar } from "@/ui/popup/confirmPopup";
import { openInSight, useClosedByLinks, useUnfinishedSheet } from "@/ui/popup/openInSight";

afterEach(handleModalVarDismissPop);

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
  ["is asked for, and the sheet's work ends under another popup", () => handleModalVarPop({ open: true }), ["opened"]],
  ["is declined", handleModalVarDismissPop, []],
])("a link that %s", (_answer, answer, expected) => {
  const steps: string[] = [];
  showHook(() => useUnfinishedSheet(true));
  openInSight(() => steps.push("opened"));
  expect(modalVar().popModal.title).toBe("작성을 취소하시겠습니까?");
  answer();
  expect(steps).toEqual([]);
  hideHook();
  expect(steps).toEqual(expected);
});
