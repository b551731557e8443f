/*
 * Declares the schemas behind browsing: item search, sellers, decks of content blocks, filter
 * choices, keyword ranks and recommendations, product prices and campaign sections. Enumerations
 * come first, then the leaf messages that use them, then the messages that contain those, because
 * every constant named in a field map must already be initialized when message() is called. Types
 * are derived from the constants and share their names. Several results reuse a schema named after
 * another operation, so a change to a deck or a price point can reach more than one response. Look
 * up enumeration values by their own constant, since equal member names do not guarantee equal
 * numbers.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, double, int32, string, uint32, uint64 } from "@/api/gateway/kinds";
import { LinkDto } from "./records/banner";
import { CampaignSectionDto } from "./records/campaignSection";
import { CategoryDto, DesignerDto, LineupDto, ProductDto } from "./records/catalogue";
import { ImageDto } from "./records/image";
import { ItemDto_Condition } from "./records/item";
import { SearchItemParams, SearchItemParams_OrderType, SearchItemResult } from "./records/itemSearch";
import { PriceDto } from "./records/price";
import { TargetFilterDto } from "./records/targetFilter";
import { UserDto } from "./records/user";
import { DoubleValue, StringValue, UInt64Value } from "./records/values";

/**
 * The prefix stays apart from the schema names: message() receives the bare name, such as
 * DiscoverySearchItemsRequest.
 */
export const protobufPackage = "com.tarvelon.vesk.protocol.external.discovery";

/**
 * The general search, the recommended list and the primary search each wrap the same
 * SearchItemParams in field 1. A new criterion added to that record reaches all three requests at
 * once.
 */
export const DiscoverySearchItemsRequest = message("DiscoverySearchItemsRequest", {
  params: [1, SearchItemParams],
});
export type DiscoverySearchItemsRequest = RecordOf<typeof DiscoverySearchItemsRequest>;

export const DiscoveryListRecommendedItemsRequest = message("DiscoveryListRecommendedItemsRequest", {
  params: [1, SearchItemParams],
});
export type DiscoveryListRecommendedItemsRequest = RecordOf<typeof DiscoveryListRecommendedItemsRequest>;

export const DiscoverySearchPrimaryItemsRequest = message("DiscoverySearchPrimaryItemsRequest", {
  params: [1, SearchItemParams],
});
export type DiscoverySearchPrimaryItemsRequest = RecordOf<typeof DiscoverySearchPrimaryItemsRequest>;

/**
 * All three search results likewise hold one SearchItemResult in field 1, so paging or totals are
 * to be read inside result and not on this outer message.
 */
export const DiscoverySearchItemsResult = message("DiscoverySearchItemsResult", {
  result: [1, SearchItemResult],
});
export type DiscoverySearchItemsResult = RecordOf<typeof DiscoverySearchItemsResult>;

export const DiscoveryListRecommendedItemsResult = message("DiscoveryListRecommendedItemsResult", {
  result: [1, SearchItemResult],
});
export type DiscoveryListRecommendedItemsResult = RecordOf<typeof DiscoveryListRecommendedItemsResult>;

export const DiscoverySearchPrimaryItemsResult = message("DiscoverySearchPrimaryItemsResult", {
  result: [1, SearchItemResult],
});
export type DiscoverySearchPrimaryItemsResult = RecordOf<typeof DiscoverySearchPrimaryItemsResult>;

/**
 * Paging fields are numbered from 200, apart from the search field. limitSize is a signed int32,
 * so the kind alone does not exclude zero or negative sizes.
 */
export const DiscoveryGetSellerRequest = message("DiscoveryGetSellerRequest", {
  keyword: [1, string],
  nextToken: [200, StringValue],
  limitSize: [201, int32],
});
export type DiscoveryGetSellerRequest = RecordOf<typeof DiscoveryGetSellerRequest>;

/**
 * The counts sit next to the user record, not inside it, so code that passes on only seller loses
 * them.
 */
export const DiscoveryGetSellerResult_Seller = message("DiscoveryGetSellerResult_Seller", {
  seller: [1, UserDto],
  displayedItemCount: [2, uint64],
  soldItemCount: [3, uint64],
});
export type DiscoveryGetSellerResult_Seller = RecordOf<typeof DiscoveryGetSellerResult_Seller>;

/**
 * Despite the singular Get in the name, the result is a list with a token, to be continued by a
 * request carrying that token in its own field 200.
 */
export const DiscoveryGetSellerResult = message("DiscoveryGetSellerResult", {
  sellers: [1, repeated(DiscoveryGetSellerResult_Seller)],
  nextToken: [200, StringValue],
});
export type DiscoveryGetSellerResult = RecordOf<typeof DiscoveryGetSellerResult>;

export const DiscoveryGetDeckRequest = message("DiscoveryGetDeckRequest", {
  deckId: [1, string],
});
export type DiscoveryGetDeckRequest = RecordOf<typeof DiscoveryGetDeckRequest>;

/**
 * Written order and value differ: BANNER_SLIDER2 stands fourth but is 7, and FIXED_SHORT_CUT
 * follows it with 3. Never derive a value from the position; with 0 to 7 taken, the next free
 * number is 8.
 */
