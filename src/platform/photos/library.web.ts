import type { Album, Photo, PhotoPage, PhotoRequest } from "./types";

/** Each choice of files is an album of its own. */
const albums: { title: string; photos: Photo[] }[] = [];

export function addAlbum(photos: Photo[]): void {
  if (photos.length > 0) albums.unshift({ title: `가져온 사진 ${albums.length + 1}`, photos });
}

export const hasPhotos = () => albums.length > 0;

export const albumList = (): Album[] => albums.map(({ title, photos }) => ({ title, count: photos.length }));

export function photoPage({ first, album, after = "0" }: PhotoRequest): PhotoPage {
  const photos = albums.filter(({ title }) => album === undefined || title === album).flatMap((found) => found.photos);
  const start = Number(after);
  const end = start + first;
  return { photos: photos.slice(start, end), endCursor: String(end), hasNextPage: end < photos.length };
}
