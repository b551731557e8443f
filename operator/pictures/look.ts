import type { Look } from "../world/images";
import { withUniqueIds } from "./flatLay";
import { type IconName, iconBody } from "./icons";
import { drawPiece } from "./piece";
import { POSES } from "./poses";
import { seededRandom } from "./seededRandom";
import { shadow } from "./studio";

type Piece = Look["pieces"][number];
type Room = readonly [wall: string, floor: string, accent: string];

const ROOMS: readonly [Room, ...Room[]] = [
  ["#d9c7b2", "#a98a6b", "#f1e6d6"],
  ["#b7c2b0", "#7f8d78", "#e6eadf"],
  ["#d8b7ab", "#a67c6f", "#f3e2da"],
  ["#aebccb", "#77879b", "#e2e9f0"],
  ["#c9a27e", "#8b6544", "#ecd9c2"],
  ["#cfc9c0", "#8f887e", "#f0ece5"],
  ["#c2b6cb", "#8a7c96", "#ebe4f0"],
  ["#e0cf9f", "#a8935f", "#f6eed3"],
];
const ORNAMENTS: readonly [IconName, ...IconName[]] = ["potted-plant", "potted-plant", "wrapped-gift", "teddy-bear"];

const FLOOR = 80;

/** `foot` is the y coordinate of the piece's lower edge. */
function placePiece(piece: Piece, index: number, x: number, foot: number, scale: number, turn = 0): string {
  const drawing = withUniqueIds(drawPiece({ type: "piece", ...piece }), index);
  const size = (Math.min(POSES[piece.kind].size, 70) * scale) / 32;
  return `<g transform="translate(${x} ${foot}) rotate(${turn}) scale(${size.toFixed(3)}) translate(-16 -30)">${drawing}</g>`;
}

function placeStanding(piece: Piece | undefined, index: number, x: number, foot: number, scale: number): string {
  return piece ? shadow(x, foot, POSES[piece.kind].size * scale) + placePiece(piece, index, x, foot, scale) : "";
}

const room = ([wall, floor]: Room, onWall: string) =>
  `<rect width="100" height="100" fill="${wall}"/>${onWall}<rect y="${FLOOR - 6}" width="100" height="30" fill="${floor}"/>`;

type Scene = (colors: Room, pieces: Look["pieces"], ornament: IconName) => string;

const byTheWindow: Scene = (colors, [main, second], ornament) => {
  const panes = [0, 1].flatMap((column) =>
    [0, 1].map((row) => `<rect x="${34 + column * 21}" y="${-4 + row * 29}" width="19" height="27"/>`),
  );
  return `${room(colors, `<g fill="#fff" opacity=".38" transform="skewY(14)">${panes.join("")}</g>`)}
    <g transform="translate(4 47)">${iconBody(ornament)}</g>
    ${placeStanding(main, 0, second ? 57 : 54, FLOOR + 2, 0.8)}${placeStanding(second, 1, 31, FLOOR + 13, 0.46)}`;
};

const beforeTheMirror: Scene = (colors, [main, second]) => {
  const mirror = `<path d="M26 80V34a24 24 0 0 1 48 0v46z" fill="${colors[2]}" stroke="#b8955a" stroke-width="1.200"/>
    <path d="M34 44l18-22M36 52l26-31" stroke="#fff" stroke-width="1.600" opacity=".6"/>`;
  return `${room(colors, mirror)}${placeStanding(main, 0, second ? 44 : 50, FLOOR + 3, 0.78)}
    ${placeStanding(second, 1, 68, FLOOR + 13, 0.44)}`;
};

const onTheBlanket: Scene = ([wall, floor, accent], [main, second, third]) => {
  const checks = [8, 28, 48, 68, 88].map((offset) => `M${offset} -20v140M-20 ${offset}h140`).join("");
  return `<rect width="100" height="100" fill="${wall}"/>
    <g transform="rotate(-12 50 50)"><path d="${checks}" stroke="${accent}" stroke-width="7" opacity=".35"/>
      <rect x="58" y="8" width="26" height="34" fill="${floor}"/><rect x="62" y="13" width="18" height="3" fill="${accent}"/></g>
    <circle cx="26" cy="17" r="9" fill="#faf7f2"/><circle cx="26" cy="17" r="5.500" fill="#6b452c" stroke="#e6dfd4"/>
    ${placePiece(main, 0, 47, 76, 0.74, 6)}${second ? placePiece(second, 1, 32, 97, 0.4, -14) : ""}
    ${third ? placePiece(third, 2, 66, 96, 0.34, 12) : ""}`;
};

const onThePlinth: Scene = (colors, [main, second]) =>
  `${room(colors, `<circle cx="56" cy="38" r="29" fill="${colors[2]}" opacity=".6"/>`)}${shadow(50, 92, 56)}
    <path d="M22 68h56v22a28 4 0 0 1-56 0z" fill="${colors[2]}"/><ellipse cx="50" cy="68" rx="28" ry="4" fill="#fbf8f3"/>
    ${placeStanding(main, 0, 50, 69, 0.72)}${placeStanding(second, 1, 27, 97, 0.38)}`;

const SCENES = [byTheWindow, beforeTheMirror, onTheBlanket, onThePlinth];

/** Draws a user's photo of an outfit on a square of 100. All photos of a post show the same room. */
export function look(id: string, { pieces, shot }: Look): string {
  const [postId = id] = id.split("_");
  const random = seededRandom(postId);
  const colors = random.pick(ROOMS);
  const scene = SCENES[shot % SCENES.length] ?? byTheWindow;
  return `<radialGradient id="shade"><stop stop-color="#2b2420" stop-opacity=".55"/>
      <stop offset="1" stop-color="#2b2420" stop-opacity="0"/></radialGradient>
    ${scene(colors, pieces, random.pick(ORNAMENTS))}`;
}
