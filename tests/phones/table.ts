import { readdirSync } from "node:fs";
import type { ScreenParams } from "@/routes/screenParams";
import type { BottomModalRequest } from "@/ui/popup/bottomModal";
import type { PopModal } from "@/ui/popup/confirmPopup";
import type { Contents } from "@/ui/popup/contents";
import type { LocalWorld } from "../../operator/localWorld";
import type { Person } from "./operator";
import type { Phone, Wording } from "./Phone";

export interface Scene {
  shop: LocalWorld;
  /** The id of the person who is signed in. */
  me: string;
  phone: Phone;
}

/** How a route or a sheet is opened, and what proves that it was drawn. The members act in this order. */
export interface Row<Given = unknown> {
  /** Absent: as in the row that it lies over, else the buyer. */
  as?: Person;
  /** Changes the shop or its remote switches before the app starts. */
  arrange?: (shop: LocalWorld) => unknown;
  /** The route from which it is opened, itself opened by its own row. Absent: Home. */
  over?: keyof ScreenParams;
  /** Sets what it reads from the app's state, or goes a part of the way. */
  prepare?: (scene: Scene) => unknown;
  /** What a person taps to get there. Absent: it is asked for directly, with `given`. */
  taps?: Wording[];
  /** A route's parameters, or what a sheet is opened with. */
  given?: Given | ((scene: Scene) => Given);
  shows: Wording | ((scene: Scene) => Wording);
  /** What else is worth trying on a phone: a gesture, the keyboard, a web page's message. */
  use?: (scene: Scene) => Promise<unknown>;
}

export interface GivenToSheets {
  bottomModals: { onClick?: BottomModalRequest[1]; option?: string; data?: BottomModalRequest[3] };
  /** The members of the stack's item, beside its category. */
  stackedSheets: object;
  popupBodies: Partial<PopModal>;
  wholePopups: Partial<PopModal>;
  inPageModals: never;
  /** They belong to a list, and are opened by taps. */
  filterSheets: never;
}

/** What a file in `rows` gives. Sheets stand under the names that they have in src/app/contents.ts. */
export type Rows = { routes?: { [Name in keyof ScreenParams]?: Row<ScreenParams[Name]> } } & {
  [Kind in keyof Contents]?: { [Name in keyof Contents[Kind]]?: Row<GivenToSheets[Kind]> };
};

export type Kind = keyof Rows;

export interface Entry {
  subject: string;
  kind: Kind;
  name: string;
  row: Row;
}

async function entriesOf(file: string): Promise<Entry[]> {
  const subject = file.replace(/\.ts$/, "");
  const { rows }: { rows: Record<Kind, Record<string, Row>> } = await import(`./rows/${file}`);
  return Object.entries(rows).flatMap(([kind, named]) =>
    Object.entries(named).map(([name, row]) => ({ subject, kind: kind as Kind, name, row })),
  );
}

const files = readdirSync(new URL("rows", import.meta.url));
export const table = (await Promise.all(files.map(entriesOf))).flat();
