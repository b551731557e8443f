import { expect, test } from "vitest";
import { centred, cropOf, keepSquareCovered } from "@/features/photos/crop/geometry";
import type { Placement } from "@/platform/photos/types";

type Pixels = [width: number, height: number];
type Square = [offsetX: number, offsetY: number, side: number];

const frameOf = ([width, height]: Pixels, side = 390) => ({ photo: { width, height }, side, maxScale: 2 });
const near = (values: number[]) => values.map((value) => expect.closeTo(value, 6));

test.each<[Pixels, number, Square]>([
  [[3000, 4000], 390, [0, 500, 3000]],
  [[4000, 3000], 390, [500, 0, 3000]],
  [[1000, 1000], 390, [0, 0, 1000]],
  [[3024, 4032], 430, [0, 504, 3024]],
  [[400, 300], 430, [50, 0, 300]],
])("a photo of %j in a frame of %i starts with its middle square", (pixels, side, square) => {
  const frame = frameOf(pixels, side);
  const { offsetX, offsetY, width, height } = cropOf(frame, centred(frame));
  expect([offsetX, offsetY, width]).toEqual(near(square));
  expect(height).toBe(width);
});

test.each<[string, Pixels, Placement, Placement, Square]>([
  ["enlarged in place", [400, 300], { x: -65, y: 0, scale: 2 }, { x: -65, y: 0, scale: 2 }, [125, 75, 150]],
  ["to the upper left", [3000, 4000], { x: 98, y: 98, scale: 2 }, { x: 97.5, y: 97.5, scale: 2 }, [0, 0, 1500]],
  [
    "to the lower right",
    [3000, 4000],
    { x: -99, y: -228, scale: 2 },
    { x: -97.5, y: -227.5, scale: 2 },
    [1500, 2500, 1500],
  ],
  [
    "too far and too large",
    [3000, 4000],
    { x: 500, y: -900, scale: 3 },
    { x: 97.5, y: -227.5, scale: 2 },
    [0, 2500, 1500],
  ],
  ["too small", [400, 300], { x: -200, y: 40, scale: 0.5 }, { x: -130, y: 0, scale: 1 }, [100, 0, 300]],
  ["square, and pulled aside", [1000, 1000], { x: 30, y: -30, scale: 1 }, { x: 0, y: 0, scale: 1 }, [0, 0, 1000]],
])("a photo that is let go %s covers the frame", (_, pixels, released, rest, square) => {
  const frame = frameOf(pixels);
  const { offsetX, offsetY, width, translation } = cropOf(frame, keepSquareCovered(frame, released));
  expect(translation).toEqual(rest);
  expect([offsetX, offsetY, width]).toEqual(near(square));
});
