import { type IconName, iconBody } from "./icons";
import { seededRandom } from "./seededRandom";

const FAVOURITES: readonly [IconName, ...IconName[]] = [
  "cat-face",
  "dog-face",
  "potted-plant",
  "tulip",
  "sunflower",
  "teddy-bear",
];
const BACKGROUNDS = ["#dfe7e3", "#e9dfd3", "#dde3ec", "#eadfe2", "#e6e6da", "#d9d5e3"] as const;

/** Draws a profile picture: an animal, a plant or a toy. */
export function portrait(id: string): string {
  const random = seededRandom(id);
  return `<rect width="100" height="100" fill="${random.pick(BACKGROUNDS)}"/>
    <g transform="translate(18 18) scale(2)">${iconBody(random.pick(FAVOURITES))}</g>`;
}
