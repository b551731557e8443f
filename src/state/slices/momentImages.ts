import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Photo, SquareCrop } from "@/platform/photos/types";

export const MOMENT_IMAGE_LIMIT = 10;

/** A photo of the phone's library. */
export type LibraryPhoto = { node: { image: Photo; timestamp?: number } };

export type MomentCropRecord = SquareCrop & { originalUri: string };

/** After a failed upload only the photo's own address is known. */
export type MomentUploadRecord = { originalUri: string; imageId?: string; url?: string };

/** A photo chosen for the post. One that an existing post already has is known by its upload alone. */
export type MomentGalleryImage = Partial<LibraryPhoto> & {
  croppedImage?: MomentCropRecord;
  uploadImage?: MomentUploadRecord;
};

type MomentImages = { multiple: boolean; selectedImages: MomentGalleryImage[] };

const defaultMomentImageList: MomentImages = { multiple: false, selectedImages: [] };

const uriOf = ({ node }: MomentGalleryImage) => node?.image.uri;

/** Tells the chosen photos apart, also those that have no upload. */
export const keyOfImage = (image: MomentGalleryImage) => uriOf(image) ?? image.uploadImage?.imageId ?? "";

/** Whether a further photo would be one too many. */
export function isMomentImageListFull({ multiple, selectedImages }: MomentImages) {
  return multiple && selectedImages.length >= MOMENT_IMAGE_LIMIT;
}

/** The photos from which a post is made, in the order of choice. */
export const momentImageListSlice = createSlice({
  name: "momentImageListSlice",
  initialState: defaultMomentImageList,
  reducers: {
    /** The gallery never shows an empty frame: it begins with the album's first photo. */
    startMomentImageList(state, { payload: first }: PayloadAction<LibraryPhoto>) {
      if (state.selectedImages.length > 0) return;
      state.multiple = false;
      state.selectedImages = [first];
    },
    /** Ignores a further photo once the list is full; the gallery asks `isMomentImageListFull` and says so. */
    pickMomentImage(state, { payload: photo }: PayloadAction<LibraryPhoto | undefined>) {
      if (!photo) return;
      const { multiple, selectedImages } = state;
      const others = selectedImages.filter((image) => uriOf(image) !== uriOf(photo));
      const isChosen = others.length < selectedImages.length;
      if (!multiple || selectedImages.length === 0) state.selectedImages = [photo];
      else if (isChosen && others.length > 0) state.selectedImages = others;
      else if (!isChosen && !isMomentImageListFull(state)) selectedImages.push(photo);
    },
    setMomentImageMultiple(state) {
      if (state.multiple) state.selectedImages = state.selectedImages.slice(-1);
      state.multiple = !state.multiple;
    },
    setMomentCroppedImageList({ selectedImages }, { payload }: PayloadAction<MomentCropRecord>) {
      const image = selectedImages.find((selected) => uriOf(selected) === payload.originalUri);
      if (image) image.croppedImage = payload;
    },
    setMomentUploadImageList({ selectedImages }, { payload }: PayloadAction<MomentUploadRecord>) {
      const image = selectedImages.find((selected) => uriOf(selected) === payload.originalUri);
      if (image) image.uploadImage = payload;
    },
    deleteMomentSelectedImage(state, { payload }: PayloadAction<MomentGalleryImage>) {
      state.selectedImages = state.selectedImages.filter((image) => keyOfImage(image) !== keyOfImage(payload));
    },
    clearMomentImageList(state) {
      state.multiple = false;
    },
    clearMomentSelectedImage(state) {
      state.selectedImages = [];
    },
    restoreMomentSelectedImage(state, { payload }: PayloadAction<MomentGalleryImage[]>) {
      state.selectedImages = payload;
    },
    /** Begins to edit a post with the images it has. */
    updateUploadImageForEditMomentPost(state, { payload }: PayloadAction<MomentUploadRecord[] | undefined>) {
      if (payload) state.selectedImages = payload.map((uploadImage) => ({ uploadImage }));
    },
  },
});
export const {
  startMomentImageList,
  pickMomentImage,
  setMomentImageMultiple,
  setMomentCroppedImageList,
  setMomentUploadImageList,
  deleteMomentSelectedImage,
  clearMomentImageList,
  clearMomentSelectedImage,
  restoreMomentSelectedImage,
  updateUploadImageForEditMomentPost,
} = momentImageListSlice.actions;

type SelectedAlbum = { value: { id?: string; title: string } };

/** Without an id it is every photo of the phone. */
const allPhotos: SelectedAlbum = { value: { title: "최신항목" } };

export const momentSelectedAlbumSlice = createSlice({
  name: "momentSelectedAlbumSlice",
  initialState: allPhotos,
  reducers: {
    setMomentSelectedAlbum: (state, { payload }: PayloadAction<SelectedAlbum | undefined>) => payload ?? state,
    clearMomentSelectedAlbum: () => allPhotos,
  },
});
export const { setMomentSelectedAlbum, clearMomentSelectedAlbum } = momentSelectedAlbumSlice.actions;
