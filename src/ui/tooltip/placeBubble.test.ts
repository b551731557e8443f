import { expect, test } from "vitest";
import { EDGE, placeBubble } from "./placeBubble";

const icon = { y: 0, width: 14, height: 14 };

test.each([
  ["in the middle", { x: 180, ...icon }, "center"],
  ["at the left edge", { x: 16, ...icon }, "center"],
  ["at the right edge", { x: 330, ...icon }, "start"],
] as const)("the tooltip of an icon %s stays inside the window and points at the icon", (_, anchor, alignment) => {
  const { left, pointer } = placeBubble(anchor, 240, 360, alignment);
  expect(left).toBeGreaterThanOrEqual(0);
  expect(EDGE + left + 240).toBeLessThanOrEqual(360 - EDGE);
  const distance = Math.abs(EDGE + left + pointer + 6 - (anchor.x + 7));
  expect(distance).toBeLessThanOrEqual(6);
});
