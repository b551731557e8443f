import { useEffect, useId } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { useCheckPermission } from "@/features/photos/access/useCheckPermission";
import { readPhotos } from "@/platform/photos";
import type { Photo, PhotoPage } from "@/platform/photos/types";
import { usePagedList } from "@/state/serverLists/usePagedList";

const PAGE_SIZE = 35;

/** The library is on the phone: it needs no network, and what was read is not kept beyond the screen that shows it. */
export const libraryReading = {
  networkMode: "always",
  retry: false,
  gcTime: 0,
  staleTime: Number.POSITIVE_INFINITY,
} as const;

/** Asks for the library and reads one album of it page by page; every photo without `albumId`. */
export function usePhotoLibrary(albumId?: string, { commonFormatsOnly = false } = {}) {
  const isGranted = useCheckPermission();
  const { items, error, isLoading, loadMore } = usePagedList<PhotoPage, Photo, string>({
    ...libraryReading,
    queryKey: ["photoLibrary", useId(), albumId],
    enabled: isGranted,
    fetchPage: (after) => readPhotos({ first: PAGE_SIZE, album: albumId, after, commonFormatsOnly }),
    nextCursor: ({ hasNextPage, endCursor }) => (hasNextPage ? endCursor : undefined),
    itemsOf: ({ photos }) => photos,
    idOf: ({ uri }) => uri,
  });

  useEffect(() => {
    if (error) trackErrorBase({ error });
  }, [error]);

  return { isGranted, photos: items, isLoading: isGranted && isLoading, loadMore };
}