export const DiscoveryGetDeckResult_Deck_Block_BlockType = enumeration({
  IMAGE: 0,
  TEXT_LINE: 1,
  BANNER_SLIDER: 2,
  BANNER_SLIDER2: 7,
  FIXED_SHORT_CUT: 3,
  DIVIDED_BANNER: 4,
  GRID_ITEMS: 5,
  LINK: 6,
});
export type DiscoveryGetDeckResult_Deck_Block_BlockType = ValueOf<typeof DiscoveryGetDeckResult_Deck_Block_BlockType>;
export const [discoveryGetDeckResult_Deck_Block_BlockTypeFromJSON, discoveryGetDeckResult_Deck_Block_BlockTypeToJSON] =
  converters(DiscoveryGetDeckResult_Deck_Block_BlockType);

/**
 * Titles and subtitles are two separate lists, so nothing in the schema guarantees equal lengths;
 * check the index before pairing them. fromAt and toAt are wrapped, which lets an open bound be
 * told from the value 0. Blocks, decks and keyword recommendations use the same two numbers, 100
 * and 101, for this pair.
 */
export const DiscoveryGetDeckResult_Deck_Block_Banner = message("DiscoveryGetDeckResult_Deck_Block_Banner", {
  id: [1, string],
  nameTag: [2, string],
  image: [3, ImageDto],
  titles: [4, repeated(string)],
  subtitles: [5, repeated(string)],
  link: [6, LinkDto],
  adminDeckId: [7, StringValue],
  adminDeckName: [8, StringValue],
  adminDeckNameTag: [9, StringValue],
  targetFilter: [10, TargetFilterDto],
  fromAt: [100, UInt64Value],
  toAt: [101, UInt64Value],
});
export type DiscoveryGetDeckResult_Deck_Block_Banner = RecordOf<typeof DiscoveryGetDeckResult_Deck_Block_Banner>;

/**
 * Belongs to the item group inside a block, not to the block's own BlockType: the number 1 means
 * FILTERED here and TEXT_LINE there.
 */
export const DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type = enumeration({
  PICKED: 0,
  FILTERED: 1,
  RECENTLY_VIEWED: 2,
  AI_AWS: 3,
  AI_NAVER: 4,
});
export type DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type = ValueOf<
  typeof DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type
>;
/**
 * Both functions come from one converters() call, so the JSON form and the numeric form rest on
 * the same member table.
 */
export const [
  discoveryGetDeckResult_Deck_Block_ItemGroup_TypeFromJSON,
  discoveryGetDeckResult_Deck_Block_ItemGroup_TypeToJSON,
] = converters(DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type);

/** The fields are in the order in which they are written, not sorted by number. */
export const DiscoveryGetDeckResult_Deck_Block_ItemGroup = message("DiscoveryGetDeckResult_Deck_Block_ItemGroup", {
  colSize: [1, uint32],
  rowSize: [2, uint32],
  enableFilter: [3, bool],
  enableAutoLoadMore: [4, bool],
  itemGroup: [5, SearchItemResult],
  type: [6, DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type],
  itemResult: [7, SearchItemResult],
  productIds: [14, repeated(string)],
  excludeProductIds: [16, repeated(string)],
  designerIds: [8, repeated(string)],
  excludeDesignerIds: [17, repeated(string)],
  categoryIds: [9, repeated(string)],
  excludeCategoryIds: [18, repeated(string)],
  highlightedItemIds: [10, repeated(string)],
  shuffledItemIds0: [11, repeated(string)],
  shuffledItemIds1: [12, repeated(string)],
  conditions: [15, repeated(string)],
  excludeConditions: [19, repeated(string)],
  sellerIds: [20, repeated(string)],
  searchKeywords: [21, repeated(string)],
  minPriceAmount: [22, UInt64Value],
  maxPriceAmount: [23, UInt64Value],
  lastShuffledAt: [13, uint64],
});
/**
 * Four filters have an include and an exclude list, with numbers that are not adjacent: products
 * 14 and 16, designers 8 and 17, categories 9 and 18, conditions 15 and 19. Numbers 1 to 23 are
 * all taken, so a new field starts at 24. The conditions are plain strings here, unlike the
 * ItemDto_Condition used by the price requests. The price bounds are wrapped, so no limit differs
 * from a limit of 0.
 */
export type DiscoveryGetDeckResult_Deck_Block_ItemGroup = RecordOf<typeof DiscoveryGetDeckResult_Deck_Block_ItemGroup>;

/**
 * Declared ahead of the text line because its field map reads this constant as soon as the module
 * loads.
 */
export const DiscoveryGetDeckResult_Deck_Block_TextLine_Align = enumeration({ LEFT: 0, CENTER: 1, RIGHT: 2 });
export type DiscoveryGetDeckResult_Deck_Block_TextLine_Align = ValueOf<
  typeof DiscoveryGetDeckResult_Deck_Block_TextLine_Align
