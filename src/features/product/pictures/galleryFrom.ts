import type { ImageDto } from "@/api/protocol/records/image";
import { thumbnailImageUrlToImageDto, toExtraThumbnail } from "@/ui/format/image";

const slide = { w: 620, h: 620, q: 75, f: "webp" };
const fullScreen = { w: 1200, h: 1200, q: 100, f: "webp" };

export function slideUrl(image: ImageDto): string {
  return toExtraThumbnail(thumbnailImageUrlToImageDto(image), slide);
}

export function fullScreenUrl(image: ImageDto): string {
  return toExtraThumbnail(thumbnailImageUrlToImageDto(image), fullScreen);
}

/**
 * Omits pictures without a full-size URL, so the tapped picture can have a different index in the gallery. If the
 * tapped picture itself is omitted, the gallery opens at the next one.
 */
export function galleryFrom(images: readonly ImageDto[], tapped: number) {
  const isShown = (image: ImageDto) => Boolean(image.origin?.source);
  const shown = images.filter(isShown);
  const before = images.slice(0, tapped).filter(isShown).length;
  return {
    uris: shown.map(fullScreenUrl),
    initialPage: Math.min(before, Math.max(0, shown.length - 1)),
  };
}
