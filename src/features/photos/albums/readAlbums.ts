import { listAlbums, readPhotos } from "@/platform/photos";

/** The album that a picker shows. Without an id, it means all photos. */
export interface AlbumChoice {
  id?: string;
  title: string;
}

export interface AlbumRow extends AlbumChoice {
  count: number;
  /** The URI of its first photo. */
  image?: string;
}

export interface AlbumListing {
  allTitle: string;
  /** If there are more albums, they are listed without covers, because each cover needs a read of the library. */
  coverLimit?: number;
}

async function withCover({ id, title }: AlbumChoice): Promise<AlbumRow> {
  const { photos, totalCount } = await readPhotos({ first: 1, album: id });
  return { id, title, count: totalCount, image: photos[0]?.uri };
}

/** Returns all photos as the first album, then the albums that contain photos, in the library's order. */
export async function readAlbums({
  allTitle,
  coverLimit = Number.POSITIVE_INFINITY,
}: AlbumListing): Promise<AlbumRow[]> {
  const albums = await listAlbums();
  if (albums.length > coverLimit) return albums;
  // iOS has its own album with all photos.
  const others = albums.filter(({ title }) => title !== allTitle);
  const rows = await Promise.all([{ title: allTitle }, ...others].map(withCover));
  return rows.filter(({ image }) => image !== undefined);
}
