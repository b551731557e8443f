import type { ImageDto } from "@/api/protocol/records/image";
import { thumbnailImageUrlToImageDto, toExtraThumbnail } from "@/ui/format/image";

const slide = { w: 620, h: 620, q: 75, f: "webp" };
const fullScreen = { w: 1200, h: 1200, q: 100, f: "webp" };

export function slideAddress(image: ImageDto): string {
  return toExtraThumbnail(thumbnailImageUrlToImageDto(image), slide);
}

export function fullScreenAddress(image: ImageDto): string {
  return toExtraThumbnail(thumbnailImageUrlToImageDto(image), fullScreen);
}

/**
 * The gallery leaves out pictures whose full size has no address; the one that was tapped has another place there than
 * in the swiper. Tapping one that is left out opens the next.
 */
export function galleryFrom(images: readonly ImageDto[], tapped: number) {
  const isShown = (image: ImageDto) => Boolean(image.origin?.source);
  const shown = images.filter(isShown);
  const before = images.slice(0, tapped).filter(isShown).length;
  return {
    uris: shown.map(fullScreenAddress),
    initialPage: Math.min(before, Math.max(0, shown.length - 1)),
  };
}
