import type { Color } from "./items";
import type { Kind } from "./kinds";

/** Folders of the picture host. */
export type ImageFolder = "ITEM" | "USER" | "DESIGNER" | "BANNER" | "PM/CHAT" | "PC/POST" | "EXTRA";

export interface StoredImage {
  /** Its file name on the picture host. */
  id: string;
  folder: ImageFolder;
  createdAt: number;
  /** The id that the app has given to an uploaded picture. */
  clientId?: string;
}

/** What a picture shows. All but uploads are drawn on request. */
export type Subject =
  | { type: "piece"; kind: Kind; color: Color; brand: string; model: string; shot: number }
  | { type: "monogram" | "wordmark"; brand: string }
  | { type: "portrait" }
  | { type: "symbol"; symbol: ShortcutSymbol }
  | Poster
  | EventPoster
  | Look
  | { type: "pendingUpload"; senderId: string }
  | { type: "upload"; contentType: string; bytes: Uint8Array<ArrayBuffer> };

type Piece = { kind: Kind; color: Color; brand: string; model: string };

/** A user's photo of an outfit. The main piece comes first. */
export interface Look {
  type: "look";
  pieces: [Piece, ...Piece[]];
  /** Selects the scene. */
  shot: number;
}

/** Icons of the shortcuts on the home screen. */
export type ShortcutSymbol = "calendar" | "crown" | "gift" | "guide" | "ticket";

/** A banner as wide as the screen. */
export interface Poster {
  type: "poster";
  title: string;
  subtitle?: string;
  kind: Kind;
  color: Color;
  /** Relative to a width of 100. Absent: 100. */
  height?: number;
}

/** A picture of a lucky draw or of the attendance campaign. */
export interface EventPoster extends Omit<Poster, "type"> {
  type: "event";
  motif: "draw" | "prize" | "attendance";
  height: number;
}

export function imageAddress(origin: string, { folder, id }: StoredImage): string {
  return folder === "EXTRA" ? `${origin}/media/m/EXTRA/${id}` : `${origin}/media/${folder}/images/${id}`;
}
