import { beforeEach, expect, test, vi } from "vitest";
import { launchCamera } from "@/features/photos/access/camera";
import { checkMediaLibraryPermissions } from "@/features/photos/access/useCheckPermission";
import type { MediaAccess } from "@/platform/photos/types";

const phone = vi.hoisted(() => ({ access: "", answer: "", alerts: [] as string[] }));
vi.mock("@/platform/alert", () => ({ showAlert: (title: string) => phone.alerts.push(title) }));
vi.mock("@/platform/links", () => ({}));
vi.mock("@/api/graphql/errorReports", () => ({}));
vi.mock("@/platform/photos", () => ({
  getPhotoAccess: async () => phone.access,
  requestPhotoAccess: async () => phone.answer,
  getCameraAccess: async () => phone.access,
  requestCameraAccess: async () => phone.answer,
  takePhoto: async () => ({ uri: "shot" }),
}));

beforeEach(() => {
  phone.alerts = [];
});

type Case = [access: MediaAccess, answer: MediaAccess, isUsable: boolean, offersSettings: boolean];

test.each<Case>([
  ["granted", "blocked", true, false],
  ["limited", "blocked", true, true],
  ["blocked", "granted", false, true],
  ["askable", "granted", true, false],
  ["askable", "limited", true, false],
  ["askable", "askable", false, false],
  ["askable", "blocked", false, false],
])("photo library access is %s, and a request would return %s", async (access, answer, isUsable, offersSettings) => {
  Object.assign(phone, { access, answer });
  expect(await checkMediaLibraryPermissions()).toBe(isUsable);
  expect(phone.alerts).toEqual(offersSettings ? ["사진 또는 동영상에 대한 접근 권한이 없습니다."] : []);
});

test.each<Case>([
  ["granted", "blocked", true, false],
  ["blocked", "granted", false, true],
  ["askable", "granted", true, false],
  ["askable", "askable", false, false],
  ["askable", "blocked", false, false],
])("camera access is %s, and a request would return %s", async (access, answer, isUsable, offersSettings) => {
  Object.assign(phone, { access, answer });
  expect(await launchCamera()).toEqual(isUsable ? { uri: "shot" } : undefined);
  expect(phone.alerts).toEqual(offersSettings ? ["카메라 사용에 대한 접근 권한이 없습니다."] : []);
});

test("a double tap opens the camera once, and a later tap opens it again", async () => {
  phone.access = "granted";
  expect(await Promise.all([launchCamera(), launchCamera()])).toEqual([{ uri: "shot" }, undefined]);
  expect(await launchCamera()).toEqual({ uri: "shot" });
});
