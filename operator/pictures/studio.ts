/*
 * Supplies the setting of the item photos: wall and table colours chosen by name, soft shadows,
 * and the frame that layers wall, lamp light and scene. `shadow` only refers to the gradient
 * `shade`, so its result belongs in a picture that defines it, as `studio` does.
 */
import { seededRandom } from "./seededRandom";

/** Colours of the wall and of the table. */
const BACKGROUNDS = [
  ["#f5f3ef", "#e6e2db"],
  ["#eff0f0", "#dcdfe0"],
  ["#f3ede4", "#e4dacb"],
  ["#eef0ea", "#dcdfd4"],
  ["#f4eeeb", "#e5dad5"],
  ["#e9ebef", "#d5d9e0"],
] as const;

type Background = (typeof BACKGROUNDS)[number];

export function backgroundOf(name: string): Background {
  return seededRandom(name).pick(BACKGROUNDS);
}

/** The y coordinate at which pieces stand, in a picture of 100. */
export const TABLE = 82;

/**
 * Layers a narrow, dark ellipse over a wide, faint one: for a width of 50 the radii are 23 by 1.75
 * and 31 by 4.5.
 */
export function shadow(x: number, y: number, width: number): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${width * 0.62}" ry="${width * 0.09}" fill="url(#shade)" opacity=".5"/>
    <ellipse cx="${x}" cy="${y}" rx="${width * 0.46}" ry="${width * 0.035}" fill="url(#shade)"/>`;
}

/** Draws the background of all photos of items, 100 wide. */
export function studio([wall, table]: Background, height: number, scene: string): string {
  // The wall turns into the table between 66% and 80% of the height, so the table colour is
  // reached just above `TABLE`.
  return `<linearGradient id="wall" x2="0" y2="1"><stop offset=".66" stop-color="${wall}"/>
      <stop offset=".8" stop-color="${table}"/><stop offset="1" stop-color="${wall}"/></linearGradient>
    <radialGradient id="lamp" cx=".32" cy=".2" r=".8"><stop stop-color="#fff" stop-opacity=".7"/>
      <stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <radialGradient id="shade"><stop stop-color="#2b2420" stop-opacity=".55"/>
      <stop offset="1" stop-color="#2b2420" stop-opacity="0"/></radialGradient>
    <rect width="100" height="${height}" fill="url(#wall)"/><rect width="100" height="${height}" fill="url(#lamp)"/>
    ${scene}`;
}
