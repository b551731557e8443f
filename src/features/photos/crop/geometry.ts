import type { Size } from "@/platform/photos/geometry";
import type { Placement, SquareCrop } from "@/platform/photos/types";

export interface Frame {
  /** In pixels. */
  photo: Size;
  /** The square's side in points. */
  side: number;
  maxScale: number;
}

function clamp(value: number, min: number, max: number): number {
  "worklet";
  return Math.min(Math.max(value, min), max);
}

/** The width, at scale 1, of the part that zooming moves out of the square on each side. */
function hiddenBand(side: number, scale: number): number {
  "worklet";
  return (side * (scale - 1)) / (2 * scale);
}

/** The photo's size in points at scale 1, where its shorter side fits the square. */
export function fittedSize({ photo, side }: Frame): Size {
  "worklet";
  const shorter = Math.min(photo.width, photo.height);
  return { width: (photo.width * side) / shorter, height: (photo.height * side) / shorter };
}

export function centred(frame: Frame): Placement {
  const { width, height } = fittedSize(frame);
  return { x: (frame.side - width) / 2, y: (frame.side - height) / 2, scale: 1 };
}

/** Returns the nearest placement in which the photo covers the whole square. */
export function keepSquareCovered(frame: Frame, { x, y, scale: requestedScale }: Placement): Placement {
  "worklet";
  const scale = clamp(requestedScale, 1, frame.maxScale);
  const band = hiddenBand(frame.side, scale);
  const { width, height } = fittedSize(frame);
  return { x: clamp(x, frame.side - width - band, band), y: clamp(y, frame.side - height - band, band), scale };
}

export function cropOf(frame: Frame, translation: Placement): SquareCrop {
  const { x, y, scale } = translation;
  const shorter = Math.min(frame.photo.width, frame.photo.height);
  const band = hiddenBand(frame.side, scale);
  const toPixels = (points: number) => (points * shorter) / frame.side;
  const { width: imageWidth, height: imageHeight } = fittedSize(frame);
  return {
    width: shorter / scale,
    height: shorter / scale,
    offsetX: toPixels(band - x),
    offsetY: toPixels(band - y),
    imageWidth,
    imageHeight,
    translation,
  };
}
