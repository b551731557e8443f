/*
 * Builds the SVG of one piece: a recoloured icon or hand-drawn wallet, with a strap behind it and
 * the brand's pattern and name in front. The pose decides which of these parts exist, and the
 * model seeds the variation. `surface` refers to the group with the id `piece` that `drawPiece`
 * writes, so the two must agree on it.
 */
import type { Subject } from "../world/images";
import type { Color } from "../world/items";
import { brandText } from "./brandText";
import { iconBody } from "./icons";
import { patternOf } from "./patterns";
import { POSES, type Pose, type Strap } from "./poses";
import { recolor } from "./recolor";
import { seededRandom } from "./seededRandom";

const METAL = "#c9a45c";

const WALLET = `<rect x="2" y="7" width="28" height="23" rx="1.600" fill="#9a6a50"/>
  <rect x="2" y="7" width="28" height="11" rx="1.600" fill="#a97a60"/>
  <path d="M3 18h26" stroke="#7a4c36" stroke-width=".35"/>
  <rect x="2.800" y="7.800" width="26.400" height="21.400" rx="1.200" fill="none" stroke="#c79a80" stroke-width=".2"
    stroke-dasharray=".7 .4"/>`;

function strap(kind: Strap, color: Color): string {
  const arc = "M5 13C6-9 26-9 27 13";
  // The path has a single colour, which is therefore its own average in `recolor`, so the strap
  // gets exactly the target lightness.
  const leather = recolor(`<path d="${arc}" fill="none" stroke="#8a5a4a" stroke-width=".8"/>`, color, false);
  const chain = `<path d="${arc}" fill="none" stroke="${METAL}" stroke-width="1.100" stroke-dasharray=".9 .7"/>
    <path d="${arc}" fill="none" stroke="${METAL}" stroke-width=".35"/>`;
  return { leather, chain, none: "" }[kind];
}

function surface([top, bottom]: NonNullable<Pose["surface"]>, brand: string): string {
  const height = bottom - top;
  const pattern = patternOf(brand);
  const stamp = { x: 16, y: top + height * 0.72, width: 14, height: 2, color: METAL };
  // The alpha mask cuts the pattern to the piece's outline by opacity. SVG's default, a luminance
  // mask, would fade the pattern on dark pieces.
  return `${pattern}<mask id="outline" style="mask-type:alpha"><use href="#piece"/></mask>
    <rect y="${top}" width="32" height="${height}" fill="url(#pattern)" mask="url(#outline)"/>${brandText(brand, stamp)}`;
}

/** Draws one piece on a square of 32. Models of the same kind differ in height and strap. */
export function drawPiece({ kind, color, brand, model }: Omit<Extract<Subject, { type: "piece" }>, "shot">): string {
  const pose = POSES[kind];
  const random = seededRandom(model);
  const height = pose.surface ? 0.86 + random.next() * 0.24 : 1;
  const body = pose.icon === "wallet" ? WALLET : iconBody(pose.icon);
  // The shift keeps the lower edge at 30: a height of 0.9 gives 3 + 30 × 0.9 = 30.
  return `<g transform="translate(0 ${30 * (1 - height)}) scale(1 ${height})">
    ${strap(random.pick(pose.straps ?? []) ?? "none", color)}
    <g id="piece">${recolor(body, color, pose.hasMetal ?? false)}</g>
    ${pose.surface ? surface(pose.surface, brand) : ""}</g>`;
}
