import { chanceOf } from "./chance";
import { lettering } from "./lettering";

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
