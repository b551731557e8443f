import { currentSession } from "@/features/selling/saving/draftSession";
import { loadingOff, loadingOn } from "@/state/user/session";

/** Shows the loading overlay during the upload. Resolves to true on success. */
async function editThumbnailImage(uri: string): Promise<boolean> {
  const photos = currentSession()?.photos;
  if (!photos) return false;
  loadingOn();
  return photos.replaceThumbnail(uri).finally(loadingOff);
}

/**
 * Starts the upload of the photos in the background. Uploads `thumbnailUri` first, if given, and adds no photos if that
 * fails. Resolves to true if the photos were added.
 */
async function uploadInBackground(uris: string[], thumbnailUri?: string): Promise<boolean> {
  const photos = currentSession()?.photos;
  if (!photos || uris.length === 0) return false;
  if (thumbnailUri && !(await editThumbnailImage(thumbnailUri))) return false;
  void photos.add(uris);
  return true;
}

/**
 * For the system's photo picker. Shows the loading overlay until all photos are uploaded. If the draft has no photos
 * yet, the first one also becomes the thumbnail.
 */
async function cropAndUploadImages(uris: string[], isAdding: boolean) {
  const photos = currentSession()?.photos;
  if (!photos || !(await uploadInBackground(uris, isAdding ? undefined : uris[0]))) return;
  loadingOn();
  await photos.flush().finally(loadingOff);
}

const uploads = { cropAndUploadImages, uploadInBackground, editThumbnailImage };

/** Adds photos to the open draft. The returned functions never change and never reject. */
export function useUploadImage() {
  return uploads;
}
