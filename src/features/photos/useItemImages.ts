import { useCallback } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_COMPLETE_IMAGE_UPLOAD, USER_REORDER_IMAGES } from "@/api/graphql/documents/image";

/** Reorders an item's photos. `imageIds` starts with the last photo. Rejects if the server refuses. */
export function reorderItemImages(itemId: string, imageIds: string[]) {
  return graphqlClient.mutate({
    mutation: USER_REORDER_IMAGES,
    variables: { reorderImages: { imageIds, targetId: itemId, targetType: "ITEM" } },
  });
}

export function useReorderItemImages(itemId: string) {
  return useCallback((imageIds: string[]) => reorderItemImages(itemId, imageIds), [itemId]);
}

/** Tells the server that the upload of an image file is complete. Rejects if the server refuses. */
export function useCompleteImage() {
  return useCallback(
    (imageId: string) => graphqlClient.mutate({ mutation: USER_COMPLETE_IMAGE_UPLOAD, variables: { imageId } }),
    [],
  );
}
