/*
 * Builds the pages of the app from decks: each deck becomes a record whose blocks come from
 * `blockRecords`. That function drops recently viewed grids without items, then expands each
 * remaining block into up to three records: a gap, a title and the block itself. `contentsOf`
 * supplies the part that depends on the block's type, and grids run an item search through
 * `itemGroup`. The deck's id and names are stamped on all resulting records at the end.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType,
  type DiscoveryGetDeckResult_Deck,
  type DiscoveryGetDeckResult_Deck_Block,
  type DiscoveryGetDeckResult_Deck_Block_Banner,
  DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type as GroupType,
  DiscoveryGetDeckResult_Deck_Block_TextLine_Align as TextAlign,
  DiscoveryGetDeckResult_Deck_Block_TextLine_FontType as TextFont,
} from "@/api/protocol/discovery";
import {
  SearchItemParams_ItemStatus as ItemStatus,
  SearchItemParams,
  SearchItemParams_OrderType,
  SearchItemParams_SearchType as SearchType,
} from "@/api/protocol/records/itemSearch";
import type { Block, Deck, DeckBanner } from "../../world/decks";
import type { World } from "../../world/world";
import type { GatewayContext } from "../context";
import { itemPage } from "../itemPages";
import { imageRecord } from "./images";

type Grid = Extract<Block, { type: "items" }>["grid"];

const CARDS_IN_A_ROW = 12;
const CARDS_IN_A_LIST = 20;

/**
 * Returns undefined rather than an empty link when there is no deep link, so the whole `link`
 * field stays unset.
 */
const linkTo = (deepLink: string | undefined) =>
  deepLink === undefined ? undefined : { deepLink: { value: deepLink } };

function bannerRecord(
  world: World,
  { id, image, titles, subtitles, deepLink }: DeckBanner,
): PartOf<DiscoveryGetDeckResult_Deck_Block_Banner> {
  return { id, nameTag: id, image: imageRecord(world, image), titles, subtitles, link: linkTo(deepLink) };
}

/** Contains the first page of items, and the query with which the app requests the next ones. */
function itemGroup(
  { columns, rows, query, order, isRecentlyViewed, hasFilter, isEndless = rows === 0 }: Grid,
  context: GatewayContext,
) {
  // These parameters both run the search for the first page and describe the grid. Zero rows means
  // a list without a fixed length, which starts with 20 cards; otherwise the limit is 12 per row,
  // so 3 rows ask for 36. Sorting is descending except by price, where the cheapest come first.
  const params = SearchItemParams.create({
    ...query,
    queries: query.keywords,
    statuses: [ItemStatus.PUBLISHED, ItemStatus.CONCLUDED],
    searchType: isRecentlyViewed ? SearchType.RECENTLY_VIEWED : SearchType.DEFAULT,
    orderType: SearchItemParams_OrderType[order],
    orderDesc: order !== "PRICE_AMOUNT",
    limit: { value: rows === 0 ? CARDS_IN_A_LIST : rows * CARDS_IN_A_ROW },
  });
  // `isEndless` defaults to true for zero rows, but a grid can set it explicitly, so a grid with
  // fixed rows may also load more.
  return {
    colSize: columns,
    rowSize: rows,
    enableFilter: hasFilter,
    enableAutoLoadMore: isEndless,
    type: isRecentlyViewed ? GroupType.RECENTLY_VIEWED : GroupType.FILTERED,
    designerIds: query.designerIds,
    categoryIds: query.categoryIds,
    itemGroup: itemPage(params, context),
  };
}

