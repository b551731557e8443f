import { chanceOf } from "./chance";
import { lettering } from "./lettering";

/** A house's logo: its whole name, on two lines where it has several words. */
export function wordmark(house: string, color = "#1f1d1b", width = 96): string {
  const lines = house.replace(" ", "\n").split("\n");
  const height = width * Math.min(0.27, 1.12 / Math.max(...lines.map(({ length }) => length)));
  const top = 50 + height * (0.36 - (lines.length - 1) * 0.6);
  return lines
    .map((line, place) => lettering(line, { x: 50, y: top + place * height * 1.2, width, height, color }))
    .join("");
}

/** A house's icon: its logo on paper or on leather. In some pickers nothing else names the house. */
export function monogram(house: string): string {
  const [ground, ink] = chanceOf(house).pick([
    ["#f7f6f4", "#1f1d1b"],
    ["#f4f1ea", "#2b2622"],
    ["#23201e", "#efe6d2"],
    ["#f0ede9", "#5a3f2c"],
    ["#1f2c3f", "#e8ecf2"],
  ] as const);
  return `<rect width="100" height="100" fill="${ground}"/>${wordmark(house, ink, 84)}`;
}
