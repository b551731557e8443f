// @vitest-environment jsdom
import { expect, test } from "vitest";
import { hideHook, showHook } from "@/platform/showHook.fixture";
import { openInSight, useClosedByLinks } from "@/ui/popup/openInSight";

test("a link closes the open sheet of a screen before it opens anything", () => {
  const steps: string[] = [];
  const closeSheet = () => void steps.push("closed");
  showHook(() => useClosedByLinks(closeSheet));
  openInSight(() => steps.push("opened"));
  hideHook();
  openInSight(() => steps.push("opened"));
  expect(steps).toEqual(["closed", "opened", "opened"]);
});
