// @vitest-environment jsdom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { PopupOneTimeWrapper } from "@/features/startupPopups/oneTime/PopupOneTimeWrapper";
import { getPushPermission } from "@/platform/push";
import { renderHook } from "@/platform/renderHook.fixture";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { closeLayers } from "@/ui/overlay/layer/layers";
import { closeOneTimePopup, oneTimePopupVar } from "@/ui/overlay/popup/oneTimePopup";
import { useOpenPermitNotifyPopup } from "./useOpenPermitNotifyPopup";

vi.mock("@/platform/push", () => ({ getPushPermission: vi.fn() }));

const key = VeskStorageIds.PermitNotification;
const [refused, granted] = [0, 1];

async function isOffered(permission: number): Promise<boolean> {
  vi.mocked(getPushPermission).mockResolvedValue(permission);
  await renderHook(useOpenPermitNotifyPopup)[0]?.();
  return oneTimePopupVar().open;
}

beforeEach(() => {
  closeOneTimePopup();
  VeskStorage.delete(key);
});

test("notifications are offered until the user answers the offer", async () => {
  expect(await isOffered(refused)).toBe(true);
  oneTimePopupVar().onClose();
  expect(await isOffered(refused)).toBe(false);
});

test.each([1735689600000, "1735689600000"])("an answer stored as %o counts", async (stored) => {
  VeskStorage.set(key, stored);
  expect(await isOffered(refused)).toBe(false);
});

test("if notifications are permitted, they are not offered, even after the permission is removed", async () => {
  expect(await isOffered(granted)).toBe(false);
  expect(await isOffered(refused)).toBe(false);
});

test("a link that closes the offer does not answer it, but the back key does", async () => {
  const { hide } = renderScreen(PopupOneTimeWrapper);
  for (const reason of ["link", "back"] as const) {
    expect(await isOffered(refused)).toBe(true);
    await act(() => vi.dynamicImportSettled());
    act(() => closeLayers(reason));
    expect(oneTimePopupVar().open).toBe(false);
  }
  expect(await isOffered(refused)).toBe(false);
  hide();
});
