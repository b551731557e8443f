// @vitest-environment jsdom
import axios from "axios";
import { beforeEach, expect, test, vi } from "vitest";
import { centred, cropOf } from "@/features/photos/crop/geometry";
import { uploadMomentImage } from "@/features/postWriting/uploadMomentImage";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { toastVar } from "@/ui/overlay/toast/toast";

const alerts = vi.hoisted((): string[] => []);
const cropPhoto = vi.hoisted(() => vi.fn(async (uri: string) => ({ uri, width: 300, height: 300 })));
vi.mock("@/platform/alert", () => ({ showAlert: (_title: string, reason: string) => alerts.push(reason) }));
vi.mock("@/platform/photos", () => {
  const same = async (uri: string) => ({ uri, width: 300, height: 300 });
  return { cropPhoto, measurePhoto: same, resizePhoto: same, appendFile: async () => undefined };
});

const frame = { photo: { width: 400, height: 300 }, side: 390, maxScale: 2 };
const stored = { imageId: "IM1", url: "https://media.test/IM1" };

function uploadAnswered(status: number, data: object) {
  axios.defaults.adapter = async (config) => {
    const isKnown = config.headers.Authorization === "secret";
    return { status: isKnown ? status : 401, statusText: "", data, headers: {}, config };
  };
  return uploadMomentImage("ph://1", cropOf(frame, centred(frame)), "2번 사진");
}

beforeEach(() => {
  alerts.length = 0;
  VeskStorage.set(VeskStorageIds.AccessToken, "secret");
});

test("a successful upload returns the photo's id", async () => {
  expect(await uploadAnswered(201, stored)).toEqual(stored);
  expect(alerts).toEqual([]);
});

test.each([
  [413, {}, ["용량이 큰 사진이 있습니다."]],
  [200, stored, ["알 수 없는 오류로 오류가 발생했습니다. 다시 시도해주세요"]],
  [201, {}, ["알 수 없는 오류로 오류가 발생했습니다. 다시 시도해주세요"]],
  [401, {}, []],
])("the answer %i %j rejects, and the error contains only status and body", async (status, body, messages) => {
  const report = `ImagePicker upload error: ${JSON.stringify({ status, body })}`;
  await expect(uploadAnswered(status, body)).rejects.toEqual(new Error(report));
  expect(alerts).toEqual(messages);
});

test("a photo that cannot be read is named, so that the user can replace it", async () => {
  cropPhoto.mockRejectedValueOnce(new Error("Could not decode the image"));
  await expect(uploadAnswered(201, stored)).rejects.toThrow("decode");
  expect(toastVar().text).toBe("2번 사진을 읽을 수 없습니다. 다른 사진을 선택해 주세요.");
});
