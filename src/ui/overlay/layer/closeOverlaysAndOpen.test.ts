// @vitest-environment jsdom
import { expect, test } from "vitest";
import { renderHook, unmountHook } from "@/platform/renderHook.fixture";
import { closeOverlaysAndOpen, useCloseOnLink, useUnsentText } from "@/ui/overlay/layer/closeOverlaysAndOpen";
import { closePopup, popupVar } from "@/ui/overlay/popup/centerPopup";

test("a link closes the sheet of a screen before it opens", () => {
  const steps: string[] = [];
  const closeSheet = () => void steps.push("closed");
  renderHook(() => useCloseOnLink(closeSheet));
  closeOverlaysAndOpen(() => steps.push("opened"));
  unmountHook();
  closeOverlaysAndOpen(() => steps.push("opened"));
  expect(steps).toEqual(["closed", "opened", "opened"]);
});

test.each([
  ["opens when the text is no longer unsent", () => undefined, ["opened"]],
  ["does not open if the user closes the question", closePopup, []],
])("while a sheet has unsent text, a link %s", async (_outcome, answer, expected) => {
  const steps: string[] = [];
  renderHook(() => useUnsentText(true));
  closeOverlaysAndOpen(() => steps.push("opened"));
  expect(popupVar().payload.title).toBe("작성을 취소하시겠습니까?");
  answer();
  await Promise.resolve();
  expect(steps).toEqual([]);
  unmountHook();
  expect(steps).toEqual(expected);
  expect(popupVar().payload.open).toBe(false);
});