>;
export const [
  discoveryGetDeckResult_Deck_Block_TextLine_AlignFromJSON,
  discoveryGetDeckResult_Deck_Block_TextLine_AlignToJSON,
] = converters(DiscoveryGetDeckResult_Deck_Block_TextLine_Align);

/**
 * The value is a number, so a renderer has to map it to a font family itself; the member names are
 * not font family strings.
 */
export const DiscoveryGetDeckResult_Deck_Block_TextLine_FontType = enumeration({
  PRETENDARD: 0,
  NOTO_SERIF: 1,
  ADDINGTON_CF: 2,
});
export type DiscoveryGetDeckResult_Deck_Block_TextLine_FontType = ValueOf<
  typeof DiscoveryGetDeckResult_Deck_Block_TextLine_FontType
>;
export const [
  discoveryGetDeckResult_Deck_Block_TextLine_FontTypeFromJSON,
  discoveryGetDeckResult_Deck_Block_TextLine_FontTypeToJSON,
] = converters(DiscoveryGetDeckResult_Deck_Block_TextLine_FontType);

/**
 * fontHexColor is a plain string while backgroundHexColor is wrapped, so only the background can
 * be recognized as not set. height is signed, whereas fontSize and fontWeight are unsigned.
 */
export const DiscoveryGetDeckResult_Deck_Block_TextLine = message("DiscoveryGetDeckResult_Deck_Block_TextLine", {
  align: [1, DiscoveryGetDeckResult_Deck_Block_TextLine_Align],
  content: [2, string],
  height: [3, int32],
  fontType: [4, DiscoveryGetDeckResult_Deck_Block_TextLine_FontType],
  fontSize: [5, uint32],
  fontWeight: [6, uint32],
  fontHexColor: [7, string],
  backgroundHexColor: [8, StringValue],
});
export type DiscoveryGetDeckResult_Deck_Block_TextLine = RecordOf<typeof DiscoveryGetDeckResult_Deck_Block_TextLine>;

/** The fields are in the order in which they are written, not sorted by number. */
export const DiscoveryGetDeckResult_Deck_Block = message("DiscoveryGetDeckResult_Deck_Block", {
  id: [1, string],
  type: [2, DiscoveryGetDeckResult_Deck_Block_BlockType],
  link: [3, LinkDto],
  banners: [4, repeated(DiscoveryGetDeckResult_Deck_Block_Banner)],
  bannerHeightWidthRatio: [11, DoubleValue],
  image: [5, ImageDto],
  itemGroup: [6, DiscoveryGetDeckResult_Deck_Block_ItemGroup],
  textLine: [7, DiscoveryGetDeckResult_Deck_Block_TextLine],
  nameTag: [8, string],
  backgroundHexColor: [9, string],
  targetFilter: [10, TargetFilterDto],
  deckId: [50, string],
  deckName: [51, string],
  deckNameTag: [52, string],
  fromAt: [100, UInt64Value],
  toAt: [101, UInt64Value],
});
/**
 * One message serves every block type: link, banners, image, itemGroup and textLine sit side by
 * side, and type is the discriminator. The schema does not tie them together, so check that the
 * expected part exists before using it. deckId, deckName and deckNameTag repeat the parent's data,
 * which lets a block be handled away from its deck. backgroundHexColor is a plain string here but
 * wrapped in the text line.
 */
export type DiscoveryGetDeckResult_Deck_Block = RecordOf<typeof DiscoveryGetDeckResult_Deck_Block>;

/**
 * The list of blocks is field 50, leaving 8 to 49 free for further deck properties. The deck and
 * each of its blocks and banners have their own targetFilter and time bounds, so a visible deck
 * says nothing about a single block in it.
 */
export const DiscoveryGetDeckResult_Deck = message("DiscoveryGetDeckResult_Deck", {
  id: [1, string],
  nameTag: [2, string],
  link: [3, LinkDto],
  highlightAt: [4, uint64],
  name: [5, string],
  description: [6, StringValue],
  targetFilter: [7, TargetFilterDto],
  blocks: [50, repeated(DiscoveryGetDeckResult_Deck_Block)],
  fromAt: [100, UInt64Value],
  toAt: [101, UInt64Value],
});
export type DiscoveryGetDeckResult_Deck = RecordOf<typeof DiscoveryGetDeckResult_Deck>;

/**
 * Wraps one deck; the two list results below use the same deck schema as their element, so a list
 * entry has the full shape, blocks included.
 */
export const DiscoveryGetDeckResult = message("DiscoveryGetDeckResult", {
  deck: [1, DiscoveryGetDeckResult_Deck],
});
export type DiscoveryGetDeckResult = RecordOf<typeof DiscoveryGetDeckResult>;

/**
 * The value 2 is skipped: STAND_ALONE is third in the list but encoded as 3. An index into the
 * member names would therefore give the wrong number.
 */
export const DiscoveryListDecksForInitRequest_Type = enumeration({ APP_TAB: 0, WEB_TAB: 1, STAND_ALONE: 3 });
export type DiscoveryListDecksForInitRequest_Type = ValueOf<typeof DiscoveryListDecksForInitRequest_Type>;
export const [discoveryListDecksForInitRequest_TypeFromJSON, discoveryListDecksForInitRequest_TypeToJSON] = converters(
  DiscoveryListDecksForInitRequest_Type,
);

