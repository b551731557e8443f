import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Photo, SquareCrop } from "@/platform/photos/types";

export const MOMENT_IMAGE_LIMIT = 10;

/** A photo in the phone's library. */
export type LibraryPhoto = { node: { image: Photo; timestamp?: number } };

export type MomentCropRecord = SquareCrop & { originalUri: string };

/** Has only `originalUri` after a failed upload. */
export type MomentUploadRecord = { originalUri: string; imageId?: string; url?: string };

/** A photo selected for the post. A photo of an existing post has only `uploadImage`. */
export type MomentGalleryImage = Partial<LibraryPhoto> & {
  croppedImage?: MomentCropRecord;
  uploadImage?: MomentUploadRecord;
};

type MomentImages = { multiple: boolean; selectedImages: MomentGalleryImage[] };

const defaultMomentImageList: MomentImages = { multiple: false, selectedImages: [] };

const uriOf = ({ node }: MomentGalleryImage) => node?.image.uri;

export const keyOfImage = (image: MomentGalleryImage) => uriOf(image) ?? image.uploadImage?.imageId ?? "";

export function isMomentImageListFull({ multiple, selectedImages }: MomentImages) {
  return multiple && selectedImages.length >= MOMENT_IMAGE_LIMIT;
}

/** The photos selected for a post, in the order of selection. */
export const momentImageListSlice = createSlice({
  name: "momentImageListSlice",
  initialState: defaultMomentImageList,
  reducers: {
    /** Selects the album's first photo if none is selected, because the gallery always shows a photo. */
    startMomentImageList(state, { payload: first }: PayloadAction<LibraryPhoto>) {
      if (state.selectedImages.length > 0) return;
      state.multiple = false;
      state.selectedImages = [first];
    },
    /** Ignores a new photo when the list is full. The gallery checks `isMomentImageListFull` to show a message. */
    pickMomentImage(state, { payload: photo }: PayloadAction<LibraryPhoto | undefined>) {
      if (!photo) return;
      const { multiple, selectedImages } = state;
      const others = selectedImages.filter((image) => uriOf(image) !== uriOf(photo));
      const isSelected = others.length < selectedImages.length;
      if (!multiple || selectedImages.length === 0) state.selectedImages = [photo];
      else if (isSelected && others.length > 0) state.selectedImages = others;
      else if (!isSelected && !isMomentImageListFull(state)) selectedImages.push(photo);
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
    /** Selects the images of the post that is being edited. */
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

/** Without an id, the album contains all photos. */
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
