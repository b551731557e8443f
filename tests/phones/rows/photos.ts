import { expect } from "@playwright/test";
import type { Rows } from "../table";

const uris = ["file:///pictures/front.jpg", "file:///pictures/back.jpg"];

export const rows: Rows = {
  routes: {
    ScreenImagePicker: { shows: "사진 찍기", use: ({ phone }) => phone.scroll("사진 1") },
    ScreenProfileImagePicker: {
      shows: "사진 찍기",
      async use({ phone, shop, me }) {
        const { cameraVar } = phone.module<typeof import("@/state/person/myPage")>("@/state/person/myPage");
        const createImageSignedUrlInput = {
          imageType: "USER_PROFILE",
          mediaTargetId: me,
          mediaTargetType: "USER",
        } as const;
        cameraVar({ ...cameraVar(), createImageSignedUrlInput });
        await phone.tap("사진 2");
        const { imageId } = await phone.until(() => cameraVar().temporaryProfileImage ?? undefined, "the new picture");
        expect(shop.uploads.need(imageId)).toMatchObject({ targetId: me, image: { folder: "USER" } });
        await phone.gone("사진 찍기");
      },
    },
    ScreenImageGallery: { given: { uris }, shows: "사진" },
    ScreenImageGalleryModal: { given: { uris }, shows: "사진", use: ({ phone }) => phone.pinch(/front/, 2) },
  },
};