export const DiscoveryListDecksForInitRequest = message("DiscoveryListDecksForInitRequest", {
  type: [1, DiscoveryListDecksForInitRequest_Type],
});
export type DiscoveryListDecksForInitRequest = RecordOf<typeof DiscoveryListDecksForInitRequest>;

/**
 * Carries no token or count, so the decks arrive as one list without paging.
 */
export const DiscoveryListDecksForInitResult = message("DiscoveryListDecksForInitResult", {
  decks: [1, repeated(DiscoveryGetDeckResult_Deck)],
});
export type DiscoveryListDecksForInitResult = RecordOf<typeof DiscoveryListDecksForInitResult>;

/**
 * Repeats the members and numbers of the init request's type, gap included, as a separate
 * constant. A tab type added there has to be added here as well before this request can name it.
 */
export const DiscoveryListDecksRequest_Type = enumeration({ APP_TAB: 0, WEB_TAB: 1, STAND_ALONE: 3 });
export type DiscoveryListDecksRequest_Type = ValueOf<typeof DiscoveryListDecksRequest_Type>;
export const [discoveryListDecksRequest_TypeFromJSON, discoveryListDecksRequest_TypeToJSON] =
  converters(DiscoveryListDecksRequest_Type);

export const DiscoveryListDecksRequest = message("DiscoveryListDecksRequest", {
  type: [1, DiscoveryListDecksRequest_Type],
});
export type DiscoveryListDecksRequest = RecordOf<typeof DiscoveryListDecksRequest>;

/**
 * Has the same shape as the init result, so code that renders decks can accept either.
 */
export const DiscoveryListDecksResult = message("DiscoveryListDecksResult", {
  decks: [1, repeated(DiscoveryGetDeckResult_Deck)],
});
export type DiscoveryListDecksResult = RecordOf<typeof DiscoveryListDecksResult>;

/**
 * A single member with the value 0 still gets its own enumeration and converters, so further
 * usages can be added without changing the kind of the field.
 */
export const DiscoveryListCategoriesRequest_UsageType = enumeration({ ITEM_SEARCH_FILTER: 0 });
export type DiscoveryListCategoriesRequest_UsageType = ValueOf<typeof DiscoveryListCategoriesRequest_UsageType>;
export const [discoveryListCategoriesRequest_UsageTypeFromJSON, discoveryListCategoriesRequest_UsageTypeToJSON] =
  converters(DiscoveryListCategoriesRequest_UsageType);

export const DiscoveryListCategoriesRequest = message("DiscoveryListCategoriesRequest", {
  usageType: [1, DiscoveryListCategoriesRequest_UsageType],
});
export type DiscoveryListCategoriesRequest = RecordOf<typeof DiscoveryListCategoriesRequest>;

/**
 * Returns a flat field of CategoryDto entries; any nesting of categories has to come from that
 * record.
 */
export const DiscoveryListCategoriesResult = message("DiscoveryListCategoriesResult", {
  categories: [1, repeated(CategoryDto)],
});
export type DiscoveryListCategoriesResult = RecordOf<typeof DiscoveryListCategoriesResult>;

export const DiscoveryListLineupsRequest_UsageType = enumeration({ ITEM_SEARCH_FILTER: 0 });
export type DiscoveryListLineupsRequest_UsageType = ValueOf<typeof DiscoveryListLineupsRequest_UsageType>;
export const [discoveryListLineupsRequest_UsageTypeFromJSON, discoveryListLineupsRequest_UsageTypeToJSON] = converters(
  DiscoveryListLineupsRequest_UsageType,
);

/**
 * Unlike the category and designer requests, this one can also be narrowed by designers and
 * categories. In protobuf a repeated field has no separate unset state, so an empty list and an
 * omitted one look the same.
 */
export const DiscoveryListLineupsRequest = message("DiscoveryListLineupsRequest", {
  usageType: [1, DiscoveryListLineupsRequest_UsageType],
  designerIds: [10, repeated(string)],
  categoryIds: [11, repeated(string)],
});
export type DiscoveryListLineupsRequest = RecordOf<typeof DiscoveryListLineupsRequest>;

export const DiscoveryListLineupsResult = message("DiscoveryListLineupsResult", {
  lineups: [1, repeated(LineupDto)],
});
export type DiscoveryListLineupsResult = RecordOf<typeof DiscoveryListLineupsResult>;

/**
 * Here ITEM_SEARCH_FILTER is 1, but in the category and lineup enumerations it is 0. Passing one
 * of those values to the designer request would ask for ITEM_SEARCH_FILTER_HIGHLIGHT, so take the
 * number from this constant.
 */
export const DiscoveryListDesignersRequest_UsageType = enumeration({
  ITEM_SEARCH_FILTER_HIGHLIGHT: 0,
  ITEM_SEARCH_FILTER: 1,
});
export type DiscoveryListDesignersRequest_UsageType = ValueOf<typeof DiscoveryListDesignersRequest_UsageType>;
export const [discoveryListDesignersRequest_UsageTypeFromJSON, discoveryListDesignersRequest_UsageTypeToJSON] =
  converters(DiscoveryListDesignersRequest_UsageType);

