import type { ImageTypeEnum, MediaTargetTypeEnum } from "@/api/graphql/enums";
import type { ImageFolder, StoredImage } from "./images";
import { refusal } from "./refusal";
import { requireEditable } from "./selling";
import type { User } from "./users";
import type { World } from "./world";

/** A picture that the app is uploading. */
export interface Upload {
  id: string;
  ownerId: string;
  imageType: ImageTypeEnum;
  targetType: MediaTargetTypeEnum;
  targetId: string;
  /** Set when the file has arrived. */
  image?: StoredImage;
}

const FOLDERS: Partial<Record<MediaTargetTypeEnum, ImageFolder>> = { USER: "USER", REVIEW: "PC/POST" };

export function storePicture(world: World, upload: Upload, file: Blob, bytes: Uint8Array<ArrayBuffer>): StoredImage {
  const folder = FOLDERS[upload.targetType] ?? "ITEM";
  const picture = { type: "upload", contentType: file.type, bytes } as const;
  upload.image = world.gallery.add(folder, upload.id, picture, Date.now());
  return upload.image;
}

/** Assigns an uploaded picture to its user or item. */
export function attachPicture(world: World, user: User, uploadId: string): StoredImage {
  const upload = world.uploads.getOrThrow(uploadId);
  const { image, imageType, targetType, targetId } = upload;
  if (!image || upload.ownerId !== user.id) throw refusal("Could not find the upload");
  if (targetType === "USER") user.profileImage = image;
  if (targetType !== "ITEM") return image;

  const item = requireEditable(world, user, targetId);
  if (imageType === "ITEM_THUMBNAIL") item.thumbnail = image;
  else if (!item.extraImages.includes(image)) item.extraImages.push(image);
  return image;
}
