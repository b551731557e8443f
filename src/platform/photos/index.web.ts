import { chooseFiles } from "./chooser.web";
import { letUserCrop } from "./cropper.web";
import { editing } from "./edit";
import { addAlbum, albumList, hasPhotos, photoPage } from "./library.web";
import type { Photos } from "./types";

const { resizePhoto: resize, cropPhoto: crop } = editing(
  async (uri) => uri,
  async (uri) => (await (await fetch(uri)).blob()).size,
);

const photos: Photos = {
  // Asking again lets the user add files.
  getPhotoAccess: async () => "askable",
  async requestPhotoAccess() {
    addAlbum(await chooseFiles({ isMultiple: true }));
    return hasPhotos() ? "granted" : "askable";
  },
  getCameraAccess: async () => "granted",
  requestCameraAccess: async () => "granted",

  listAlbums: async () => albumList(),
  readPhotos: async (request) => photoPage(request),
  pickPhotos: async (limit) => (await chooseFiles({ isMultiple: limit > 1 })).slice(0, limit),
  async takePhoto({ quality, keepInLibrary }) {
    const shot = (await chooseFiles({ isMultiple: false, withCamera: true })).at(-1);
    if (!shot) return undefined;
    const photo = await resize(shot.uri, shot, { format: "JPEG", quality });
    if (keepInLibrary) addAlbum([photo]);
    return photo;
  },

  resizePhoto: resize,
  cropPhoto: crop,
  async openCropper(uri, side) {
    const part = await letUserCrop(uri);
    const square = await crop(uri, part, { format: "PNG", quality: 100 });
    return resize(square.uri, { width: side, height: side }, { format: "JPEG", quality: 100 });
  },
};

export const {
  getPhotoAccess,
  requestPhotoAccess,
  getCameraAccess,
  requestCameraAccess,
  listAlbums,
  readPhotos,
  pickPhotos,
  takePhoto,
  resizePhoto,
  cropPhoto,
  openCropper,
} = photos;
