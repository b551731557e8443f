import { currentSession } from "@/features/selling/saving/draftSession";
import { loadingOff, loadingOn } from "@/state/person/session";

/** The window is veiled while it goes up. Whether the server has it. */
async function editThumbnailImage(uri: string): Promise<boolean> {
  const photos = currentSession()?.photos;
  if (!photos) return false;
  loadingOn();
  return photos.replaceThumbnail(uri).finally(loadingOff);
}

/** With `thumbnailUri`, that goes first and is waited for: if it fails, nothing is added. Whether the picks were taken. */
async function uploadBehindPage(uris: string[], thumbnailUri?: string): Promise<boolean> {
  const photos = currentSession()?.photos;
  if (!photos || uris.length === 0) return false;
  if (thumbnailUri && !(await editThumbnailImage(thumbnailUri))) return false;
  void photos.add(uris);
  return true;
}

/** For the system's picker: the window stays veiled until all have arrived. The first of a first pick is the thumbnail. */
async function cropAndUploadImages(uris: string[], isAdding: boolean) {
  const photos = currentSession()?.photos;
  if (!photos || !(await uploadBehindPage(uris, isAdding ? undefined : uris[0]))) return;
  loadingOn();
  await photos.flush().finally(loadingOff);
}

const uploads = { cropAndUploadImages, uploadBehindPage, editThumbnailImage };

/** Hands picked photographs to the open draft. Its operations never change, and never reject. */
export function useUploadImage() {
  return uploads;
}
