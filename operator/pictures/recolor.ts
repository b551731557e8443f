/*
 * Repaints an SVG drawing in one target colour. `recolor` goes through the text twice: first it
 * averages the lightness of the colours to change, then it gives them the target's hue and
 * saturation and a lightness that keeps part of their distance from that average. Metal tones stay
 * out of the average and are only toned down. The helpers convert between hex, RGB from 0 to 1 and
 * HSL.
 */
import type { Color } from "../world/items";

/** Hue in degrees, saturation and lightness from 0 to 1. */
type Hsl = readonly [hue: number, saturation: number, lightness: number];

interface TargetColor {
  hue: number;
  saturation: number;
  lightness: number;
  /** The share of the drawing's differences in lightness that remains. */
  contrast: number;
}

/**
 * BLACK and WHITE have the lowest contrast: their lightness is near an end of the range, where
 * `clamp` would flatten larger differences.
 */
const TARGET_COLORS: Record<Color, TargetColor> = {
  BLACK: { hue: 28, saturation: 0.06, lightness: 0.17, contrast: 0.42 },
  WHITE: { hue: 40, saturation: 0.22, lightness: 0.88, contrast: 0.34 },
  GRAY: { hue: 220, saturation: 0.05, lightness: 0.55, contrast: 0.6 },
  BEIGE: { hue: 34, saturation: 0.36, lightness: 0.72, contrast: 0.5 },
  BROWN: { hue: 24, saturation: 0.42, lightness: 0.34, contrast: 0.6 },
  NAVY: { hue: 222, saturation: 0.42, lightness: 0.24, contrast: 0.5 },
  BLUE: { hue: 212, saturation: 0.44, lightness: 0.52, contrast: 0.6 },
  RED: { hue: 354, saturation: 0.62, lightness: 0.4, contrast: 0.6 },
  PINK: { hue: 350, saturation: 0.48, lightness: 0.79, contrast: 0.5 },
  ORANGE: { hue: 20, saturation: 0.76, lightness: 0.52, contrast: 0.6 },
  YELLOW: { hue: 44, saturation: 0.7, lightness: 0.64, contrast: 0.55 },
  GREEN: { hue: 152, saturation: 0.3, lightness: 0.32, contrast: 0.6 },
  KHAKI: { hue: 66, saturation: 0.2, lightness: 0.42, contrast: 0.6 },
  MINT: { hue: 160, saturation: 0.34, lightness: 0.74, contrast: 0.5 },
  PURPLE: { hue: 272, saturation: 0.26, lightness: 0.46, contrast: 0.6 },
  GOLD: { hue: 40, saturation: 0.56, lightness: 0.62, contrast: 0.8 },
  SILVER: { hue: 215, saturation: 0.07, lightness: 0.72, contrast: 0.8 },
  MULTIPLE: { hue: 18, saturation: 0.5, lightness: 0.6, contrast: 0.7 },
};

function toHsl(red: number, green: number, blue: number): Hsl {
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const spread = max - min;
  const lightness = (max + min) / 2;
  // Greys have no hue, and `hueOf` would divide zero by zero.
  if (spread === 0) return [0, 0, lightness];
  const saturation = spread / (1 - Math.abs(2 * lightness - 1));
  return [hueOf(red, green, blue, max, spread), saturation, lightness];
}

function hueOf(red: number, green: number, blue: number, max: number, spread: number): number {
  // Adding 360 before the remainder makes negative angles positive: (1, 0, 0.5) gives -30, which
  // becomes 330.
  if (max === red) return (((green - blue) / spread) * 60 + 360) % 360;
  if (max === green) return ((2 + (blue - red) / spread) * 60 + 360) % 360;
  return ((4 + (red - green) / spread) * 60 + 360) % 360;
}

function toRgb([hue, saturation, lightness]: Hsl): [number, number, number] {
  const amplitude = saturation * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const step = (offset + hue / 30) % 12;
    return lightness - amplitude * Math.max(-1, Math.min(step - 3, 9 - step, 1));
  };
  // The offsets select red, green and blue. Hue 0 with saturation 1 and lightness 0.5 gives 1, 0
  // and 0.
  return [channel(0), channel(8), channel(4)];
}

/**
 * Without the upper limit, a light tone on a white piece could reach 0.88 + 0.4 × 0.34 = 1.016,
 * and `toHex` would write three digits for a channel.
 */
const clamp = (value: number) => Math.min(0.98, Math.max(0.03, value));

/** The icons draw clasps and zips in a strong yellow. They keep their colour. */
function isMetal([hue, saturation, lightness]: Hsl): boolean {
  return hue > 32 && hue < 56 && saturation > 0.7 && lightness > 0.4;
}

/**
 * Matches six-digit colours only, so short ones such as `#fff` stay unchanged. The global
 * expression can be shared because `matchAll` works on a copy and `replace` starts from the
 * beginning.
 */
const HEX = /#([0-9A-F]{2})([0-9A-F]{2})([0-9A-F]{2})\b/gi;

function parseHsl([, red = "0", green = "0", blue = "0"]: readonly string[]): Hsl {
  const value = (channel: string) => Number.parseInt(channel, 16) / 255;
  return toHsl(value(red), value(green), value(blue));
}

function toHex(tone: Hsl): string {
  return `#${toRgb(tone)
    .map((value) =>
      Math.round(value * 255)
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;
}

/** Changes a drawing to one colour, and keeps its light and shade. */
export function recolor(drawing: string, color: Color, hasMetal: boolean): string {
  const { hue, saturation, lightness, contrast } = TARGET_COLORS[color];
  const keepsMetal = (tone: Hsl) => hasMetal && isMetal(tone);
  const tones = [...drawing.matchAll(HEX)].map(parseHsl).filter((tone) => !keepsMetal(tone));
  // Without tones this is NaN, but then the replacement below finds only metal or nothing and does
  // not use it.
  const averageLightness = tones.reduce((sum, tone) => sum + tone[2], 0) / tones.length;

  return drawing.replace(HEX, (...match: string[]) => {
    const tone = parseHsl(match);
    if (keepsMetal(tone)) return toHex([tone[0], tone[1] * 0.62, tone[2] * 0.94]);
    // For BLACK, a tone 0.2 lighter than the average becomes 0.17 + 0.2 × 0.42 = 0.254.
    return toHex([hue, saturation, clamp(lightness + (tone[2] - averageLightness) * contrast)]);
  });
}
