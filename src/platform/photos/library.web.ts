import { requestOutsideService } from "@/platform/operatorLink";
import type { Album, Photo, PhotoPage, PhotoRequest } from "./types";

/** The browser's replacement for a photo library: the local operator's sample albums and the user's own files. */
export interface LibraryEntry extends Photo {
  /** The album's title, which is also its id. */
  album: string;
}

const CAMERA_ALBUM = "카메라";

/** Newest first, like the operator's photos. */
const ownPhotos: LibraryEntry[] = [];
let importCount = 0;

async function fetchEntries(): Promise<LibraryEntry[]> {
  const prepared: LibraryEntry[] = await (await requestOutsideService("photos")).json();
  return [...ownPhotos, ...prepared];
}

export function addCameraPhoto({ uri, width, height }: Photo): void {
  ownPhotos.unshift({ uri, width, height, album: CAMERA_ALBUM });
}

/** Adds the chosen files as a new album. */
export function addAlbum(photos: Photo[]): Album | undefined {
  if (photos.length === 0) return undefined;
  importCount += 1;
  const album = `가져온 사진 ${importCount}`;
  ownPhotos.unshift(...photos.map((photo) => ({ ...photo, album })));
  return { id: album, title: album, count: photos.length };
}

export async function readAlbums(): Promise<Album[]> {
  const titles = (await fetchEntries()).map(({ album }) => album);
  return [...new Set(titles)].map((title) => ({
    id: title,
    title,
    count: titles.filter((other) => other === title).length,
  }));
}

export async function readPhotoPage({ first, album, after }: PhotoRequest): Promise<PhotoPage> {
  const all = (await fetchEntries()).filter((entry) => album === undefined || entry.album === album);
  const start = all.findIndex(({ uri }) => uri === after) + 1;
  const photos = all.slice(start, start + first).map(({ uri, width, height }) => ({ uri, width, height }));
  return { photos, endCursor: photos.at(-1)?.uri, hasNextPage: start + first < all.length, totalCount: all.length };
}
