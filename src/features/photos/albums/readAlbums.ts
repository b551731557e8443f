import { listAlbums, readPhotos } from "@/platform/photos";

/** What a picker shows. Without an id it is every photo, by whichever title the picker calls that. */
export interface AlbumChoice {
  id?: string;
  title: string;
}

export interface AlbumRow extends AlbumChoice {
  count: number;
  /** The address of its first photo. */
  image?: string;
}

export interface AlbumListing {
  allTitle: string;
  /** More albums than this are listed as they come, to spare one read of the library for each. */
  coverLimit?: number;
}

async function withCover({ id, title }: AlbumChoice): Promise<AlbumRow> {
  const { photos, totalCount } = await readPhotos({ first: 1, album: id });
  return { id, title, count: totalCount, image: photos[0]?.uri };
}

/** Every photo first, then the albums that hold any, in the library's order. */
export async function readAlbums({
  allTitle,
  coverLimit = Number.POSITIVE_INFINITY,
}: AlbumListing): Promise<AlbumRow[]> {
  const albums = await listAlbums();
  if (albums.length > coverLimit) return albums;
  // iOS keeps an album of every photo itself.
  const others = albums.filter(({ title }) => title !== allTitle);
  const rows = await Promise.all([{ title: allTitle }, ...others].map(withCover));
  return rows.filter(({ image }) => image !== undefined);
}
