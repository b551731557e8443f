import type { Rows } from "../table";

const uris = ["file:///pictures/front.jpg", "file:///pictures/back.jpg"];

export const rows: Rows = {
routes: {
    ScreenImagePicker: { shows: "사진 찍기" },
    ScreenProfileImagePicker: { shows: "사진 찍기" },
    ScreenImageGallery: { given: { uris }, shows: "사진" },
    ScreenImageGalleryModal: { given: { uris }, shows: "사진", use: ({ phone }) => phone.pinch("사진", 2) },
  },
};
