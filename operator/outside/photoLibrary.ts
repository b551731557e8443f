import type { LibraryEntry } from "@/platform/photos/library.web";
import { json, type Routes } from "../http/router";
import { flatLay, type LaidPiece } from "../pictures/flatLay";
import { photograph } from "../pictures/photograph";
import { portrait } from "../pictures/portrait";
import { seededRandom } from "../pictures/seededRandom";
import type { Color } from "../world/items";
import type { Kind } from "../world/kinds";

interface Snapshot {
  id: string;
  album: string;
  width: number;
  height: number;
  /** The drawing's height when it is 100 wide. It is cropped to the photo's aspect ratio. */
  drawnHeight: number;
  draw: () => string;
}

const UPRIGHT = { width: 900, height: 1200 };
const WIDE = { width: 1200, height: 900 };
const SQUARE = { width: 1000, height: 1000 };

const piece = (kind: Kind, color: Color, brand: string): LaidPiece => ({
  type: "piece",
  kind,
  color,
  brand,
  model: kind,
});

const FOR_SALE = [
  piece("SHOULDER", "BLACK", "CHANEL"),
  piece("TOTE", "ORANGE", "HERMES"),
  piece("WRIST_WATCH", "SILVER", "ROLEX"),
  piece("LOAFER", "BROWN", "GUCCI"),
];

function outfit(number: number): Snapshot {
  const id = `outfit-${number}`;
  const random = seededRandom(id);
  const colors = ["BEIGE", "BLACK", "NAVY", "BROWN", "KHAKI", "PINK", "GRAY", "GREEN"] as const;
  const pieces = [
    piece(random.pick(["COAT", "DRESS", "KNIT", "T_SHIRT"] as const), random.pick(colors), "MAX MARA"),
    piece(
      random.pick(["TOTE", "SHOULDER", "CROSS"] as const),
      random.pick(colors),
      random.pick(["CHANEL", "HERMES", "DIOR"] as const),
    ),
    piece(random.pick(["HEELS", "LOAFER", "SNEAKERS", "FLAT"] as const), random.pick(colors), "GUCCI"),
    piece(random.pick(["SUNGLASSES", "WRIST_WATCH", "RING"] as const), "GOLD", "CARTIER"),
  ];
  return { id, album: "데일리룩", ...UPRIGHT, drawnHeight: 400 / 3, draw: () => flatLay(id, pieces) };
}

function shotsOf(subject: LaidPiece): Snapshot[] {
  return [SQUARE, WIDE, SQUARE, UPRIGHT, WIDE, UPRIGHT].map((size, shot) => {
    const id = `${subject.kind.replace("_", "-").toLowerCase()}_${shot}`;
    return { id, album: "판매할 상품", ...size, drawnHeight: 100, draw: () => photograph(id, { ...subject, shot }) };
  });
}

function favourite(number: number): Snapshot {
  const id = `favourite-${number}`;
  return { id, album: "즐겨찾는 항목", ...SQUARE, drawnHeight: 100, draw: () => portrait(id) };
}

/** Newest first. Each week has outfits, photos of one item to sell, and two favourites. */
const SNAPSHOTS = FOR_SALE.flatMap((subject, week) => [
  ...[1, 2, 3, 4, 5].map((day) => outfit(week * 5 + day)),
  ...shotsOf(subject),
  favourite(week * 2),
  favourite(week * 2 + 1),
]);

/** The photos that a browser's photo library starts with. */
export const photoLibraryRoutes: Routes = {
  "GET /outside/photos"({ world }) {
    const entries = SNAPSHOTS.map(({ id, album, width, height }): LibraryEntry => {
      return { uri: `${world.origin}/outside/photos/${id}`, album, width, height };
    });
    return json(entries);
  },

  "GET /outside/photos/:id"({ params }) {
    const snapshot = SNAPSHOTS.find(({ id }) => id === params.id);
    if (!snapshot) return new Response(null, { status: 404 });
    const { width, height, drawnHeight, draw } = snapshot;
    const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
      viewBox="0 0 100 ${drawnHeight}" preserveAspectRatio="xMidYMid slice">${draw()}</svg>`;
    return new Response(picture, { headers: { "content-type": "image/svg+xml", "cache-control": "max-age=86400" } });
  },
};
