/*
 * Runs the photo selection of a review through short scripts of taps and compares the resulting
 * list and the photo in the cropper. Each step calls one handler, and the handlers share
 * `momentImageVar`, so the order of steps decides the outcome. A separate test follows one photo
 * through crop, upload and a second crop.
 */
import { beforeEach, expect, test } from "vitest";
import {
  handleClearMomentImageVar,
  handleClearMomentSelectedLocalImages,
  handleCropMomentImage,
  handleDeleteMomentSelectedImages,
  handlePressMomentMultipleImagesButton,
  handleUpdateMomentLocalSelectedImages,
  handleUpdateMomentServerSelectedImages,
  handleUploadedMomentImage,
  localUriOf,
  type MomentSelectedImage,
  momentImageVar,
} from "./reviewImages";

const photo = (uri: string) => ({ uri, width: 400, height: 300 });
/**
 * The local URI wins, so a photo from the phone keeps its name after its upload.
 */
const nameOf = (image: MomentSelectedImage) => localUriOf(image) ?? image.serverUploadImage?.serverURI;

function entry(name: string) {
  const found = momentImageVar().selectedImages.find((image) => nameOf(image) === name);
  if (!found) throw new Error(`${name} is not selected`);
  return found;
}

/** "+" toggles multiple selection, "S1" adds an uploaded photo, "-a" deletes a, "album" changes the album, "a" taps a. */
function play(step: string) {
  // The exact words come first, since "album" would otherwise fall through to the last branch and
  // be tapped as a photo.
  if (step === "+") handlePressMomentMultipleImagesButton();
  else if (step === "album") handleClearMomentSelectedLocalImages();
  else if (step.startsWith("S")) handleUpdateMomentServerSelectedImages({ serverURI: step, serverImageId: step });
  else if (step.startsWith("-")) handleDeleteMomentSelectedImages(entry(step.slice(1)));
  else handleUpdateMomentLocalSelectedImages(photo(step));
}

beforeEach(handleClearMomentImageVar);

// In "a + b c a a", the first repeated tap only moves the cropper back to a; the second deselects
// it, and the cropper falls to c, the last local photo. In "a + a" nothing is removed, as a is the
// only photo. "S1" turns multiple selection on by itself, so the "+" in "S1 a b c +" turns it off
// and keeps c alone. The last row stops at ten photos, and i is refused.
test.each([
  ["a b", "b", "b"],
  ["S1 + a b", "S1 b", "b"],
  ["a + b c a", "a b c", "a"],
  ["a + b c a a", "b c", "c"],
  ["a + a", "a", "a"],
  ["S1 a b c +", "c", "c"],
  ["S1 a +", "S1 a", "a"],
  ["S1 a b a -S1", "a b", "a"],
  ["S1 a -a", "S1", undefined],
  ["S1 a b album", "S1", undefined],
  ["S1 S2 a b c d e f g h i", "S1 S2 a b c d e f g h", "h"],
])("after '%s' the photos are '%s', with %s in the cropper", (steps, chosen, focused) => {
  steps.split(" ").forEach(play);
  const { selectedImages, currentFocusImage } = momentImageVar();
  expect([selectedImages.map(nameOf).join(" "), currentFocusImage?.uri]).toEqual([chosen, focused]);
});

test("cropping a photo again removes its upload", () => {
  const translation = { x: 0, y: 0, scale: 1 };
  const crop = { width: 300, height: 300, offsetX: 0, offsetY: 0, imageWidth: 520, imageHeight: 390, translation };
  play("a");
  handleCropMomentImage(photo("a"), crop);
  // The entry is looked up after the crop, because cropping replaces the object and an upload is
  // stored only on the entry that is still in the list.
  handleUploadedMomentImage(entry("a"), { serverURI: "stored", serverImageId: "IM1" });

  // A copy with equal values counts as the same crop, since crops are compared by their JSON text.
  handleCropMomentImage(photo("a"), { ...crop });
  expect(entry("a").serverUploadImage?.serverImageId).toBe("IM1");
  handleCropMomentImage(photo("a"), { ...crop, offsetX: 100 });
  expect(entry("a").serverUploadImage).toBeUndefined();
});
