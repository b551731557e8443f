import { askOutside } from "@/platform/operatorLink";
import type { Album, Photo, PhotoPage, PhotoRequest } from "./types";

/** A browser has no photo library: the local operator lends it some albums, and the user's own files join them. */
export interface LibraryEntry extends Photo {
  /** The title of its album, which serves as the album's id too. */
  album: string;
}

const CAMERA_ALBUM = "카메라";

/** Newest first, as are the prepared ones. */
const own: LibraryEntry[] = [];
let importCount = 0;

async function entries(): Promise<LibraryEntry[]> {
  const prepared: LibraryEntry[] = await (await askOutside("photos")).json();
  return [...own, ...prepared];
}

export function addShot({ uri, width, height }: Photo): void {
  own.unshift({ uri, width, height, album: CAMERA_ALBUM });
}

/** Each choice of files is an album of its own. */
export function addAlbum(photos: Photo[]): Album | undefined {
  if (photos.length === 0) return undefined;
  importCount += 1;
  const album = `가져온 사진 ${importCount}`;
  own.unshift(...photos.map((photo) => ({ ...photo, album })));
  return { id: album, title: album, count: photos.length };
}

export async function albumList(): Promise<Album[]> {
  const titles = (await entries()).map(({ album }) => album);
  return [...new Set(titles)].map((title) => ({
    id: title,
    title,
    count: titles.filter((other) => other === title).length,
  }));
}

export async function photoPage({ first, album, after }: PhotoRequest): Promise<PhotoPage> {
  const all = (await entries()).filter((entry) => album === undefined || entry.album === album);
  const start = all.findIndex(({ uri }) => uri === after) + 1;
  const photos = all.slice(start, start + first).map(({ uri, width, height }) => ({ uri, width, height }));
  return { photos, endCursor: photos.at(-1)?.uri, hasNextPage: start + first < all.length, totalCount: all.length };
}
