import { useInfiniteQuery } from "@tanstack/react-query";
import { useCallback, useEffect, useId } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { useCheckPermission } from "@/features/photos/access/useCheckPermission";
import { readPhotos } from "@/platform/photos";
import type { Photo, PhotoPage } from "@/platform/photos/types";

const PAGE_SIZE = 35;
const NO_PHOTOS: Photo[] = [];

/** The library is on the phone: it needs no network, and what was read is not kept beyond the screen that shows it. */
export const libraryReading = {
  networkMode: "always",
  retry: false,
  gcTime: 0,
  staleTime: Number.POSITIVE_INFINITY,
} as const;

/** A photo taken between two reads pushes the pages along, so that one photo comes twice. */
function eachPhotoOnce({ pages }: { pages: PhotoPage[] }): Photo[] {
  return [...new Map(pages.flatMap(({ photos }) => photos.map((photo) => [photo.uri, photo] as const))).values()];
}

/** Asks for the library and reads one album of it page by page; every photo without `albumId`. */
export function usePhotoLibrary(albumId?: string) {
  const isGranted = useCheckPermission();
  const visit = useId();
  const { data, error, isLoading, hasNextPage, fetchNextPage } = useInfiniteQuery({
    ...libraryReading,
    queryKey: ["photoLibrary", visit, albumId],
    enabled: isGranted,
    initialPageParam: "",
    queryFn: ({ pageParam }) => readPhotos({ first: PAGE_SIZE, album: albumId, after: pageParam || undefined }),
    getNextPageParam: (page) => (page.hasNextPage && page.endCursor) || undefined,
    select: eachPhotoOnce,
  });

  useEffect(() => {
    if (error) trackErrorBase({ error });
  }, [error]);

  const loadMore = useCallback(() => {
    if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
  }, [hasNextPage, fetchNextPage]);

  return { isGranted, photos: data ?? NO_PHOTOS, isLoading, loadMore };
}
