/*
 * Models an image as one original plus two lists of resized renditions, all sharing the same
 * source record of size, location and crop flag.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint64 } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const ImageSourceDto = message("ImageSourceDto", {
  width: [1, uint64],
  height: [2, uint64],
  source: [3, string],
  isCroppedToSquare: [4, bool],
});
export type ImageSourceDto = RecordOf<typeof ImageSourceDto>;

/**
 * origin holds a single source, while either resized list may be empty. ImageSourceDto has to stay
 * above this call, which reads it at load time.
 */
export const ImageDto = message("ImageDto", {
  id: [1, string],
  origin: [2, ImageSourceDto],
  resized: [3, repeated(ImageSourceDto)],
  resizedSquare: [4, repeated(ImageSourceDto)],
  createdAt: [5, uint64],
});
export type ImageDto = RecordOf<typeof ImageDto>;

/**
 * No field of ImageDto refers to these usage values, so a decoded image does not say what it is
 * used for.
 */
export const ImageDto_UsageType = enumeration({
  USER_PROFILE: 0,
  ITEM_THUMBNAIL: 1,
  EXTRA: 2,
  CHATTING: 3,
  BANNER: 4,
  ADMIN_BLOCK: 5,
  POST_THUMBNAIL: 6,
  PRODUCT_GROUP_THUMBNAIL: 7,
  PRODUCT_THUMBNAIL: 8,
  DESIGNER_ICON: 9,
  DESIGNER_BANNER: 10,
  DESIGNER_LONG_BANNER: 11,
});
export type ImageDto_UsageType = ValueOf<typeof ImageDto_UsageType>;
export const [imageDto_UsageTypeFromJSON, imageDto_UsageTypeToJSON] = converters(ImageDto_UsageType);
