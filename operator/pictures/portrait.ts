import { chanceOf } from "./chance";
import { type IconName, iconBody } from "./icons";

const FAVOURITES: readonly [IconName, ...IconName[]] = [
  "cat-face",
  "dog-face",
  "potted-plant",
  "tulip",
  "sunflower",
  "teddy-bear",
];
const GROUNDS = ["#dfe7e3", "#e9dfd3", "#dde3ec", "#eadfe2", "#e6e6da", "#d9d5e3"] as const;

/** A member's profile picture: something dear to the person rather than a face. */
export function portrait(id: string): string {
  const chance = chanceOf(id);
  return `<rect width="100" height="100" fill="${chance.pick(GROUNDS)}"/>
    <g transform="translate(18 18) scale(2)">${iconBody(chance.pick(FAVOURITES))}</g>`;
}
