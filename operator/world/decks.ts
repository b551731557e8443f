import type { StoredImage } from "./images";
import type { ItemOrder, ItemQuery } from "./itemSearch";

/** A page made of blocks by the shop's editors: a tab of the home screen, or a campaign that a banner links to. */
export interface Deck {
  id: string;
  name: string;
  nameTag: string;
  kind: "home" | "campaign";
  isMain?: boolean;
  /** Opened instead of a page when the tab is pressed. */
  deepLink?: string;
  /** The tab shows a red dot until the user has opened it after this time. */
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
  /** 0: as many as needed. */
  rows: number;
  query: Pick<ItemQuery, "keywords" | "categoryIds" | "designerIds" | "productIds">;
  order: ItemOrder;
  isRecentlyViewed?: boolean;
  hasFilter?: boolean;
  /** Loads more while scrolling. Default for grids with `rows: 0`. */
  isEndless?: boolean;
}

export type Block = { id: string; deepLink?: string } & (
  | { type: "slider"; banners: DeckBanner[]; height: number }
  | { type: "shortcuts"; banners: DeckBanner[] }
  | { type: "dividedBanners"; banners: DeckBanner[]; background: string }
  | { type: "image"; image: StoredImage }
  | { type: "headline"; text: string }
  | { type: "items"; title?: string; grid: Grid }
  /** Only for the shop's web pages: the app ignores both. */
  | { type: "webSlider"; banners: DeckBanner[] }
  | { type: "link" }
);