export const DiscoveryListDesignersRequest = message("DiscoveryListDesignersRequest", {
  usageType: [1, DiscoveryListDesignersRequest_UsageType],
});
export type DiscoveryListDesignersRequest = RecordOf<typeof DiscoveryListDesignersRequest>;

export const DiscoveryListDesignersResult = message("DiscoveryListDesignersResult", {
  designers: [1, repeated(DesignerDto)],
});
export type DiscoveryListDesignersResult = RecordOf<typeof DiscoveryListDesignersResult>;

/**
 * Also used by the popular keyword request further down, so a member added here becomes a possible
 * value in both requests.
 */
export const DiscoveryListSortFilterRequest_DisplayType = enumeration({ SEARCH_ITEM: 0 });
export type DiscoveryListSortFilterRequest_DisplayType = ValueOf<typeof DiscoveryListSortFilterRequest_DisplayType>;
export const [discoveryListSortFilterRequest_DisplayTypeFromJSON, discoveryListSortFilterRequest_DisplayTypeToJSON] =
  converters(DiscoveryListSortFilterRequest_DisplayType);

/**
 * The block id is wrapped and so can be left out, which keeps a request for the general options
 * distinct from one that names a block.
 */
export const DiscoveryListSortFilterRequest = message("DiscoveryListSortFilterRequest", {
  displayType: [1, DiscoveryListSortFilterRequest_DisplayType],
  adminBlockId: [2, StringValue],
});
export type DiscoveryListSortFilterRequest = RecordOf<typeof DiscoveryListSortFilterRequest>;

/**
 * One entry joins a label with the order type and direction to put into a search. isDefault is a
 * flag on each entry, so the schema does not ensure that exactly one is set; a reader should cope
 * with none or several.
 */
export const DiscoveryListSortFilterResult_SortFilter = message("DiscoveryListSortFilterResult_SortFilter", {
  title: [1, string],
  orderType: [2, SearchItemParams_OrderType],
  orderDesc: [3, bool],
  isDefault: [4, bool],
});
export type DiscoveryListSortFilterResult_SortFilter = RecordOf<typeof DiscoveryListSortFilterResult_SortFilter>;

/**
 * The field named result is the list itself, so entries are read from result directly and not from
 * a nested object.
 */
export const DiscoveryListSortFilterResult = message("DiscoveryListSortFilterResult", {
  result: [1, repeated(DiscoveryListSortFilterResult_SortFilter)],
});
export type DiscoveryListSortFilterResult = RecordOf<typeof DiscoveryListSortFilterResult>;

/**
 * Borrows DisplayType from the sort filter request instead of declaring its own, which is why the
 * two must be changed with both uses in mind.
 */
export const DiscoveryListPopularKeywordRankRequest = message("DiscoveryListPopularKeywordRankRequest", {
  displayType: [1, DiscoveryListSortFilterRequest_DisplayType],
});
export type DiscoveryListPopularKeywordRankRequest = RecordOf<typeof DiscoveryListPopularKeywordRankRequest>;

/**
 * The direction of a rank change is a value of its own, with NEW separate from SAME, so a keyword
 * without an earlier rank need not be shown as unchanged.
 */
export const DiscoveryListPopularKeywordRankResult_ChangeType = enumeration({ NEW: 0, UP: 1, DOWN: 2, SAME: 3 });
export type DiscoveryListPopularKeywordRankResult_ChangeType = ValueOf<
  typeof DiscoveryListPopularKeywordRankResult_ChangeType
>;
export const [
  discoveryListPopularKeywordRankResult_ChangeTypeFromJSON,
  discoveryListPopularKeywordRankResult_ChangeTypeToJSON,
] = converters(DiscoveryListPopularKeywordRankResult_ChangeType);

/**
 * changeDiff is a signed int32 next to changeType. The kind allows a negative number, so take the
 * direction from changeType and do not rely on the sign.
 */
export const DiscoveryListPopularKeywordRankResult_KeywordRank = message(
  "DiscoveryListPopularKeywordRankResult_KeywordRank",
  {
    rank: [1, int32],
    keyword: [2, string],
    changeType: [3, DiscoveryListPopularKeywordRankResult_ChangeType],
    changeDiff: [4, int32],
  },
);
export type DiscoveryListPopularKeywordRankResult_KeywordRank = RecordOf<
  typeof DiscoveryListPopularKeywordRankResult_KeywordRank
>;

/**
 * The ranks are field 2, and field 1 is not in use. Moving them to 1 would make an encoded list
 * unreadable to a peer that expects number 2.
 */
export const DiscoveryListPopularKeywordRankResult = message("DiscoveryListPopularKeywordRankResult", {
  keywordRanks: [2, repeated(DiscoveryListPopularKeywordRankResult_KeywordRank)],
  calculatedAt: [100, uint64],
});
export type DiscoveryListPopularKeywordRankResult = RecordOf<typeof DiscoveryListPopularKeywordRankResult>;

