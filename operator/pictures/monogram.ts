import { brandText } from "./brandText";
import { seededRandom } from "./seededRandom";

/** Draws a brand's name as a logo, on two lines if it has several words. */
export function wordmark(brand: string, color = "#1f1d1b", width = 96): string {
  const lines = brand.replace(" ", "\n").split("\n");
  const height = width * Math.min(0.27, 1.12 / Math.max(...lines.map(({ length }) => length)));
  const top = 50 + height * (0.36 - (lines.length - 1) * 0.6);
  return lines
    .map((line, index) => brandText(line, { x: 50, y: top + index * height * 1.2, width, height, color }))
    .join("");
}

/** Draws a brand's icon. It contains the whole name, because some pickers show no other text. */
export function monogram(brand: string): string {
  const [background, ink] = seededRandom(brand).pick([
    ["#f7f6f4", "#1f1d1b"],
    ["#f4f1ea", "#2b2622"],
    ["#23201e", "#efe6d2"],
    ["#f0ede9", "#5a3f2c"],
    ["#1f2c3f", "#e8ecf2"],
  ] as const);
  return `<rect width="100" height="100" fill="${background}"/>${wordmark(brand, ink, 84)}`;
}
