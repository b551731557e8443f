import type { Rows } from "../table";

const uris = ["file:///pictures/front.jpg", "file:///pictures/back.jpg"];

export const rows: Rows = {
  routes: {
    ScreenImagePicker: {
      shows: "사진 찍기",
      async use({ phone }) {
        await phone.tap("사진 1");
        await phone.pinch("자를 영역", 2);
        await phone.drag("자를 영역", { x: 40, y: -30 });
      },
    },
    ScreenProfileImagePicker: { shows: "사진 찍기" },
    ScreenImageGallery: { given: { uris }, shows: "사진" },
    ScreenImageGalleryModal: { given: { uris }, shows: "사진", use: ({ phone }) => phone.pinch(/front/, 2) },
  },
};