/**
 * No fields, so the caller has no way to filter or page the recommendations through this request.
 */
export const DiscoveryListKeywordRecommendationsRequest = message("DiscoveryListKeywordRecommendationsRequest", {});
export type DiscoveryListKeywordRecommendationsRequest = RecordOf<typeof DiscoveryListKeywordRecommendationsRequest>;

/**
 * designerIds, categoryIds and productIds have plural names but are each one wrapped string, not
 * repeated(string) as in the item group. Code that treats them as arrays would iterate over
 * characters or fail. The numeric priority and highlightAt are plain, while the time bounds are
 * wrapped and may be absent.
 */
export const DiscoveryGetKeywordRecommendationResult_KeywordRecommendation = message(
  "DiscoveryGetKeywordRecommendationResult_KeywordRecommendation",
  {
    id: [1, string],
    keyword: [2, string],
    designerIds: [3, StringValue],
    categoryIds: [4, StringValue],
    productIds: [5, StringValue],
    nameTag: [6, string],
    priority: [7, uint64],
    deepLink: [8, StringValue],
    targetFilter: [9, TargetFilterDto],
    highlightAt: [10, uint64],
    fromAt: [100, UInt64Value],
    toAt: [101, UInt64Value],
  },
);
export type DiscoveryGetKeywordRecommendationResult_KeywordRecommendation = RecordOf<
  typeof DiscoveryGetKeywordRecommendationResult_KeywordRecommendation
>;

/**
 * The field name is singular although it holds a list, and its element schema is named after the
 * Get operation. Renaming the property would affect every reader of the derived type.
 */
export const DiscoveryListKeywordRecommendationsResult = message("DiscoveryListKeywordRecommendationsResult", {
  keywordRecommendation: [1, repeated(DiscoveryGetKeywordRecommendationResult_KeywordRecommendation)],
});
export type DiscoveryListKeywordRecommendationsResult = RecordOf<typeof DiscoveryListKeywordRecommendationsResult>;

export const DiscoveryGetKeywordRecommendationRequest = message("DiscoveryGetKeywordRecommendationRequest", {
  keywordRecommendationId: [1, string],
});
export type DiscoveryGetKeywordRecommendationRequest = RecordOf<typeof DiscoveryGetKeywordRecommendationRequest>;

export const DiscoveryGetKeywordRecommendationResult = message("DiscoveryGetKeywordRecommendationResult", {});
export type DiscoveryGetKeywordRecommendationResult = RecordOf<typeof DiscoveryGetKeywordRecommendationResult>;

/**
 * The numbers do not follow the length of the period: SIX_MONTH is 4 and ONE_YEAR is 1, so
 * comparing 4 > 1 would rank six months above a year. Use an explicit table for sorting or date
 * arithmetic.
 */
export const DiscoveryGetProductPriceRequest_Duration = enumeration({
  WHOLE: 0,
  ONE_YEAR: 1,
  THREE_MONTH: 2,
  ONE_MONTH: 3,
  SIX_MONTH: 4,
});
export type DiscoveryGetProductPriceRequest_Duration = ValueOf<typeof DiscoveryGetProductPriceRequest_Duration>;
export const [discoveryGetProductPriceRequest_DurationFromJSON, discoveryGetProductPriceRequest_DurationToJSON] =
  converters(DiscoveryGetProductPriceRequest_Duration);

/**
 * Several conditions can be sent at once, as ItemDto_Condition values and not as the strings used
 * in the item group.
 */
export const DiscoveryGetProductPriceRequest = message("DiscoveryGetProductPriceRequest", {
  productId: [1, string],
  duration: [2, DiscoveryGetProductPriceRequest_Duration],
  itemConditions: [3, repeated(ItemDto_Condition)],
});
export type DiscoveryGetProductPriceRequest = RecordOf<typeof DiscoveryGetProductPriceRequest>;

/**
 * Mirrors the other Duration member by member, including SIX_MONTH as 4. The constants are
 * independent, so keep them equal if one value is to serve both requests.
 */
export const DiscoveryGetProductPriceWithoutStatsRequest_Duration = enumeration({
  WHOLE: 0,
  ONE_YEAR: 1,
  THREE_MONTH: 2,
  ONE_MONTH: 3,
  SIX_MONTH: 4,
});
export type DiscoveryGetProductPriceWithoutStatsRequest_Duration = ValueOf<
  typeof DiscoveryGetProductPriceWithoutStatsRequest_Duration
>;
export const [
  discoveryGetProductPriceWithoutStatsRequest_DurationFromJSON,
  discoveryGetProductPriceWithoutStatsRequest_DurationToJSON,
] = converters(DiscoveryGetProductPriceWithoutStatsRequest_Duration);

/**
 * Takes the same three fields as the request with stats; the difference lies in the result, which
 * holds raw item rows in place of prepared prices and points.
 */
export const DiscoveryGetProductPriceWithoutStatsRequest = message("DiscoveryGetProductPriceWithoutStatsRequest", {
  productId: [1, string],
  duration: [2, DiscoveryGetProductPriceWithoutStatsRequest_Duration],
  itemConditions: [3, repeated(ItemDto_Condition)],
});
export type DiscoveryGetProductPriceWithoutStatsRequest = RecordOf<typeof DiscoveryGetProductPriceWithoutStatsRequest>;

