import { makeVar } from "@apollo/client/cache";
import type { Photo, SquareCrop } from "@/platform/photos/types";
import { MOMENT_IMAGE_LIMIT } from "@/state/slices/momentImages";

interface ServerImage {
  serverURI: string;
  serverImageId: string;
}

/** A photo of a review, on the phone, on the server, or on both after the upload. */
export interface MomentSelectedImage {
  localImage?: { originalImage: Photo; croppedImage?: SquareCrop };
  serverUploadImage?: ServerImage;
}

interface ReviewImages {
  isPressedMultipleImagesButton: boolean;
  /** In the order of selection. */
  selectedImages: readonly MomentSelectedImage[];
  /** The photo shown in the cropper. */
  currentFocusImage: Photo | null;
}

const initialImages: ReviewImages = {
  isPressedMultipleImagesButton: false,
  selectedImages: [],
  currentFocusImage: null,
};

export const momentImageVar = makeVar(initialImages);

const update = (change: Partial<ReviewImages>) => void momentImageVar({ ...momentImageVar(), ...change });

export const localUriOf = ({ localImage }: MomentSelectedImage) => localImage?.originalImage.uri;

/** Also shows the last photo from the phone in the cropper. */
function setSelectedImages(selectedImages: readonly MomentSelectedImage[]) {
  const last = selectedImages.findLast(({ localImage }) => localImage);
  update({ selectedImages, currentFocusImage: last?.localImage?.originalImage ?? null });
}

const getServerOnlyImages = () => momentImageVar().selectedImages.filter(({ localImage }) => !localImage);

/** On a tap, selects the photo, shows it in the cropper, or deselects it. Returns false if the limit is reached. */
export function handleUpdateMomentLocalSelectedImages(photo: Photo): boolean {
  const { isPressedMultipleImagesButton, selectedImages, currentFocusImage } = momentImageVar();
  const isFocused = currentFocusImage?.uri === photo.uri;
  const others = selectedImages.filter((image) => localUriOf(image) !== photo.uri);
  const added = { localImage: { originalImage: photo } };

  if (!isPressedMultipleImagesButton) {
    if (isFocused) return true;
    if (getServerOnlyImages().length >= MOMENT_IMAGE_LIMIT) return false;
    setSelectedImages([...getServerOnlyImages(), added]);
  } else if (others.length === selectedImages.length) {
    if (selectedImages.length >= MOMENT_IMAGE_LIMIT) return false;
    setSelectedImages([...selectedImages, added]);
  } else if (!isFocused) update({ currentFocusImage: photo });
  else if (others.length > 0) setSelectedImages(others);
  return true;
}

/** Switches multiple selection on or off. Switching it off keeps only the last of the phone's photos. */
export function handlePressMomentMultipleImagesButton() {
  const { isPressedMultipleImagesButton: wasOn, selectedImages } = momentImageVar();
  const local = selectedImages.filter(({ localImage }) => localImage);
  if (wasOn && local.length > 1) setSelectedImages(local.slice(-1));
  update({ isPressedMultipleImagesButton: !wasOn });
}

export function handleDeleteMomentSelectedImages(deleted: MomentSelectedImage) {
  const selectedImages = momentImageVar().selectedImages.filter((image) => image !== deleted);
  if (deleted.localImage) setSelectedImages(selectedImages);
  else update({ selectedImages });
}

/** Adds an already uploaded photo of the review that is being edited. */
export function handleUpdateMomentServerSelectedImages({ serverURI, serverImageId }: ServerImage) {
  if (!serverURI || !serverImageId) return;
  const selectedImages = [...momentImageVar().selectedImages, { serverUploadImage: { serverURI, serverImageId } }];
  update({ selectedImages, isPressedMultipleImagesButton: true });
}

export const handleClearMomentSelectedLocalImages = () => setSelectedImages(getServerOnlyImages());
export const handleClearMomentImageVar = () => void momentImageVar(initialImages);

function replace(entry: MomentSelectedImage, next: MomentSelectedImage) {
  update({ selectedImages: momentImageVar().selectedImages.map((image) => (image === entry ? next : image)) });
}

/** Removes the upload when the crop changes, because the uploaded image has the old crop. */
export function handleCropMomentImage(originalImage: Photo, croppedImage: SquareCrop) {
  const entry = momentImageVar().selectedImages.find((image) => localUriOf(image) === originalImage.uri);
  if (!entry || JSON.stringify(entry.localImage?.croppedImage) === JSON.stringify(croppedImage)) return;
  replace(entry, { localImage: { originalImage, croppedImage } });
}

/** Does nothing if the photo was cropped again or deselected during the upload. */
export function handleUploadedMomentImage(entry: MomentSelectedImage, serverUploadImage: ServerImage) {
  replace(entry, { ...entry, serverUploadImage });
}

/** The selected album in the review's gallery. Without an id, it contains all photos. */
const allPhotos = { title: "최신항목" };
export const momentSelectedAlbumVar = makeVar<{ id?: string; title: string }>(allPhotos);
export const handleMomentSelectedAlbum = (album: { id?: string; title: string }) => void momentSelectedAlbumVar(album);
export const handleClearMomentSelectedAlbum = () => handleMomentSelectedAlbum(allPhotos);
