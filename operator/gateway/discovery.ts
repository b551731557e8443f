/*
 * Answers the operations for browsing and searching: items, decks, campaign sections, the
 * catalogue, sellers and keywords. Item searches go through itemPage with the whole context,
 * because their result depends on the viewer. Most other operations select entries from the
 * world's collections and turn each into a protocol record. The sort options and recommended
 * keywords are constant lists.
 */
import {
  DiscoveryListDecksRequest_Type as DeckSet,
  DiscoveryListDesignersRequest_UsageType as DesignerUsage,
  type DiscoverySearchItemsRequest,
  DiscoveryListPopularKeywordRankResult_ChangeType as RankChange,
  DiscoveryListCampaignSectionsRequest_Type as SectionSet,
} from "@/api/protocol/discovery";
import {
  SearchItemParams_OrderType as Order,
  SearchItemParams,
  SearchItemParams_SearchType,
} from "@/api/protocol/records/itemSearch";
import { campaignSections, findCampaignSection } from "../world/campaignSections";
import type { Deck } from "../world/decks";
import { type KeywordRank, keywordRanks } from "../world/keywordRanks";
import type { World } from "../world/world";
import type { GatewayContext, Operations } from "./context";
import { itemPage } from "./itemPages";
import { pageFor } from "./paging";
import { campaignSectionRecord } from "./records/campaignSections";
import { categoryRecord, designerRecord, lineupRecord, productRecord } from "./records/catalogue";
import { deckRecord } from "./records/decks";
import { sellerRecord } from "./records/sellers";

/**
 * The two price options share an order type and differ only in orderDesc, so an option is
 * identified by both values together.
 */
const SORT_OPTIONS = [
  { title: "최신순", orderType: Order.CREATED_AT, orderDesc: true, isDefault: true },
  { title: "추천순", orderType: Order.ENTRUST, orderDesc: true },
  { title: "인기순", orderType: Order.FOLLOW_COUNT, orderDesc: true },
  { title: "조회순", orderType: Order.VIEW_COUNT, orderDesc: true },
  { title: "할인율순", orderType: Order.DISCOUNT_PERCENTAGE, orderDesc: true },
  { title: "낮은 가격순", orderType: Order.PRICE_AMOUNT, orderDesc: false },
  { title: "높은 가격순", orderType: Order.PRICE_AMOUNT, orderDesc: true },
];

/**
 * The position in this list determines the id and priority sent to the app, so moving an entry
 * changes both.
 */
const RECOMMENDED_KEYWORDS = [
  { keyword: "샤넬 클래식" },
  { keyword: "에르메스 버킨" },
  { keyword: "첫 명품백", deepLink: { value: "vesk://decks/DK0000000102" } },
  { keyword: "빈티지 시계", deepLink: { value: "vesk://decks/DK0000000103" } },
  { keyword: "몽클레르" },
  { keyword: "트렌치코트" },
];

/**
 * Rank 1 is the top, so a smaller number is a rise. From 5 to 2 gives 3, sent as UP with a
 * difference of 3; from 2 to 5 gives -3, sent as DOWN with the same difference. New and unchanged
 * keywords carry no difference.
 */
function rankChange({ rank, previousRank }: KeywordRank) {
  if (previousRank === undefined) return { changeType: RankChange.NEW };
  const rise = previousRank - rank;
  if (rise === 0) return { changeType: RankChange.SAME };
  return { changeType: rise > 0 ? RankChange.UP : RankChange.DOWN, changeDiff: Math.abs(rise) };
}

/** The shop's web pages have the same tabs as the app. */
const DECK_KINDS: Record<number, Deck["kind"]> = {
  [DeckSet.APP_TAB]: "home",
  [DeckSet.WEB_TAB]: "home",
  [DeckSet.STAND_ALONE]: "campaign",
};

/**
 * A type without an entry in DECK_KINDS gives undefined, which equals no deck's kind, so the list
 * is empty instead of an error.
 */
const decksOfType = (type: number, { decks }: World) => decks.all.filter(({ kind }) => kind === DECK_KINDS[type]);

/**
 * A request without params searches with the default values of the message.
 */
function searchItems({ params = SearchItemParams.create() }: DiscoverySearchItemsRequest, context: GatewayContext) {
  return { result: itemPage(params, context) };
}

