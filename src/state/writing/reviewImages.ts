import { makeVar } from "@apollo/client/cache";
import type { Photo, SquareCrop } from "@/platform/photos/types";
import { MOMENT_IMAGE_LIMIT } from "@/state/slices/momentImages";

interface ServerImage {
  serverURI: string;
  serverImageId: string;
}

/** A photo of a review: from the phone, on the server, or both once it has been uploaded. */
export interface MomentSelectedImage {
  localImage?: { originalImage: Photo; croppedImage?: SquareCrop };
  serverUploadImage?: ServerImage;
}

interface ReviewImages {
  isPressedMultipleImagesButton: boolean;
  /** In the order of choice. */
  selectedImages: readonly MomentSelectedImage[];
  /** The photo in the cropper. */
  currentFocusImage: Photo | null;
}

const nothingChosen: ReviewImages = {
  isPressedMultipleImagesButton: false,
  selectedImages: [],
  currentFocusImage: null,
};

export const momentImageVar = makeVar(nothingChosen);

const update = (change: Partial<ReviewImages>) => void momentImageVar({ ...momentImageVar(), ...change });

export const localUriOf = ({ localImage }: MomentSelectedImage) => localImage?.originalImage.uri;

/** These photos, with the last one from the phone in the cropper. */
function keep(selectedImages: readonly MomentSelectedImage[]) {
  const last = selectedImages.findLast(({ localImage }) => localImage);
  update({ selectedImages, currentFocusImage: last?.localImage?.originalImage ?? null });
}

const onServerOnly = () => momentImageVar().selectedImages.filter(({ localImage }) => !localImage);

/** A tap on a photo chooses it, brings it into the cropper, or gives it up. False when there is no room for it. */
export function handleUpdateMomentLocalSelectedImages(photo: Photo): boolean {
  const { isPressedMultipleImagesButton, selectedImages, currentFocusImage } = momentImageVar();
  const isFocused = currentFocusImage?.uri === photo.uri;
  const others = selectedImages.filter((image) => localUriOf(image) !== photo.uri);
  const added = { localImage: { originalImage: photo } };

  if (!isPressedMultipleImagesButton) {
    if (isFocused) return true;
    if (onServerOnly().length >= MOMENT_IMAGE_LIMIT) return false;
    keep([...onServerOnly(), added]);
  } else if (others.length === selectedImages.length) {
    if (selectedImages.length >= MOMENT_IMAGE_LIMIT) return false;
    keep([...selectedImages, added]);
  } else if (!isFocused) update({ currentFocusImage: photo });
  else if (others.length > 0) keep(others);
  return true;
}

/** Of several photos from the phone, the last alone remains when choosing several is switched off. */
export function handlePressMomentMultipleImagesButton() {
  const { isPressedMultipleImagesButton: wasOn, selectedImages } = momentImageVar();
  const local = selectedImages.filter(({ localImage }) => localImage);
  if (wasOn && local.length > 1) keep(local.slice(-1));
  update({ isPressedMultipleImagesButton: !wasOn });
}

export function handleDeleteMomentSelectedImages(deleted: MomentSelectedImage) {
  const selectedImages = momentImageVar().selectedImages.filter((image) => image !== deleted);
  if (deleted.localImage) keep(selectedImages);
  else update({ selectedImages });
}

/** Adds a photo that the review being edited has already. */
export function handleUpdateMomentServerSelectedImages({ serverURI, serverImageId }: ServerImage) {
  if (!serverURI || !serverImageId) return;
  const selectedImages = [...momentImageVar().selectedImages, { serverUploadImage: { serverURI, serverImageId } }];
  update({ selectedImages, isPressedMultipleImagesButton: true });
}

export const handleClearMomentSelectedLocalImages = () => keep(onServerOnly());
export const handleClearMomentImageVar = () => void momentImageVar(nothingChosen);

function replace(entry: MomentSelectedImage, next: MomentSelectedImage) {
  update({ selectedImages: momentImageVar().selectedImages.map((image) => (image === entry ? next : image)) });
}

/** What was uploaded under another framing is no longer this photo. */
export function handleCropMomentImage(originalImage: Photo, croppedImage: SquareCrop) {
  const entry = momentImageVar().selectedImages.find((image) => localUriOf(image) === originalImage.uri);
  if (!entry || JSON.stringify(entry.localImage?.croppedImage) === JSON.stringify(croppedImage)) return;
  replace(entry, { localImage: { originalImage, croppedImage } });
}

/** Nothing happens when the entry has been framed anew or given up meanwhile. */
export function handleUploadedMomentImage(entry: MomentSelectedImage, serverUploadImage: ServerImage) {
  replace(entry, { ...entry, serverUploadImage });
}

/** The album of the review's gallery, which lasts from one review to the next. Without an id: every photo. */
const allPhotos = { title: "최신항목" };
export const momentSelectedAlbumVar = makeVar<{ id?: string; title: string }>(allPhotos);
export const handleMomentSelectedAlbum = (album: { id?: string; title: string }) => void momentSelectedAlbumVar(album);
export const handleClearMomentSelectedAlbum = () => handleMomentSelectedAlbum(allPhotos);
