/*
 * Provides the photo functions in the browser. Photos come from the file dialog or from the
 * library of sample and imported albums, and the shared editor changes them. Between the steps a
 * photo is passed on as an address, whose content is fetched when its size or bytes are needed.
 */
import { chooseFiles } from "./chooser.web";
import { openCropDialog } from "./cropper.web";
import { createPhotoEditor } from "./edit";
import { addAlbum, addCameraPhoto, readAlbums, readPhotoPage } from "./library.web";
import type { Photos } from "./types";

const readBlob = async (uri: string) => (await fetch(uri)).blob();

const editor = createPhotoEditor(async (uri) => (await readBlob(uri)).size);

const photos: Photos = {
  // The browser asks for no permission here, because the user hands over files through the dialog.
  getPhotoAccess: async () => "granted",
  requestPhotoAccess: async () => "granted",
  getCameraAccess: async () => "granted",
  requestCameraAccess: async () => "granted",

  listAlbums: readAlbums,
  readPhotos: readPhotoPage,
  importAlbum: async () => addAlbum(await chooseFiles({ isMultiple: true })),
  // The dialog knows only one file or many, so the list is cut afterwards: with a limit of 3, five
  // chosen files give the first three.
  pickPhotos: async (limit) => (await chooseFiles({ isMultiple: limit > 1 })).slice(0, limit),
  async takePhoto({ quality, keepInLibrary }) {
    const original = (await chooseFiles({ isMultiple: false, withCamera: true })).at(-1);
    if (!original) return undefined;
    // The box is the photo's own size, so this step serves to encode it as JPEG in the requested
    // quality.
    const photo = await editor.resizePhoto(original.uri, original, { format: "JPEG", quality });
    if (keepInLibrary) addCameraPhoto(photo);
    return photo;
  },

  ...editor,
  async openCropper(uri, side) {
    const part = await openCropDialog(uri);
    // The intermediate file is a PNG, which loses nothing, so only the last step compresses the
    // picture. A cancelled dialog rejects before this.
    const square = await editor.cropPhoto(uri, part, { format: "PNG", quality: 100 });
    return editor.resizePhoto(square.uri, { width: side, height: side }, { format: "JPEG", quality: 100 });
  },

  async appendFile(form, field, { uri, name, type }) {
    // A browser form needs the content itself, not an address, so the file is read into memory
    // first.
    form.append(field, new File([await readBlob(uri)], name, { type }));
  },
  readFileBytes: async (uri) => (await readBlob(uri)).arrayBuffer(),
};

export const {
  getPhotoAccess,
  requestPhotoAccess,
  getCameraAccess,
  requestCameraAccess,
  listAlbums,
  readPhotos,
  importAlbum,
  pickPhotos,
  takePhoto,
  measurePhoto,
  resizePhoto,
  cropPhoto,
  openCropper,
  appendFile,
  readFileBytes,
} = photos;
