/*
 * Draws a banner as SVG, 100 wide and `height` tall: a wall, an arch, a piece on the floor, and
 * text at the left. The height selects one of two layouts, a strip with a one-line title or a tall
 * poster whose title may break into two lines. The colours come from a scene looked up by the
 * piece's colour. `poster` has to define the gradient `shade` itself, because `shadow` refers to
 * it by that id.
 */
import type { Poster } from "../world/images";
import type { Color } from "../world/items";
import { drawPiece } from "./piece";
import { shadow } from "./studio";

/** The colours of a poster: the wall, its lower part, the arch behind the piece, and the text. */
interface Scene {
  /**
   * Fills the picture down to 74% of its height, then blends into `foot`, which is reached at 86%.
   */
  wall: string;
  foot: string;
  /**
   * The arch has this colour at its top and fades to the wall colour at the floor.
   */
  arch: string;
  ink: string;
}

const FOREST: Scene = { wall: "#3f5a4e", foot: "#24382f", arch: "#6d8a79", ink: "#f6f1e4" };
const CLAY: Scene = { wall: "#a9654a", foot: "#74402d", arch: "#cf9274", ink: "#fdf4ea" };
const NIGHT: Scene = { wall: "#33435f", foot: "#1c273b", arch: "#5c7196", ink: "#f2f0ea" };
const ROSE: Scene = { wall: "#9c6268", foot: "#643a41", arch: "#c8979a", ink: "#fdf3ef" };
const COCOA: Scene = { wall: "#6a4c3b", foot: "#402b20", arch: "#9b7a62", ink: "#f8efe3" };
const LAGOON: Scene = { wall: "#3d6470", foot: "#223f49", arch: "#7298a2", ink: "#f1f4ef" };

/** Chosen for contrast with the piece's colour. */
const SCENES: Record<Color, Scene> = {
  BLACK: CLAY,
  WHITE: FOREST,
  GRAY: ROSE,
  BEIGE: COCOA,
  BROWN: FOREST,
  NAVY: CLAY,
  BLUE: COCOA,
  RED: NIGHT,
  PINK: LAGOON,
  ORANGE: LAGOON,
  YELLOW: NIGHT,
  GREEN: ROSE,
  KHAKI: CLAY,
  MINT: COCOA,
  PURPLE: FOREST,
  GOLD: NIGHT,
  SILVER: LAGOON,
  MULTIPLE: NIGHT,
};

const MARGIN = 6;

/** Draws a banner with text at the upper left and a piece in front of an arch. Without text, the piece is centred. */
export function poster({ title, subtitle = "", kind, color, height = 100 }: Poster): string {
  const { wall, foot, arch, ink } = SCENES[color];
  const isStrip = height < 60;
  // A strip of height 40 gets a piece of 28.8. At height 100 with a title, 66 exceeds the cap, so
  // the size is 52.
  const size = isStrip ? height * 0.72 : Math.min(title ? 52 : 64, height * 0.66);
  const x = pieceX(title, isStrip);
  const floor = height * (isStrip ? 0.86 : 0.9);
  const archWidth = size * (isStrip ? 1.06 : 1.12);
  // The arch's half circle peaks here. At height 100 with a title, the floor is 90 and the size
  // 52, so the peak is at 90 - 61.36 = 28.64.
  const archTop = floor - size * 1.18;
  // Kind and colour stand in for the model, so a combination keeps the same height and strap from
  // poster to poster.
  const piece = drawPiece({ type: "piece", kind, color, brand: "", model: `${kind}${color}` });

  return `<linearGradient id="wall" x2="0" y2="1"><stop stop-color="${wall}"/><stop offset=".74" stop-color="${wall}"/>
      <stop offset=".86" stop-color="${foot}"/></linearGradient>
    <linearGradient id="arch" x2="0" y2="1"><stop stop-color="${arch}"/><stop offset="1" stop-color="${wall}"/></linearGradient>
    <radialGradient id="shade"><stop stop-color="#000" stop-opacity=".6"/><stop offset="1" stop-opacity="0"/></radialGradient>
    <rect width="100" height="${height}" fill="url(#wall)"/>
    <path d="M${x - archWidth / 2} ${floor}V${archTop + archWidth / 2}a${archWidth / 2} ${archWidth / 2} 0 0 1 ${archWidth} 0V${floor}z"
      fill="url(#arch)"/>
    ${shadow(x, floor, size)}
    <g transform="translate(${x} ${floor}) scale(${(size / 32).toFixed(3)}) translate(-16 -30)">${piece}</g>
    ${isStrip ? stripWords(title, subtitle, ink, height) : tallWords(title, subtitle, ink)}`;
}

function pieceX(title: string, isStrip: boolean): number {
  if (!title) return 50;
  return isStrip ? 82 : 69;
}

function tallWords(title: string, subtitle: string, color: string): string {
  if (!title) return "";
  const lines = linesOf(title);
  // Baselines start at 21 and are 9.6 apart. The subtitle follows 6.2 below the last one: at 27.2
  // after one line, at 36.8 after two.
  const words = lines.map((line, row) => leftAlignedText(line, { y: 21 + row * 9.6, size: 8.2, color }));
  return `${leftAlignedText("VESK EDIT", { y: 10.5, size: 2.5, color, spacing: 0.7 })}
    ${words.join("")}${leftAlignedText(subtitle, { y: 21 + lines.length * 9.6 - 3.4, size: 3.3, color, opacity: 0.8 })}`;
}

function stripWords(title: string, subtitle: string, color: string, height: number): string {
  const size = Math.min(6.4, height * 0.26);
  // This is a baseline, so a title alone goes a little below the middle to look centred. With a
  // subtitle it moves up: at height 40 the title is at 19.36 and the subtitle at 25.44.
  const middle = height / 2 + (subtitle ? -size * 0.1 : size * 0.36);
  return `${leftAlignedText(title, { y: middle, size, color })}
    ${leftAlignedText(subtitle, { y: middle + size * 0.95, size: size * 0.5, color, opacity: 0.8 })}`;
}

/** Breaks long titles at the space nearest to the middle. */
function linesOf(title: string): string[] {
  if (title.length < 8) return [title];
  const blanks = [...title.matchAll(/ /g)].map(({ index }) => index);
  const middle = title.length / 2;
  // The sort is stable, so the earlier space wins a tie; without a space `cut` is undefined. "NEW
  // SPRING BAGS" has spaces at 3 and 10, and 10 is nearer to the middle of 7.5, which gives "NEW
  // SPRING" and "BAGS".
  const [cut] = blanks.sort((a, b) => Math.abs(a - middle) - Math.abs(b - middle));
  return cut === undefined ? [title] : [title.slice(0, cut), title.slice(cut + 1)];
}

interface Line {
  y: number;
  size: number;
  color: string;
  opacity?: number;
  spacing?: number;
}

function leftAlignedText(words: string, { y, size, color, opacity = 1, spacing = 0 }: Line): string {
  return `<text x="${MARGIN}" y="${y.toFixed(2)}" font-size="${size.toFixed(2)}" letter-spacing="${spacing}"
    font-family="'Noto Serif KR','Noto Serif CJK KR',serif" font-weight="600" fill="${color}"
    fill-opacity="${opacity}">${words.replaceAll("&", "&amp;")}</text>`;
}
