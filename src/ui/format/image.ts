import type { ImageDto } from "@/api/protocol/records/image";
import type { ItemDto } from "@/api/protocol/records/item";
import { appConfig } from "@/config/appConfig";

interface ThumbnailConfig {
  w: number;
  h: number;
  q: number;
  f: string;
}

const defaultThumbnailConfig: ThumbnailConfig = { w: 350, h: 350, q: 75, f: "jpg" };

/** The file names of photos of external items start with this. The resizing server does not have these photos. */
const EXTERNAL_PREFIX = "US";

type StoredAddress = string | null | undefined;

function fileNameOf(address: StoredAddress): string {
  return address?.split("/").at(-1) ?? "";
}

function resized(base: string, fileName: string, options?: Partial<ThumbnailConfig>): string {
  if (!fileName) return "";
  const { w, h, q, f } = { ...defaultThumbnailConfig, ...options };
  return `${base}/${fileName}?w=${w}&h=${h}&q=${q}&f=${f}`;
}

/** The address of an item's photo in the given size. */
export function toThumbnail(address: StoredAddress, options?: Partial<ThumbnailConfig>): string {
  const fileName = fileNameOf(address);
  if (address && fileName.startsWith(EXTERNAL_PREFIX)) return address;
  return resized(appConfig.ON_DEMAND_RESIZE_URL_BASE, fileName, options);
}

export function toExtraThumbnail(address: StoredAddress, options?: Partial<ThumbnailConfig>): string {
  const fileName = fileNameOf(address);
  if (fileName.startsWith(EXTERNAL_PREFIX)) {
    return `${appConfig.ON_DEMAND_RESIZE_EXTERNAL_ITEM_EXTRA_URL_BASE}/${fileName}`;
  }
  return resized(appConfig.ON_DEMAND_RESIZE_URL_BASE, fileName, options);
}

export function toThumbnailForChat(address: StoredAddress, options?: Partial<ThumbnailConfig>): string {
  return resized(appConfig.ON_DEMAND_RESIZE_URL_CHAT, fileNameOf(address), options);
}

/** @notUsedYet */
export function toThumbnailForMoment(address: StoredAddress, options?: Partial<ThumbnailConfig>): string {
  return resized(appConfig.ON_DEMAND_RESIZE_URL_MOMENT, fileNameOf(address), options);
}

/** @notUsedYet */
export function toThumbnailForDesigner(address: StoredAddress, options?: Partial<ThumbnailConfig>): string {
  return resized(appConfig.ON_DEMAND_RESIZE_URL_DESIGNER, fileNameOf(address), options);
}

type Picture = Pick<ImageDto, "origin" | "resized">;

export function thumbnailImageUrlToImageDto(image?: Picture | null): string {
  return image?.resized?.[0]?.source || image?.origin?.source || "";
}

export function thumbnailImageUrl(item?: Pick<ItemDto, "image"> | null): string {
  return thumbnailImageUrlToImageDto(item?.image);
}

export const thumbnailWithFirstExtraImage = thumbnailImageUrl;

export function thumbnailDesignerName(item?: Pick<ItemDto, "designer"> | null): string {
  return item?.designer?.name ?? "";
}

export function thumbnailItemName(item?: Pick<ItemDto, "name" | "subName"> | null): string {
  if (!item?.name) return "";
  return item.subName ? `${item.name} ${item.subName}` : item.name;
}