/** The fields that depend on the block's type. */
function contentsOf(block: Block, context: GatewayContext): PartOf<DiscoveryGetDeckResult_Deck_Block> {
  const { world } = context;
  // Block types without a `banners` property get an empty list, which their cases below don't use.
  const banners = "banners" in block ? block.banners.map((banner) => bannerRecord(world, banner)) : [];
  switch (block.type) {
    case "slider":
      return { type: BlockType.BANNER_SLIDER, banners, bannerHeightWidthRatio: { value: block.height } };
    case "shortcuts":
      return { type: BlockType.FIXED_SHORT_CUT, banners };
    case "dividedBanners":
      return { type: BlockType.DIVIDED_BANNER, banners, backgroundHexColor: block.background };
    case "image":
      return { type: BlockType.IMAGE, image: imageRecord(world, block.image) };
    case "headline": {
      const style = { height: 34, fontSize: 24, fontType: TextFont.NOTO_SERIF, align: TextAlign.CENTER };
      return { type: BlockType.TEXT_LINE, textLine: { ...style, content: block.text } };
    }
    case "items":
      return { type: BlockType.GRID_ITEMS, itemGroup: itemGroup(block.grid, context) };
    case "webSlider":
      return { type: BlockType.BANNER_SLIDER2, banners };
    case "link":
      return { type: BlockType.LINK };
  }
}

/** The app shows a grid's title as a separate block, which also has the link to all items. */
function headingOf(block: Block): PartOf<DiscoveryGetDeckResult_Deck_Block>[] {
  // Returns a list so that the caller can spread it: no entry for a block without a title, one
  // otherwise. The deep link is repeated on the grid's own record.
  if (block.type !== "items" || block.title === undefined) return [];
  const textLine = { content: block.title, height: 44, fontSize: 18, fontWeight: 600 };
  return [{ type: BlockType.TEXT_LINE, id: `${block.id}_TITLE`, link: linkTo(block.deepLink), textLine }];
}

const GAP = 32;

/** An empty text block that separates two blocks, as on the real pages. */
function gapAbove({ id }: Block): PartOf<DiscoveryGetDeckResult_Deck_Block> {
  return { type: BlockType.TEXT_LINE, id: `${id}_GAP`, textLine: { height: GAP } };
}

function hasContents(block: Block, context: GatewayContext): boolean {
  // Only recently viewed grids are searched here; other blocks stay even if they turn out empty. A
  // grid that passes is searched again in `contentsOf`.
  if (block.type !== "items" || !block.grid.isRecentlyViewed) return true;
  return Boolean(itemGroup(block.grid, context).itemGroup.items?.length);
}

/**
 * Blocks of these two types get no gap above them, though a block that follows them still does.
 */
const takesSpace = ({ type }: Block) => type !== "link" && type !== "webSlider";

export function blockRecords(deck: Deck, context: GatewayContext): PartOf<DiscoveryGetDeckResult_Deck_Block>[] {
  const { id: deckId, name: deckName, nameTag: deckNameTag } = deck;
  // Filtering comes first so that `index` counts only the blocks that remain: if an empty recently
  // viewed grid led the deck, the next block gets index 0 and no gap. The gap precedes the title,
  // which keeps a title next to its grid. The last step sets `nameTag` from each record's own id,
  // so gaps and titles have distinct tags such as `a_GAP` and `a_TITLE` for block `a`.
  return deck.blocks
    .filter((block) => hasContents(block, context))
    .flatMap((block, index) => [
      ...(index > 0 && takesSpace(block) ? [gapAbove(block)] : []),
      ...headingOf(block),
      { ...contentsOf(block, context), id: block.id, link: linkTo(block.deepLink) },
    ])
    .map((block) => ({ ...block, nameTag: block.id, deckId, deckName, deckNameTag }));
}

export function deckRecord(deck: Deck, context: GatewayContext): PartOf<DiscoveryGetDeckResult_Deck> {
  const { id, name, nameTag, isMain, deepLink, highlightAt } = deck;
  // Unlike a block, a deck has a `link` object even without a deep link, because spreading
  // undefined adds nothing.
  return {
    id,
    name,
    nameTag,
    highlightAt,
    link: { ...linkTo(deepLink), urlLink: isMain ? { value: "MAIN" } : undefined },
    blocks: blockRecords(deck, context),
  };
}
