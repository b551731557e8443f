import type { StoredImage } from "./images";
import type { ItemOrder, ItemQuery } from "./itemSearch";

/** A page of the home screen, or one that a banner leads to, as the shop's editors compose it. */
export interface Deck {
  id: string;
  name: string;
  nameTag: string;
  /** A home tab, or a page of its own. */
  place: "home" | "campaign";
  isMain?: boolean;
  /** The menu entry leads there and has no page. */
  deepLink?: string;
  /** When something on it last deserved a red dot. */
  highlightAt?: number;
  blocks: Block[];
}

export interface DeckBanner {
  id: string;
  image: StoredImage;
  titles: string[];
  subtitles?: string[];
  deepLink: string;
}

interface Grid {
  columns: number;
  /** 0: as many as there are. */
  rows: number;
  query: Pick<ItemQuery, "keywords" | "categoryIds" | "designerIds" | "productIds">;
  order: ItemOrder;
  isRecentlyViewed?: boolean;
  hasFilter?: boolean;
  /** Goes on for as long as there are more; grids that fill the page always do. */
  isEndless?: boolean;
}

export type Block = { id: string; deepLink?: string } & (
  | { type: "slider"; banners: DeckBanner[]; height: number }
  | { type: "shortcuts"; banners: DeckBanner[] }
  | { type: "dividedBanners"; banners: DeckBanner[]; background: string }
  | { type: "image"; image: StoredImage }
  | { type: "headline"; text: string }
  | { type: "items"; title?: string; grid: Grid }
  /** Only for the store's web pages: the phone leaves both out. */
  | { type: "webSlider"; banners: DeckBanner[] }
  | { type: "link" }
);
