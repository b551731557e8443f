import type { Color } from "../../world/items";
import { COLOR_NAMES } from "../../world/seed/words";

const paint = (rColor: number, gColor: number, bColor: number) => ({ rColor, gColor, bColor });

const PAINTS: Record<Color, ReturnType<typeof paint>> = {
  BLACK: paint(26, 26, 26),
  WHITE: paint(255, 255, 255),
  GRAY: paint(150, 150, 150),
  BEIGE: paint(222, 200, 168),
  BROWN: paint(120, 76, 44),
  NAVY: paint(28, 42, 84),
  BLUE: paint(52, 120, 206),
  RED: paint(200, 36, 46),
  PINK: paint(244, 168, 188),
  ORANGE: paint(240, 128, 40),
  YELLOW: paint(250, 208, 64),
  GREEN: paint(44, 120, 80),
  KHAKI: paint(120, 118, 76),
  MINT: paint(152, 220, 196),
  PURPLE: paint(122, 82, 160),
  GOLD: paint(212, 175, 90),
  SILVER: paint(192, 196, 204),
  MULTIPLE: paint(0, 0, 0),
};

export const COLORS = Object.keys(PAINTS) as Color[];

export const colorRecord = (color: Color, position: number) => ({
  type: color,
  nameForKorean: COLOR_NAMES[color],
  position,
  ...PAINTS[color],
});
