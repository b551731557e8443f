/*
 * Builds image records, with an address under the world's origin and a type taken from the folder
 * unless the caller names one.
 */
import { type ImageFolder, imageAddress, type StoredImage } from "../../world/images";
import type { World } from "../../world/world";

const TYPES: Record<ImageFolder, string> = {
  ITEM: "ITEM_EXTRA",
  EXTRA: "ITEM_EXTRA",
  USER: "USER_PROFILE",
  DESIGNER: "DESIGNER_ICON",
  BANNER: "BANNER_MAIN",
  "PM/CHAT": "PURCHASE_CHATTING",
  "PC/POST": "REVIEW_EXTRA",
};

/**
 * Images have one address for both sizes, and `updatedAt` repeats `createdAt`.
 */
export function imageRecord(world: World, image: StoredImage, imageType = TYPES[image.folder]) {
  const url = imageAddress(world.origin, image);
  const { id, clientId, createdAt } = image;
  return { id, clientId, imageType, url, urlW1XH1: url, createdAt, updatedAt: createdAt };
}
