/*
 * Composes one photo of an item as SVG: a scene with the piece or its guarantee card, moved and
 * zoomed a little, on a studio background. The shot number is looked up in an order that depends
 * on the item, and the pose decides how large the piece is and how it rests. Shadows are filled
 * with `url(#shade)`, which `studio` defines, so a scene needs that wrapper.
 */
import type { Subject } from "../world/images";
import { brandText } from "./brandText";
import { drawPiece } from "./piece";
import { POSES, type Pose } from "./poses";
import { seededRandom } from "./seededRandom";
import { backgroundOf, shadow, studio, TABLE } from "./studio";

type Piece = Extract<Subject, { type: "piece" }>;

const HANGER = `<path d="M50 12.500c0-3 4-3 4 0 0 2-4 2-4 4.600M50 17l-15 8h30z" fill="none" stroke="#b79a72"
  stroke-width="1" stroke-linejoin="round"/>`;

/** Draws the piece standing, lying or hanging. `turn` is an SVG transform around its lower edge. */
function placePiece(drawing: string, pose: Pose, x = 50, scale = 1, turn = ""): string {
  const size = pose.size * scale;
  // The drawing's square is 32 wide, so a tote of size 66 at scale 0.72 gets the factor 47.52 / 32
  // = 1.485.
  const scaling = `scale(${(size / 32).toFixed(3)})`;
  // A hanging piece ignores `x`: the hanger is fixed at 50, and the point (16, hangerY) of the
  // drawing lands on (50, 19).
  if (pose.position === "hanging") {
    return `${HANGER}<ellipse cx="52" cy="54" rx="${size * 0.42}" ry="${size * 0.4}" fill="url(#shade)" opacity=".3"/>
      <g transform="translate(50 19) ${turn} ${scaling} translate(-16 -${pose.hangerY ?? 4})">${drawing}</g>`;
  }
  const foot = pose.position === "lying" ? TABLE - 6 : TABLE;
  // Transforms apply from right to left. The middle of the lower edge, (16, 30), moves to the
  // origin first, so scaling and `turn` leave it on the foot point.
  return `${shadow(x, foot, size)}
    <g transform="translate(${x} ${foot}) ${turn} ${scaling} translate(-16 -30)">${drawing}</g>`;
}

/** The brand's box behind the piece. */
function box(brand: string): string {
  const [body = "", lid = "", print = ""] = seededRandom(brand).pick([
    ["#2e2b29", "#3a3633", "#d8c7a3"],
    ["#e9e4da", "#f3efe7", "#4b443c"],
    ["#c8682f", "#d67a41", "#4a2412"],
    ["#22324a", "#2c3f5c", "#d9dfe8"],
    ["#3d4a3c", "#4b5a49", "#dcd8bd"],
  ]);
  // The box ends at 75, above the table line of 82, which makes it stand further back than the
  // piece.
  return `${shadow(70, 75, 44)}<path d="M48 43h44v32H48z" fill="${body}"/><path d="M47 37h46v9H47z" fill="${lid}"/>
    <path d="M47 46h46v1H47z" opacity=".25"/>${brandText(brand, { x: 73, y: 62, width: 32, height: 6, color: print })}`;
}

function guaranteeCard(brand: string): string {
  return `<g transform="rotate(-5 50 50)"><rect x="20.800" y="31.500" width="60" height="38" rx="2" opacity=".12"/>
    <rect x="20" y="30" width="60" height="38" rx="2" fill="#fbfaf7"/>
    ${brandText(brand, { x: 50, y: 47, width: 46, height: 8, color: "#2e2b29" })}
    <path d="M28 56h26M28 60h18" stroke="#b9b2a6" stroke-width=".8"/>
    <circle cx="70" cy="58" r="4.500" fill="none" stroke="#c9a45c" stroke-width=".8"/></g>`;
}

/** The photos of an item: front, side, with its box, close-up, guarantee card, and tilted. */
const SHOTS: readonly ((piece: Piece, pose: Pose) => string)[] = [
  (piece, pose) => placePiece(drawPiece(piece), pose),
  (piece, pose) => placePiece(drawPiece(piece), pose, 52, 0.94, "skewY(4) scale(.84 1)"),
  (piece, pose) => `${box(piece.brand)}${placePiece(drawPiece(piece), pose, 32, 0.72)}`,
  (piece, pose) => `<g transform="translate(-50 -82) scale(2)">${placePiece(drawPiece(piece), pose)}</g>`,
  ({ brand }) => guaranteeCard(brand),
  (piece, pose) => placePiece(drawPiece(piece), pose, 44, 0.86, "rotate(-3)"),
];

/** Draws a photo of an item on a square of 100. */
export function photograph(id: string, piece: Piece): string {
  // All photos of one item have the same background and camera position. Some items start with another shot.
  const [itemId = id] = id.split("_");
  // One generator feeds the next three draws in this order, so an added or moved draw changes the
  // existing photos.
  const random = seededRandom(itemId);
  const first = random.pick([0, 0, 0, 0, 1, 2]);
  const zoom = 0.94 + random.next() * 0.14;
  const shift = random.between(-4, 4);

  // The first shot moves to the front and its repetition is dropped: 2 gives [2, 0, 1, 3, 4, 5].
  // Shot 0 then shows the box, and shot 7 wraps round to index 1, the front view.
  const order = [first, ...SHOTS.keys()].filter((shot, index, all) => all.indexOf(shot) === index);
  const drawShot = SHOTS[order[piece.shot % order.length] ?? 0];
  const scene = drawShot?.(piece, POSES[piece.kind]) ?? "";
  // The last translation makes (50, TABLE) the centre of the zoom, so standing pieces stay on the
  // table line.
  return studio(
    backgroundOf(itemId),
    100,
    `<g transform="translate(${50 + shift} ${TABLE}) scale(${zoom.toFixed(3)}) translate(-50 -${TABLE})">${scene}</g>`,
  );
}
