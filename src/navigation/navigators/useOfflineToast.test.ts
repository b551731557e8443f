// @vitest-environment jsdom
import { act } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { useOfflineToast } from "@/navigation/navigators/useOfflineToast";
import { renderHook, unmountHook } from "@/platform/renderHook.fixture";
import { appStateVar } from "@/state/user/session";
import { handleOpenToastMessage, toastVar } from "@/ui/overlay/toast/toast";
import { hideToast } from "@/ui/overlay/toast/toastLayer";

const waitForToast = () => act(() => vi.advanceTimersByTime(300));

function start({ onLine }: { onLine: boolean }) {
  vi.stubGlobal("navigator", { ...navigator, onLine });
  renderHook(useOfflineToast);
  waitForToast();
}

function leaveAndReturn(whileAway: () => void) {
  act(() => void appStateVar("background"));
  whileAway();
  act(() => void appStateVar("active"));
  waitForToast();
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  unmountHook();
  vi.useRealTimers();
});

test("the toast appears again if the user returns from the settings still offline", () => {
  start({ onLine: false });
  leaveAndReturn(hideToast);
  expect(toastVar().text).toMatch(/^와이파이/);
});

test("returning to the app online does not hide another toast", () => {
  start({ onLine: true });
  leaveAndReturn(() => handleOpenToastMessage("결제가 취소되었습니다."));
  expect(toastVar().text).toBe("결제가 취소되었습니다.");
});
