import { expect } from "@playwright/test";
import type { Phone } from "../Phone";
import type { Rows } from "../table";

const uris = ["file:///pictures/front.jpg", "file:///pictures/back.jpg"];

/** Requests a photo like the profile editor, taps a tile, and returns the result. */
async function pickProfilePicture(phone: Phone, mediaTargetId: string, tile: string) {
  const { cameraVar } = phone.module<typeof import("@/state/user/myPage")>("@/state/user/myPage");
  const createImageSignedUrlInput = { imageType: "USER_PROFILE", mediaTargetId, mediaTargetType: "USER" } as const;
  cameraVar({ ...cameraVar(), createImageSignedUrlInput });
  await phone.tap(tile);
  return phone.waitUntil(() => cameraVar().temporaryProfileImage ?? undefined, "the new picture");
}

export const rows: Rows = {
  routes: {
    ScreenImagePicker: {
      shows: "사진 찍기",
      async interact({ phone, me }) {
        await phone.scroll("사진 1");
        // A camera photo is used even if it cannot be saved to the photo library.
        const library = Object(phone.device.app.expo).modules.ExpoMediaLibrary;
        library.saveToLibraryAsync = () => Promise.reject(new Error("Missing permission"));
        await phone.scroll(/^사진 \d+$/, 0);
        await pickProfilePicture(phone, me, "사진 찍기");
      },
    },
    ScreenProfileImagePicker: {
      shows: "사진 찍기",
      async interact({ phone, shop, me }) {
        const { imageId } = await pickProfilePicture(phone, me, "사진 2");
        expect(shop.uploads.getOrThrow(imageId)).toMatchObject({ targetId: me, image: { folder: "USER" } });
        await phone.waitUntilGone("사진 찍기");
      },
    },
    ScreenImageGallery: { params: { uris }, shows: "사진" },
    ScreenImageGalleryModal: { params: { uris }, shows: "사진", interact: ({ phone }) => phone.pinch(/front/, 2) },
  },
};
