// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import { getPushPermission } from "@/platform/push";
import { showHook } from "@/platform/showHook.fixture";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { closeOneTimePopup, oneTimePopupVar } from "@/ui/popup/oneTimePopup";
import { useOpenPermitNotifyPopup } from "./useOpenPermitNotifyPopup";

vi.mock("@/platform/push", () => ({ getPushPermission: vi.fn() }));

const key = VeskStorageIds.PermitNotification;
const [refused, granted] = [0, 1];

/** Offers notifications and tells whether the popup came. */
async function isOffered(permission: number): Promise<boolean> {
  vi.mocked(getPushPermission).mockResolvedValue(permission);
  await showHook(useOpenPermitNotifyPopup)[0]?.();
  return oneTimePopupVar().open;
}

beforeEach(() => {
  closeOneTimePopup();
  VeskStorage.delete(key);
});

test("notifications are offered until the offer is answered", async () => {
  expect(await isOffered(refused)).toBe(true);
  oneTimePopupVar().onClose();
  expect(await isOffered(refused)).toBe(false);
});

test.each([1735689600000, "1735689600000"])("an answer stored as %o counts", async (stored) => {
  VeskStorage.set(key, stored);
  expect(await isOffered(refused)).toBe(false);
});

test("where notifications are permitted nothing is offered, now or later", async () => {
  expect(await isOffered(granted)).toBe(false);
  expect(await isOffered(refused)).toBe(false);
});