export const discoveryOperations = {
  discoverySearchItems: searchItems,
  discoverySearchPrimaryItems: searchItems,

  // The search type comes after the spread, so it replaces whatever the request contained. The
  // other parameters stay in force.
  discoveryListRecommendedItems: ({ params = SearchItemParams.create() }, context) => ({
    result: itemPage({ ...params, searchType: SearchItemParams_SearchType.RECOMMENDED_ITEM }, context),
  }),

  // An unknown id throws here, while discoveryGetCampaignSection answers an unknown id without a
  // datum.
  discoveryGetDeck: ({ deckId }, context) => ({ deck: deckRecord(context.world.decks.getOrThrow(deckId), context) }),

  /** Only the first tab contains its blocks. The app requests the others when they are opened. */
  discoveryListDecksForInit: ({ type }, context) => ({
    decks: decksOfType(type, context.world).map((deck) =>
      deckRecord(deck.isMain ? deck : { ...deck, blocks: [] }, context),
    ),
  }),

  // Selects the same decks in the same order as the operation above, but sends the blocks of all
  // of them.
  discoveryListDecks: ({ type }, context) => ({
    decks: decksOfType(type, context.world).map((deck) => deckRecord(deck, context)),
  }),

  discoveryGetCampaignSection({ id }, context) {
    const section = findCampaignSection(id);
    // The && keeps an unknown section undefined, so campaignSectionRecord runs only with a real
    // one.
    return { datum: section && campaignSectionRecord(section, context) };
  },

  discoveryListCampaignSections({ type }, context) {
    // Compares two booleans: HOME selects the sections on the home page, and any other type
    // selects all the rest.
    const sections = campaignSections.filter(({ isOnHome }) => isOnHome === (type === SectionSet.HOME));
    return { data: sections.map((section) => campaignSectionRecord(section, context)) };
  },

  // Only categories without a parent are listed at the top level.
  discoveryListCategories: (_request, { world }) => ({
    categories: world.categories.all.filter(({ parentId }) => parentId === undefined).map(categoryRecord),
  }),

  discoveryListLineups({ designerIds, categoryIds }, { world }) {
    // An empty list of ids sets no restriction. When both lists are filled, a lineup must fit
    // both, but one shared category is enough: a lineup in A and B fits a request for B and C.
    const lineups = world.lineups.all.filter(
      (lineup) =>
        (designerIds.length === 0 || designerIds.includes(lineup.designerId)) &&
        (categoryIds.length === 0 || lineup.categoryIds.some((id) => categoryIds.includes(id))),
    );
    return { lineups: lineups.map((lineup) => lineupRecord(world, lineup)) };
  },

  discoveryListProducts: (_request, { world }) => ({
    products: world.products.all.map((product) => productRecord(world, product)),
  }),

  discoveryGetProduct: ({ productId }, { world }) => ({
    product: productRecord(world, world.products.getOrThrow(productId)),
  }),

  discoveryListDesigners({ usageType }, { world }) {
    const showsAllBrands = usageType === DesignerUsage.ITEM_SEARCH_FILTER;
    // The copy is needed because sort works in place and would otherwise reorder the world's own
    // designers. Uses other than the search filter get just the main designers, in their stored
    // order.
    const designers = showsAllBrands
      ? [...world.designers.all].sort((one, other) => one.name.localeCompare(other.name))
      : world.designers.all.filter(({ isMain }) => isMain);
    return { designers: designers.map((designer) => designerRecord(world, designer)) };
  },

  discoveryListSortFilter: () => ({ result: SORT_OPTIONS }),

  discoveryListPopularKeywordRank(_request, { world }) {
    const { calculatedAt, ranks } = keywordRanks(world);
    // The fields are picked one by one, so previousRank is not sent itself; the app gets the
    // change calculated from it.
    const keywordRankRecords = ranks.map((row) => ({ rank: row.rank, keyword: row.keyword, ...rankChange(row) }));
    return { calculatedAt, keywordRanks: keywordRankRecords };
  },

  // Ids and priorities count from 1, so the first keyword becomes KR1 with priority 1.
  discoveryListKeywordRecommendations: () => ({
    keywordRecommendation: RECOMMENDED_KEYWORDS.map((recommendation, index) => ({
      ...recommendation,
      id: `KR${index + 1}`,
      priority: index + 1,
    })),
  }),

  discoveryGetSeller({ keyword, limitSize, nextToken }, { world }) {
    // An empty or blank keyword is part of every nickname, so it lists all active sellers with a
    // rank. The comparison is case-sensitive.
    const sellers = world.users.all.filter(
      ({ nickname, sellerLevel, status }) =>
        sellerLevel !== "UNRANKED" && status === "ACTIVE" && nickname.includes(keyword.trim()),
    );
    // A limit of 0 means that none was set, hence || instead of ??, which would keep the 0.
    const page = pageFor({ nextToken }, sellers, limitSize || 30);
    return {
      sellers: page.entries.map((seller) => sellerRecord(world, seller)),
      nextToken: page.nextToken,
    };
  },
} satisfies Operations;
