import { chanceOf } from "./chance";
import { lettering } from "./lettering";

/** A house's logo: its whole name, on two lines where it has several words. */
export function wordmark(house: string): string {
  const lines = house.replace(" ", "\n").split("\n");
  const height = Math.min(26, 108 / Math.max(...lines.map(({ length }) => length)));
  const top = 50 + height * (0.36 - (lines.length - 1) * 0.6);
  return lines
    .map((line, place) => lettering(line, { x: 50, y: top + place * height * 1.2, width: 96, height, color: "#1f1d1b" }))
    .join("");
}

/** A house's icon: its initials on paper or on leather. */
export function monogram(house: string): string {
  const [ground, ink] = chanceOf(house).pick([
    ["#ffffff", "#1f1d1b"],
    ["#f4f1ea", "#2b2622"],
    ["#23201e", "#efe6d2"],
    ["#f0ede9", "#5a3f2c"],
    ["#1f2c3f", "#e8ecf2"],
  ] as const);
  const initials = house
    .split(/[^A-Za-z]+/)
    .filter(Boolean)
    .map(([letter]) => letter)
    .join("")
    .slice(0, 2);
  return `<rect width="100" height="100" fill="${ground}"/>
    <circle cx="50" cy="50" r="40" fill="none" stroke="${ink}" stroke-opacity=".18"/>
    ${lettering(initials, { x: 50, y: 62, width: 54, height: 38, color: ink })}`;
}
