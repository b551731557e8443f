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
const HEAVIEST = 9 * MEBIBYTE;
const LIGHTENED = 5 * MEBIBYTE;

/** The pauses before each further attempt, in milliseconds: each twice the one before, and a little by chance. */
const getDefaultRetryOperation = () => [100, 200, 400].map((ms) => ms * (1 + Math.random()));

/** A photo that the library is still fetching, or the camera still writing, can be measured a moment later. */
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

/** A new file that fits the box, never enlarged; without a box, of the picture's own size. */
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

const atFullSize = (uri: string, format: ImageFormat, quality: number) =>
  resizeImage(uri, undefined, undefined, format, quality);
const asThumbnail = (uri: string) => resizeImage(uri, THUMBNAIL_SIDE, THUMBNAIL_SIDE, "PNG");

function uploadFile({ uri }: PhotoFile, format: ImageFormat, name: string): UploadFile {
  const { extension, type } = FILE_KINDS[format];
  return { uri, name: `${name}.${extension}`, type };
}

function processed(originalUri: string, format: ImageFormat, result: PhotoFile): ProcessedFile {
  const name = `${String(Math.random()).replace(".", "")}-${Date.now()}`;
  return { processedUri: result.uri, originalUri, format, file: uploadFile(result, format, name) };
}

async function asItemPhoto(uri: string): Promise<PhotoFile> {
  const full = await atFullSize(uri, "JPEG", 100);
  if (full.size <= HEAVIEST) return full;
  // The bytes grow with the pixels, and those with the square of a side.
  const factor = Math.sqrt(LIGHTENED / full.size);
  return resizeImage(uri, Math.floor(full.width * factor), Math.floor(full.height * factor), "JPEG");
}

/** An item's thumbnail ("PNG") or one of its other photographs ("JPEG"). */
export async function getSellingItemImageFile(originalUri: string, format: ImageFormat): Promise<ProcessedFile> {
  return processed(originalUri, format, await (format === "PNG" ? asThumbnail : asItemPhoto)(originalUri));
}

/** A photograph for a chat. */
export async function getFileObjV2(originalUri: string, format: ImageFormat): Promise<ProcessedFile> {
  const result = await (format === "PNG" ? asThumbnail(originalUri) : atFullSize(originalUri, format, 80));
  return processed(originalUri, format, result);
}

/** A photograph for a post or a review. */
export async function getFileObjSns(originalUri: string, format: ImageFormat): Promise<ProcessedFile> {
  return processed(originalUri, format, await atFullSize(originalUri, format, format === "PNG" ? 1 : 80));
}

/** The file for a signed form. */
export async function getFileObj(uri: string, imageType: ImageTypeEnum): Promise<UploadFile> {
  const format = imageType === ImageTypeEnum.ItemExtra ? "JPEG" : "PNG";
  return uploadFile(await atFullSize(uri, format, 80), format, String(Date.now()));
}
