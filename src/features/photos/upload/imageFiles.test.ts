import { expect, test, vi } from "vitest";
import {
  getFileObj,
  getFileObjSns,
  getFileObjV2,
  getImageSize,
  getSellingItemImageFile,
} from "@/features/photos/upload/imageFiles";
import { fitInside, type Size } from "@/platform/photos/geometry";
import type { ImageEncoding } from "@/platform/photos/types";

const photo = vi.hoisted(() => ({ width: 6000, height: 4000, bytes: 0, failures: 0 }));
vi.mock("@/platform/photos", () => ({
  async measurePhoto() {
    if (photo.failures-- > 0) throw new Error("not yet");
    return { width: photo.width, height: photo.height };
  },
  // The URI of the new file describes its content.
  async resizePhoto(_uri: string, box: Size, { format, quality }: ImageEncoding) {
    const { width, height } = fitInside(photo, box);
    return { uri: `${width}x${height} ${format} ${quality}`, width, height, size: photo.bytes };
  },
}));

const MEBIBYTE = 1024 * 1024;

test.each([
  ["an item's thumbnail", getSellingItemImageFile, "PNG", 1, "600x400 PNG 100"],
  ["an item's photo at the limit", getSellingItemImageFile, "JPEG", 9, "6000x4000 JPEG 100"],
  ["an item's large photo", getSellingItemImageFile, "JPEG", 20, "3000x2000 JPEG 100"],
  ["a chat's photo", getFileObjV2, "JPEG", 20, "6000x4000 JPEG 80"],
  ["a post's photo", getFileObjSns, "JPEG", 20, "6000x4000 JPEG 80"],
] as const)("%s is converted to the right size and format", async (_, convert, format, mebibytes, content) => {
  photo.bytes = mebibytes * MEBIBYTE;
  const { file } = await convert("ph://1", format);
  expect(file.uri).toBe(content);
  expect(`${file.name} ${file.type}`).toMatch(
    format === "PNG" ? /^0\d+-\d+\.png image\/png$/ : /^0\d+-\d+\.jpg image\/jpeg$/,
  );
});

test("a profile picture is a PNG named after the time", async () => {
  expect(await getFileObj("ph://1", "USER_PROFILE")).toEqual({
    uri: "6000x4000 PNG 80",
    name: expect.stringMatching(/^\d{13}\.png$/),
    type: "image/png",
  });
});

test.each([
  [3, "fulfilled"],
  [4, "rejected"],
])("measuring a photo that fails %i times is %s", async (failures, status) => {
  vi.useFakeTimers();
  photo.failures = failures;
  const outcome = Promise.allSettled([getImageSize("ph://1")]);
  await vi.runAllTimersAsync();
  vi.useRealTimers();
  expect(await outcome).toMatchObject([{ status }]);
});
