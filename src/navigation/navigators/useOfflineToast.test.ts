// @vitest-environment jsdom
import { act } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { useOfflineToast } from "@/navigation/navigators/useOfflineToast";
import { hideHook, showHook } from "@/platform/showHook.fixture";
import { appStateVar } from "@/state/person/session";
import { handleOpenToastMessage, toastVar } from "@/ui/popup/toast";
import { hideToast } from "@/ui/toast/toastLayer";

const pause = () => act(() => vi.advanceTimersByTime(300));

function start({ onLine }: { onLine: boolean }) {
  vi.stubGlobal("navigator", { ...navigator, onLine });
  showHook(useOfflineToast);
  pause();
}

function leaveAndReturn(meanwhile: () => void) {
  act(() => void appStateVar("background"));
  meanwhile();
  act(() => void appStateVar("active"));
  pause();
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  hideHook();
  vi.useRealTimers();
});

test("whoever comes back from the settings still offline is told so again", () => {
  start({ onLine: false });
  leaveAndReturn(hideToast);
  expect(toastVar().text).toMatch(/^와이파이/);
});

test("coming back online as before leaves another toast alone", () => {
  start({ onLine: true });
  leaveAndReturn(() => handleOpenToastMessage("결제가 취소되었습니다."));
  expect(toastVar().text).toBe("결제가 취소되었습니다.");
});