/**
 * The payment day is a string here, whereas the rows of the result without stats have paidAt as a
 * uint64, so the two need different parsing.
 */
export const DiscoveryGetProductPriceResult_SoldItemPrice = message("DiscoveryGetProductPriceResult_SoldItemPrice", {
  name: [1, string],
  price: [2, PriceDto],
  condition: [3, ItemDto_Condition],
  paidAtDate: [4, string],
});
export type DiscoveryGetProductPriceResult_SoldItemPrice = RecordOf<
  typeof DiscoveryGetProductPriceResult_SoldItemPrice
>;

/**
 * Used in two ways by the price result: directly as storePriceStatsPoints, and grouped by
 * condition inside priceStats.
 */
export const DiscoveryGetProductPriceResult_StatsPoint = message("DiscoveryGetProductPriceResult_StatsPoint", {
  date: [1, string],
  x: [2, uint32],
  y: [3, double],
  isPurchase: [4, bool],
});
export type DiscoveryGetProductPriceResult_StatsPoint = RecordOf<typeof DiscoveryGetProductPriceResult_StatsPoint>;

/**
 * Pairs one condition with its list of points. The outer list is not keyed, so finding the series
 * for a condition means searching the entries, and the schema alone does not exclude a repeated
 * condition.
 */
export const DiscoveryGetProductPriceResult_PriceStatsPoint = message(
  "DiscoveryGetProductPriceResult_PriceStatsPoint",
  {
    condition: [1, ItemDto_Condition],
    priceStatsPoints: [2, repeated(DiscoveryGetProductPriceResult_StatsPoint)],
  },
);
export type DiscoveryGetProductPriceResult_PriceStatsPoint = RecordOf<
  typeof DiscoveryGetProductPriceResult_PriceStatsPoint
>;

/**
 * Minimum, average and maximum are full PriceDto records, but their numbers are 3, 7 and 8, so
 * they are not neighbours. priceStats is a list of groups, while storePriceStatsPoints is a flat
 * list of points; code that draws one cannot take the other unchanged.
 */
export const DiscoveryGetProductPriceResult = message("DiscoveryGetProductPriceResult", {
  image: [1, ImageDto],
  name: [2, string],
  minPrice: [3, PriceDto],
  soldItemPrices: [4, repeated(DiscoveryGetProductPriceResult_SoldItemPrice)],
  storePriceStatsPoints: [5, repeated(DiscoveryGetProductPriceResult_StatsPoint)],
  priceStats: [6, repeated(DiscoveryGetProductPriceResult_PriceStatsPoint)],
  averagePrice: [7, PriceDto],
  maxPrice: [8, PriceDto],
  designer: [9, DesignerDto],
  calculatedAt: [100, uint64],
});
export type DiscoveryGetProductPriceResult = RecordOf<typeof DiscoveryGetProductPriceResult>;

/**
 * Amounts are bare uint64 values without the PriceDto used elsewhere, so formatting is left to the
 * reader. consignmentId is a plain string, which makes isConsignment the field to test before
 * relying on it.
 */
export const DiscoveryGetProductPriceWithoutStatsResult_Item = message(
  "DiscoveryGetProductPriceWithoutStatsResult_Item",
  {
    isConsignment: [1, bool],
    condition: [2, ItemDto_Condition],
    confirmCostAmount: [3, uint64],
    firstProposalCostAmount: [4, uint64],
    priceAmount: [5, uint64],
    consignmentId: [6, string],
    originPriceAmount: [7, uint64],
    paidAt: [8, uint64],
    publishedAt: [9, uint64],
    productId: [10, string],
  },
);
export type DiscoveryGetProductPriceWithoutStatsResult_Item = RecordOf<
  typeof DiscoveryGetProductPriceWithoutStatsResult_Item
>;

/**
 * item is a list despite its singular name and is encoded as field 3, with 1 and 2 left unused. No
 * minimum or average is included, so a caller has to compute such figures from the rows and handle
 * an empty list before dividing.
 */
export const DiscoveryGetProductPriceWithoutStatsResult = message("DiscoveryGetProductPriceWithoutStatsResult", {
  item: [3, repeated(DiscoveryGetProductPriceWithoutStatsResult_Item)],
  calculatedAt: [100, uint64],
});
export type DiscoveryGetProductPriceWithoutStatsResult = RecordOf<typeof DiscoveryGetProductPriceWithoutStatsResult>;

/**
 * Takes no designer id: the result is meant to be searched or filtered on the caller's side.
 */
export const DiscoveryListDesignerPricesRequest = message("DiscoveryListDesignerPricesRequest", {});
export type DiscoveryListDesignerPricesRequest = RecordOf<typeof DiscoveryListDesignerPricesRequest>;

/**
 * The innermost of three levels, declared first because the lineup level refers to it, and the
 * designer level refers to that in turn. Reversing the order would fail when the module loads.
 */
