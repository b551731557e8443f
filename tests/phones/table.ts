import { readdirSync } from "node:fs";
import type { ScreenParams } from "@/routes/screenParams";
import type { BottomModalRequest } from "@/ui/overlay/bottomModal/bottomModal";
import type { PopModal } from "@/ui/overlay/confirmPopup/confirmPopup";
import type { Contents } from "@/ui/overlay/contents";
import type { LocalWorld } from "../../operator/localWorld";
import type { Person } from "./operator";
import type { Phone, TextQuery } from "./Phone";

export interface Scene {
  shop: LocalWorld;
  /** The id of the signed-in user. */
  me: string;
  phone: Phone;
}

/** What Android's back key does, if it does not just close the route or sheet. */
interface BackKeyResult {
  asks?: TextQuery;
  /** The message that is shown after the route has closed. */
  explains?: TextQuery;
  doesNothingBecause?: string;
  isNotTriedBecause?: string;
}

/** How to open a route or a sheet, and what it must show. The members take effect in this order. */
export interface Row<Params = unknown> {
  /** The signed-in user. Default: that of the row in `openedFrom`, otherwise the buyer. */
  as?: Person;
  /** Changes the operator's data or remote switches before the app starts. */
  arrange?: (shop: LocalWorld) => unknown;
  /** The route from which it is opened. That route is opened by its own row. Default: Home. */
  openedFrom?: keyof ScreenParams;
  /** Sets the app's state or does the first steps. */
  prepare?: (scene: Scene) => unknown;
  /** The taps that open it. Default: it is opened directly with `params`. */
  taps?: TextQuery[];
  /** The parameters of the route or sheet. */
  params?: Params | ((scene: Scene) => Params);
  shows: TextQuery | ((scene: Scene) => TextQuery);
  /** A field of a form in a sheet. With text in it, the sheet must ask before the back key closes it. */
  field?: TextQuery;
  /** Default: the back key closes this and nothing else. */
  backKey?: BackKeyResult;
  /** The taps that open it again after the back key has closed it. Default: the same steps as before. */
  tapsAgain?: TextQuery[];
  /** Further actions to test, such as gestures, the keyboard or messages of a web page. */
  interact?: (scene: Scene) => Promise<unknown>;
}

export interface SheetParams {
  bottomModals: { onClick?: BottomModalRequest[1]; option?: string; data?: BottomModalRequest[3] };
  /** The members of the stack item, except its category. */
  stackedSheets: object;
  popupBodies: Partial<PopModal>;
  wholePopups: Partial<PopModal>;
  inPageModals: never;
  /** Filter sheets open only by taps in a list. */
  filterSheets: never;
}

/** The export of a file in `rows`. Sheets have the same names as in src/app/contents.ts. */
export type Rows = { routes?: { [Name in keyof ScreenParams]?: Row<ScreenParams[Name]> } } & {
  [Kind in keyof Contents]?: { [Name in keyof Contents[Kind]]?: Row<SheetParams[Kind]> };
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
