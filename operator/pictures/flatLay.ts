import type { Subject } from "../world/images";
import { chanceOf } from "./chance";
import { drawPiece } from "./piece";

export type LaidPiece = Omit<Extract<Subject, { type: "piece" }>, "shot">;

const CLOTHS = ["#efe9e0", "#e3e6e4", "#e9dfda", "#dfe2e8", "#e8e4d6", "#d9d2c8"] as const;

/** Where the garment, the bag, the shoes and a small thing lie: centre and width. */
const PLACES = [
  [40, 50, 72],
  [72, 82, 42],
  [30, 106, 34],
  [80, 32, 20],
] as const;

/** Each piece names its own gradients and masks; in one picture those names must differ. */
export const withOwnNames = (drawing: string, place: number) =>
  drawing.replace(/(id="|href="#|url\(#)/g, `$1p${place}`);

/** A day's outfit laid out on a cloth and photographed from above, 100 wide and 133 high. */
export function flatLay(id: string, pieces: readonly LaidPiece[]): string {
  const chance = chanceOf(id);
  const isMirrored = chance.next() < 0.5;
  const laid = PLACES.map(([left, y, size], place) => {
    const piece = pieces[place];
    if (!piece) return "";
    const x = isMirrored ? 100 - left : left;
    return `<ellipse cx="${x + 1}" cy="${y + 3}" rx="${size * 0.5}" ry="${size * 0.5}" fill="url(#shade)"/>
      <g transform="translate(${x} ${y}) rotate(${chance.between(-9, 9)}) scale(${size / 32}) translate(-16 -16)">
      ${withOwnNames(drawPiece(piece), place)}</g>`;
  });
  return `<radialGradient id="shade"><stop stop-color="#2b2420" stop-opacity=".2"/>
      <stop offset="1" stop-color="#2b2420" stop-opacity="0"/></radialGradient>
    <rect width="100" height="134" fill="${chance.pick(CLOTHS)}"/>
    <path d="M0 0h46L0 70zM62 0h14L0 116V95z" fill="#fff" opacity=".28"/>${laid.join("")}`;
}
