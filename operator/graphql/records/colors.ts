/*
 * Supplies the names and red, green and blue parts of item colours. `RGB_VALUES` is the source for
 * both the `COLORS` list and the parts that `colorRecord` spreads into its result.
 */
import type { Color } from "../../world/items";
import { COLOR_NAMES } from "../../world/seed/words";

const rgb = (rColor: number, gColor: number, bColor: number) => ({ rColor, gColor, bColor });

/**
 * Typed by `Color`, so a new colour without an entry fails to compile.
 */
const RGB_VALUES: Record<Color, ReturnType<typeof rgb>> = {
  BLACK: rgb(26, 26, 26),
  WHITE: rgb(255, 255, 255),
  GRAY: rgb(150, 150, 150),
  BEIGE: rgb(222, 200, 168),
  BROWN: rgb(120, 76, 44),
  NAVY: rgb(28, 42, 84),
  BLUE: rgb(52, 120, 206),
  RED: rgb(200, 36, 46),
  PINK: rgb(244, 168, 188),
  ORANGE: rgb(240, 128, 40),
  YELLOW: rgb(250, 208, 64),
  GREEN: rgb(44, 120, 80),
  KHAKI: rgb(120, 118, 76),
  MINT: rgb(152, 220, 196),
  PURPLE: rgb(122, 82, 160),
  GOLD: rgb(212, 175, 90),
  SILVER: rgb(192, 196, 204),
  MULTIPLE: rgb(0, 0, 0),
};

/**
 * `Object.keys` returns plain strings, hence the cast. The list follows the order of the table.
 */
export const COLORS = Object.keys(RGB_VALUES) as Color[];

/**
 * Fits `map` directly, so `position` is the index, starting at 0.
 */
export const colorRecord = (color: Color, position: number) => ({
  type: color,
  nameForKorean: COLOR_NAMES[color],
  position,
  ...RGB_VALUES[color],
});
