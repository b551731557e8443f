import { ImageTypeEnum } from "@/api/graphql/enums";
import { measurePhoto, resizePhoto } from "@/platform/photos";
import type { Size } from "@/platform/photos/geometry";
import type { ImageEncoding, PhotoFile, UploadFile } from "@/platform/photos/types";
import { pause } from "@/ui/timing/pause";

type ImageFormat = ImageEncoding["format"];

export interface ProcessedFile {
  processedUri: string;
  originalUri: string;
  format: ImageFormat;
  file: UploadFile;
}

const FILE_KINDS = {
  JPEG: { extension: "jpg", type: "image/jpeg" },
  PNG: { extension: "png", type: "image/png" },
} as const;

const THUMBNAIL_SIDE = 600;
const MEBIBYTE = 1024 * 1024;
const MAX_PHOTO_BYTES = 9 * MEBIBYTE;
const REDUCED_PHOTO_BYTES = 5 * MEBIBYTE;

/** The delay before each retry in ms. The delays double, and each includes a random part. */
const getDefaultRetryOperation = () => [100, 200, 400].map((ms) => ms * (1 + Math.random()));

/** Retries, because a photo cannot be measured while the library downloads it or the camera writes it. */
export async function getImageSize(uri?: string): Promise<Size> {
  if (!uri) return { width: 0, height: 0 };
  for (const pauseMs of getDefaultRetryOperation()) {
    try {
      return await measurePhoto(uri);
    } catch {
      await pause(pauseMs);
    }
  }
  return measurePhoto(uri);
}

/** Creates a copy that fits into the given size, without enlarging it. Without a size, keeps that of the image. */
export async function resizeImage(
  uri: string,
  width?: number,
  height?: number,
  format: ImageFormat = "PNG",
  quality = 100,
): Promise<PhotoFile> {
  const box = width && height ? { width, height } : await getImageSize(uri);
  return resizePhoto(uri, box, { format, quality });
}

const convertAtFullSize = (uri: string, format: ImageFormat, quality: number) =>
  resizeImage(uri, undefined, undefined, format, quality);
const convertToThumbnail = (uri: string) => resizeImage(uri, THUMBNAIL_SIDE, THUMBNAIL_SIDE, "PNG");

function uploadFile({ uri }: PhotoFile, format: ImageFormat, name: string): UploadFile {
  const { extension, type } = FILE_KINDS[format];
  return { uri, name: `${name}.${extension}`, type };
}

function toProcessedFile(originalUri: string, format: ImageFormat, result: PhotoFile): ProcessedFile {
  const name = `${String(Math.random()).replace(".", "")}-${Date.now()}`;
  return { processedUri: result.uri, originalUri, format, file: uploadFile(result, format, name) };
}

async function convertToItemPhoto(uri: string): Promise<PhotoFile> {
  const full = await convertAtFullSize(uri, "JPEG", 100);
  if (full.size <= MAX_PHOTO_BYTES) return full;
  // The file size grows with the square of the side length.
  const factor = Math.sqrt(REDUCED_PHOTO_BYTES / full.size);
  return resizeImage(uri, Math.floor(full.width * factor), Math.floor(full.height * factor), "JPEG");
}

/** Converts an item's thumbnail ("PNG") or one of its other photos ("JPEG"). */
export async function getSellingItemImageFile(originalUri: string, format: ImageFormat): Promise<ProcessedFile> {
  const result = await (format === "PNG" ? convertToThumbnail(originalUri) : convertToItemPhoto(originalUri));
  return toProcessedFile(originalUri, format, result);
}

/** Converts a photo for a chat. */
export async function getFileObjV2(originalUri: string, format: ImageFormat): Promise<ProcessedFile> {
  const result = await (format === "PNG"
    ? convertToThumbnail(originalUri)
    : convertAtFullSize(originalUri, format, 80));
  return toProcessedFile(originalUri, format, result);
}

/** Converts a photo for a post or a review. */
export async function getFileObjSns(originalUri: string, format: ImageFormat): Promise<ProcessedFile> {
  return toProcessedFile(originalUri, format, await convertAtFullSize(originalUri, format, format === "PNG" ? 1 : 80));
}

/** Converts an image for an upload to a signed URL. */
export async function getFileObj(uri: string, imageType: ImageTypeEnum): Promise<UploadFile> {
  const format = imageType === ImageTypeEnum.ItemExtra ? "JPEG" : "PNG";
  return uploadFile(await convertAtFullSize(uri, format, 80), format, String(Date.now()));
}
