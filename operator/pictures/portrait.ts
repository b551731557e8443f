import { initial } from "@/assets/images/initial";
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

/** The picture of users without one. It is the same as the app's own placeholder. */
export const NO_PORTRAIT = `<rect width="100" height="100" fill="#F9F6F2"/>
  <g transform="translate(18.75 18.75) scale(0.625)"><path d="${initial}" fill="#CEB9A3"/></g>`;
