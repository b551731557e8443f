import { expect } from "@playwright/test";
import type { Phone } from "../Phone";
import type { Rows } from "../table";

const uris = ["file:///pictures/front.jpg", "file:///pictures/back.jpg"];

/** Asks as the profile's editor does, taps a tile, and gives what the editor gets back. */
async function pickProfilePicture(phone: Phone, mediaTargetId: string, tile: string) {
  const { cameraVar } = phone.module<typeof import("@/state/person/myPage")>("@/state/person/myPage");
  const createImageSignedUrlInput = { imageType: "USER_PROFILE", mediaTargetId, mediaTargetType: "USER" } as const;
  cameraVar({ ...cameraVar(), createImageSignedUrlInput });
  await phone.tap(tile);
  return phone.until(() => cameraVar().temporaryProfileImage ?? undefined, "the new picture");
}

export const rows: Rows = {
  routes: {
    ScreenImagePicker: {
      shows: "사진 찍기",
      async use({ phone, me }) {
        await phone.scroll("사진 1");
        // A shot counts also where the library refuses to keep it.
        const library = Object(phone.device.app.expo).modules.ExpoMediaLibrary;
        library.saveToLibraryAsync = () => Promise.reject(new Error("Missing permission"));
        await phone.scroll(/^사진 \d+$/, 0);
        await pickProfilePicture(phone, me, "사진 찍기");
      },
    },
    ScreenProfileImagePicker: {
      shows: "사진 찍기",
      async use({ phone, shop, me }) {
        const { imageId } = await pickProfilePicture(phone, me, "사진 2");
        expect(shop.uploads.need(imageId)).toMatchObject({ targetId: me, image: { folder: "USER" } });
        await phone.gone("사진 찍기");
      },
    },
    ScreenImageGallery: { given: { uris }, shows: "사진" },
    ScreenImageGalleryModal: { given: { uris }, shows: "사진", use: ({ phone }) => phone.pinch(/front/, 2) },
  },
};
