import { useCallback } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_COMPLETE_IMAGE_UPLOAD, USER_REORDER_IMAGES } from "@/api/graphql/documents/image";

/** Puts an item's photographs into a new order: the ids come with the last one first. Rejects when the server refuses. */
export function reorderItemImages(itemId: string, imageIds: string[]) {
  return graphqlClient.mutate({
    mutation: USER_REORDER_IMAGES,
    variables: { reorderImages: { imageIds, targetId: itemId, targetType: "ITEM" } },
  });
}

export function useReorderItemImages(itemId: string) {
  return useCallback((imageIds: string[]) => reorderItemImages(itemId, imageIds), [itemId]);
}

/** Tells the server that a photograph's file has arrived at its address. Rejects when the server refuses. */
export function useCompleteImage() {
  return useCallback(
    (imageId: string) => graphqlClient.mutate({ mutation: USER_COMPLETE_IMAGE_UPLOAD, variables: { imageId } }),
    [],
  );
}
