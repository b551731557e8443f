import type { Rows } from "../table";

const uris = ["file:///pictures/front.jpg", "file:///pictures/back.jpg"];

export const rows: Rows = {
  routes: {
    ScreenImagePicker: { shows: "사진 찍기", use: ({ phone }) => phone.scroll("사진 1") },
    ScreenProfileImagePicker: { shows: "사진 찍기" },
    ScreenImageGallery: { given: { uris }, shows: "사진" },
    ScreenImageGalleryModal: { given: { uris }, shows: "사진", use: ({ phone }) => phone.pinch(/front/, 2) },
  },
};
