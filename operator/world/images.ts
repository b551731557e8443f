import type { Color } from "./items";
import type { Kind } from "./kinds";

/** The folder of the picture host in which a picture lies. */
export type ImageFolder = "ITEM" | "USER" | "DESIGNER" | "BANNER" | "PM/CHAT" | "PC/POST" | "EXTRA";

export interface StoredImage {
  /** Its file name on the picture host. */
  id: string;
  folder: ImageFolder;
  createdAt: number;
  /** The phone's own id of a picture that it uploaded. */
  clientId?: string;
}

/** What a picture shows: drawn when it is asked for, unless a person uploads it. */
export type Subject =
  | { type: "piece"; kind: Kind; color: Color; house: string; model: string; shot: number }
  | { type: "monogram" | "wordmark"; house: string }
  | { type: "portrait" }
  | { type: "symbol"; symbol: ShortcutSymbol }
  | Poster
  | EventPoster
  | Look
  | { type: "awaited"; senderId: string }
  | { type: "upload"; contentType: string; bytes: Uint8Array<ArrayBuffer> };

type Piece = { kind: Kind; color: Color; house: string; model: string };

/** A member's photograph of what they wear, the main piece first. */
export interface Look {
  type: "look";
  pieces: [Piece, ...Piece[]];
  /** Each next number is another corner of the home. */
  shot: number;
}

/** The small pictures of the shop's shortcuts. */
export type ShortcutSymbol = "calendar" | "crown" | "gift" | "guide" | "ticket";

/** A banner of the shop, as wide as a phone. */
export interface Poster {
  type: "poster";
  title: string;
  subtitle?: string;
  kind: Kind;
  color: Color;
  /** When it is 100 wide; absent: a square. */
  height?: number;
}

/** The picture of a draw or of the attendance campaign, among confetti. */
export interface EventPoster extends Omit<Poster, "type"> {
  type: "event";
  motif: "draw" | "prize" | "attendance";
  height: number;
}

export function imageAddress(origin: string, { folder, id }: StoredImage): string {
  return folder === "EXTRA" ? `${origin}/media/m/EXTRA/${id}` : `${origin}/media/${folder}/images/${id}`;
}
