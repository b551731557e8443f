/*
 * Checks how photo sizes and crop parts are scaled, rounded and kept within their limits.
 */
import { expect, test } from "vitest";
import { fitInside, insidePixels } from "./geometry";

// The very narrow photo shrinks by 100 / 5000 = 0.02. Its height of 0.04 would round to 0, so the
// minimum of 1 applies.
test.each([
  ["a wide photo", { width: 6000, height: 4000 }, { width: 3000, height: 3000 }, { width: 3000, height: 2000 }],
  ["a tall photo", { width: 1000, height: 4000 }, { width: 600, height: 600 }, { width: 150, height: 600 }],
  ["a small photo", { width: 400, height: 300 }, { width: 600, height: 600 }, { width: 400, height: 300 }],
  ["a very narrow photo", { width: 5000, height: 2 }, { width: 100, height: 100 }, { width: 100, height: 1 }],
])("%s fits its box without growing", (_, photo, box, fitted) => {
  expect(fitInside(photo, box)).toEqual(fitted);
});

// In the second case x rounds to 901, which leaves 1000 - 901 = 99 pixels of width, and the height
// is cut to 800.
test.each([
  ["fractions", { x: 10.4, y: 20.6, width: 99.7, height: 99.7 }, { x: 10, y: 21, width: 100, height: 100 }],
  ["a part over the edge", { x: 900.6, y: -0.2, width: 100, height: 1000.4 }, { x: 901, y: 0, width: 99, height: 800 }],
])("%s become whole pixels of the photo", (_, part, pixels) => {
  expect(insidePixels(part, { width: 1000, height: 800 })).toEqual(pixels);
});
