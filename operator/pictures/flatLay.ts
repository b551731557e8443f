import type { Subject } from "../world/images";
import { drawPiece } from "./piece";
import { seededRandom } from "./seededRandom";

export type LaidPiece = Omit<Extract<Subject, { type: "piece" }>, "shot">;

const CLOTHS = ["#efe9e0", "#e3e6e4", "#e9dfda", "#dfe2e8", "#e8e4d6", "#d9d2c8"] as const;

/** Centre and width of the garment, the bag, the shoes and a small item. */
const POSITIONS = [
  [40, 50, 72],
  [72, 82, 42],
  [30, 106, 34],
  [80, 32, 20],
] as const;

/** Makes the ids of gradients and masks unique, because several pieces share one SVG. */
export const withUniqueIds = (drawing: string, index: number) =>
  drawing.replace(/(id="|href="#|url\(#)/g, `$1p${index}`);

/** Draws an outfit as photographed from above, 100 wide and 133 high. */
export function flatLay(id: string, pieces: readonly LaidPiece[]): string {
  const random = seededRandom(id);
  const isMirrored = random.next() < 0.5;
  const drawings = POSITIONS.map(([left, y, size], index) => {
    const piece = pieces[index];
    if (!piece) return "";
    const x = isMirrored ? 100 - left : left;
    return `<ellipse cx="${x + 1}" cy="${y + 3}" rx="${size * 0.5}" ry="${size * 0.5}" fill="url(#shade)"/>
      <g transform="translate(${x} ${y}) rotate(${random.between(-9, 9)}) scale(${size / 32}) translate(-16 -16)">
      ${withUniqueIds(drawPiece(piece), index)}</g>`;
  });
  return `<radialGradient id="shade"><stop stop-color="#2b2420" stop-opacity=".2"/>
      <stop offset="1" stop-color="#2b2420" stop-opacity="0"/></radialGradient>
    <rect width="100" height="134" fill="${random.pick(CLOTHS)}"/>
    <path d="M0 0h46L0 70zM62 0h14L0 116V95z" fill="#fff" opacity=".28"/>${drawings.join("")}`;
}