export const DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice_ProductPrice = message(
  "DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice_ProductPrice",
  {
    productId: [1, string],
    name: [2, string],
    minPrice: [3, PriceDto],
  },
);
export type DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice_ProductPrice = RecordOf<
  typeof DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice_ProductPrice
>;

/**
 * A drop and a rise are two separate flags, not one direction. Both can be false, and nothing in
 * the schema stops both from being true, so a display needs a rule for each combination. minPrice
 * exists here and again on each product below it.
 */
export const DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice = message(
  "DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice",
  {
    lineup: [1, LineupDto],
    minPrice: [2, PriceDto],
    hasPriceDrop: [3, bool],
    hasPriceRising: [4, bool],
    image: [5, ImageDto],
    productPrices: [6, repeated(DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice_ProductPrice)],
  },
);
export type DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice = RecordOf<
  typeof DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice
>;

/**
 * The designer is given as a separate id, name and image, while each lineup inside is a complete
 * LineupDto. Code expecting a DesignerDto cannot be handed this record as it stands.
 */
export const DiscoveryListDesignerPricesResult_DesignerPrice = message(
  "DiscoveryListDesignerPricesResult_DesignerPrice",
  {
    designerId: [1, string],
    name: [2, string],
    image: [3, ImageDto],
    lineupPrices: [4, repeated(DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice)],
  },
);
export type DiscoveryListDesignerPricesResult_DesignerPrice = RecordOf<
  typeof DiscoveryListDesignerPricesResult_DesignerPrice
>;

/**
 * calculatedAt stands once at the top, so it applies to the whole set of prices and not to a
 * single designer or lineup. It uses number 100, as in the price and keyword rank results.
 */
export const DiscoveryListDesignerPricesResult = message("DiscoveryListDesignerPricesResult", {
  designerPrices: [1, repeated(DiscoveryListDesignerPricesResult_DesignerPrice)],
  calculatedAt: [100, uint64],
});
export type DiscoveryListDesignerPricesResult = RecordOf<typeof DiscoveryListDesignerPricesResult>;

/**
 * With no fields here and no token in the result, the products come as one list and cannot be
 * requested page by page.
 */
export const DiscoveryListProductsRequest = message("DiscoveryListProductsRequest", {});
export type DiscoveryListProductsRequest = RecordOf<typeof DiscoveryListProductsRequest>;

export const DiscoveryListProductsResult = message("DiscoveryListProductsResult", {
  products: [1, repeated(ProductDto)],
});
export type DiscoveryListProductsResult = RecordOf<typeof DiscoveryListProductsResult>;

export const DiscoveryGetProductRequest = message("DiscoveryGetProductRequest", {
  productId: [1, string],
});
export type DiscoveryGetProductRequest = RecordOf<typeof DiscoveryGetProductRequest>;

/**
 * Uses the same ProductDto as the product list, so a record from either source can be handled by
 * the same code.
 */
export const DiscoveryGetProductResult = message("DiscoveryGetProductResult", {
  product: [1, ProductDto],
});
export type DiscoveryGetProductResult = RecordOf<typeof DiscoveryGetProductResult>;

export const DiscoveryGetCampaignSectionRequest = message("DiscoveryGetCampaignSectionRequest", {
  id: [1, string],
});
export type DiscoveryGetCampaignSectionRequest = RecordOf<typeof DiscoveryGetCampaignSectionRequest>;

/**
 * The single section is called datum, and the list result below calls its sections data; the two
 * are easy to confuse when reading a response.
 */
export const DiscoveryGetCampaignSectionResult = message("DiscoveryGetCampaignSectionResult", {
  datum: [1, CampaignSectionDto],
});
export type DiscoveryGetCampaignSectionResult = RecordOf<typeof DiscoveryGetCampaignSectionResult>;

/**
 * STAND_ALONE is 1 here but 3 in both deck type enumerations, so the constants cannot be exchanged
 * although the member name is the same.
 */
export const DiscoveryListCampaignSectionsRequest_Type = enumeration({ HOME: 0, STAND_ALONE: 1 });
export type DiscoveryListCampaignSectionsRequest_Type = ValueOf<typeof DiscoveryListCampaignSectionsRequest_Type>;
export const [discoveryListCampaignSectionsRequest_TypeFromJSON, discoveryListCampaignSectionsRequest_TypeToJSON] =
  converters(DiscoveryListCampaignSectionsRequest_Type);

export const DiscoveryListCampaignSectionsRequest = message("DiscoveryListCampaignSectionsRequest", {
  type: [1, DiscoveryListCampaignSectionsRequest_Type],
});
export type DiscoveryListCampaignSectionsRequest = RecordOf<typeof DiscoveryListCampaignSectionsRequest>;

/**
 * The list is field 2, while the single section above is field 1. The number has to stay as it is,
 * because the decoder finds the list by it and not by the name data.
 */
export const DiscoveryListCampaignSectionsResult = message("DiscoveryListCampaignSectionsResult", {
  data: [2, repeated(CampaignSectionDto)],
});
export type DiscoveryListCampaignSectionsResult = RecordOf<typeof DiscoveryListCampaignSectionsResult>;
