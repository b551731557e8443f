import type { Rectangle } from "./types";

export interface Size {
  width: number;
  height: number;
}

export function fitInside({ width, height }: Size, box: Size): Size {
  const scale = Math.min(1, box.width / width, box.height / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}

/** Rounds to whole pixels inside the picture, because editors reject a part that exceeds it by a fraction. */
export function insidePixels(part: Rectangle, picture: Size): Rectangle {
  const x = clamp(Math.round(part.x), 0, picture.width - 1);
  const y = clamp(Math.round(part.y), 0, picture.height - 1);
  return {
    x,
    y,
    width: clamp(Math.round(part.width), 1, picture.width - x),
    height: clamp(Math.round(part.height), 1, picture.height - y),
  };
}

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);
