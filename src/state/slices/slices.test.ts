// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";
import { ItemDto } from "@/api/protocol/records/item";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { store } from "../store";
import { onSetAttendanceCampaign } from "./attendanceCampaign";
import { onSetDesignerList } from "./designerList";
import { clearFilter, closeFilter, defaultFilterData, openFilter, setFilter } from "./filter";
import { mockGateway } from "./gateway.fixture";
import { onInitDiscoveryListDecks, onSetDiscoveryGetDeck, updateRecentlyView } from "./homeDecks";
import { onInitHomeMenuHighlights, onSetHomeMenuHighlights } from "./homeMenuHighlights";
import {
  clearMomentImageList,
  clearMomentSelectedImage,
  type LibraryPhoto,
  pickMomentImage,
  setMomentImageMultiple,
} from "./momentImages";
import { onSetSearchRecommendItemList } from "./recommendItemLists";
import { onSetDiscoveryListPopularKeywordRank, onSetSearchRecommendationKeywords } from "./searchCatalogue";
import { onSetSearchItemList } from "./searchItemList";
import {
  deleteMySellingItem,
  onGetMoreBuyingItemList,
  onSetMyBuyingItemList,
  onSetMyBuyingSellingCount,
  onSetMySellingItemList,
  onUpdateMyBuyingItemListItem,
} from "./tradeHistories";

const state = () => store.getState();

beforeEach(() => VeskStorage.clearAll());

test("the longer designer list is the list of all brands, in any order of the results", async () => {
  const named = (...names: string[]) => names.map((name) => ({ name }));
  const lists = [named("chanel"), named("가방", "celine", "Chanel", "", "Bally")];
  for (const order of [lists, lists.toReversed()]) {
    const answers = [...order];
    mockGateway({ discoveryListDesigners: () => ({ designers: answers.shift() }) });
    await store.dispatch(onSetDesignerList());
    const { designerList, mainDesignerList, letters } = state().designerListSlice.data;
    expect([designerList.designers.length, mainDesignerList.designers.length]).toEqual([5, 1]);
    expect(letters).toEqual(["B", "C", "가"]);
  }
});

test("without one of its two lists, the designer list has failed, because the other list may not contain all brands", async () => {
  const answers = [{ designers: [{ name: "chanel" }] }];
  mockGateway({ discoveryListDesigners: () => answers.shift() });
  await store.dispatch(onSetDesignerList());
  expect(state().designerListSlice).toMatchObject({ status: "Rejected", data: { designerList: { designers: [] } } });
});

test.each([
  ["the designers", () => onSetDesignerList()],
  ["the item search", () => onSetSearchItemList({})],
  ["the recommended items", () => onSetSearchRecommendItemList({})],
  ["the recommended keywords", () => onSetSearchRecommendationKeywords({})],
  ["the keyword ranking", () => onSetDiscoveryListPopularKeywordRank({ displayType: 0 })],
  ["a purchase", () => onUpdateMyBuyingItemListItem({ purchaseId: "1" })],
  ["the attendance campaign", () => onSetAttendanceCampaign("1")],
])("a missing answer is a failure, not an empty success: %s", async (_, load) => {
  mockGateway({});
  await expect(store.dispatch(load() as ReturnType<typeof onSetDesignerList>).unwrap()).rejects.toThrow();
});

test("the keyword ranking lists the changed indexes, and stays after a failed load", async () => {
  const load = async (...keywords: string[]) => {
    mockGateway({
      discoveryListPopularKeywordRank: () => ({ keywordRanks: keywords.map((keyword) => ({ keyword })) }),
    });
    await store.dispatch(onSetDiscoveryListPopularKeywordRank({ displayType: 0 }));
    return state().searchPopularKeywordRankSlice.updatedDataIndex;
  };
  expect(await load("a", "b", "c")).toEqual([]);
  expect(await load("a", "c", "c", "d")).toEqual([1, 3]);
  expect(await load("a")).toEqual([1, 2, 3]);

  mockGateway({});
  await store.dispatch(onSetDiscoveryListPopularKeywordRank({ displayType: 0 }));
  const { status, data } = state().searchPopularKeywordRankSlice;
  expect([status, data?.keywordRanks.length]).toEqual(["Fulfilled", 1]);
});

test("the buying history detects its last page, and updates a single row", async () => {
  const request = { purchaseStatuses: [], isDesc: true, query: "" };
  const answer = (purchaseId: string | undefined, token: string) =>
    mockGateway({
      buyingSearchBuyingItems: () => ({
        items: purchaseId ? [{ purchaseId }] : [],
        totalCount: "2",
        nextToken: { value: token },
      }),
      buyingGetItem: () => ({ item: { purchaseId: "1", isPurchaseReviewed: true } }),
    });
  const history = () => state().myBuyingItemListSlice;

  answer(undefined, "t");
  await store.dispatch(onSetMyBuyingItemList(request));
  expect(history().limit).toBe(true);

  answer("1", "t");
  await store.dispatch(onSetMyBuyingItemList(request));
  expect(history().limit).toBe(false);

  answer("2", "t");
  await store.dispatch(onGetMoreBuyingItemList(request));
  await store.dispatch(onUpdateMyBuyingItemListItem({ purchaseId: "1" }));
  expect(history().limit).toBe(true);
  expect(history().data.items.map((row) => [row.purchaseId, row.isPurchaseReviewed])).toEqual([
    ["1", true],
    ["2", false],
  ]);

  mockGateway({});
  await store.dispatch(onSetMyBuyingItemList(request));
  expect(history().status).toBe("Rejected");
});

test("deleting an item removes it from the selling history and reduces the count, even if it is not loaded", async () => {
  mockGateway({ sellingSearchSellingItems: () => ({ items: [{ item: { id: "1" } }], totalCount: "12" }) });
  await store.dispatch(onSetMySellingItemList({ purchaseStatuses: [], itemStatuses: [], query: "", orderType: 1 }));
  store.dispatch(deleteMySellingItem({ itemId: "1" }));
  store.dispatch(deleteMySellingItem({ itemId: "99" }));
  expect(state().mySellingItemListSlice.data).toMatchObject({ items: [], totalCount: "10" });
});

test("a missing buying count does not shift the selling count", async () => {
  mockGateway({ sellingCountSellingItems: () => ({ totalCount: "4" }) });
  await store.dispatch(onSetMyBuyingSellingCount());
  const { buyingCountBuyingItems, sellingCountSellingItems } = state().myBuyingSellingCountSlice.data;
  expect([buyingCountBuyingItems, sellingCountSellingItems]).toEqual([undefined, { totalCount: "4" }]);
});

test("a viewed item moves to the front of Home's recently viewed items", async () => {
  const items = [ItemDto.create({ id: "1" }), ItemDto.create({ id: "2" })];
  const grid = { type: "GRID_ITEMS", itemGroup: { type: "RECENTLY_VIEWED", itemGroup: { items } } };
  const main = { id: "main", link: { urlLink: { value: "MAIN" } }, blocks: [{ type: "GRID_ITEMS" }, grid] };
  mockGateway({
    discoveryListDecksForInit: () => ({ decks: [{ id: "other" }, main] }),
    discoveryGetDeck: ({ deckId }: { deckId: string }) => ({ deck: { id: deckId, name: "새로" } }),
  });
  await store.dispatch(onInitDiscoveryListDecks({ type: 0 }));
  store.dispatch(updateRecentlyView(ItemDto.create({ id: "2" })));
  store.dispatch(updateRecentlyView(ItemDto.create({ id: "3" })));
  const decks = () => state().discoveryListDecksSlice.data.decks;
  const viewed = decks()[1]?.blocks[1]?.itemGroup?.itemGroup?.items;
  expect(viewed?.map(({ id }) => id)).toEqual(["3", "2", "1"]);

  await store.dispatch(onSetDiscoveryGetDeck({ deckId: "other" }));
  await store.dispatch(onSetDiscoveryGetDeck({ deckId: "unknown" }));
  expect(decks().map(({ name }: DiscoveryGetDeckResult_Deck) => name)).toEqual(["새로", ""]);
});

test("menu highlights are stored, and invalid stored data is ignored", async () => {
  VeskStorage.set(VeskStorageIds.HomeMenuHighlightAt, "{");
  await store.dispatch(onInitHomeMenuHighlights());
  expect(state().homeMenuHighlightsSlice.value).toBeNull();
  await store.dispatch(onSetHomeMenuHighlights({ key: "a", highlightAt: 5 }));
  await store.dispatch(onSetHomeMenuHighlights({ key: "b", highlightAt: 7 }));
  await store.dispatch(onSetHomeMenuHighlights({ key: "a", highlightAt: 3 }));
  expect(state().homeMenuHighlightsSlice.value).toEqual({ a: 3, b: 7 });
  expect(VeskStorage.getString(VeskStorageIds.HomeMenuHighlightAt)).toBe('{"a":3,"b":7}');
});

test("a new filter type gets the default values of its sections", () => {
  const conditions = { buttonTitle: "S", selectedConditions: [1 as const] };
  store.dispatch(openFilter({ filterType: "block", filterOption: "conditions" }));
  expect(state().filterSlice.open).toBe(false);
  store.dispatch(setFilter({ filterType: "block", filterOptionArr: ["conditions", "price", "size"] }));
  store.dispatch(openFilter({ filterType: "block", filterOption: "conditions" }));
  expect(state().filterSlice).toMatchObject({ open: true, option: "conditions", type: "block" });
  store.dispatch(closeFilter({ filterType: "block", data: { conditions } }));
  store.dispatch(setFilter({ filterType: "block", filterOptionArr: [] }));
  expect(state().filterSlice).toMatchObject({ open: false, type: "none", data: { block: { conditions } } });
  store.dispatch(clearFilter({ filterType: "block" }));
  expect(state().filterSlice.data.block).toEqual({
    conditions: defaultFilterData.conditions,
    price: defaultFilterData.price,
  });
});

test.each([
  ["one at a time", "a b b", "b"],
  ["several, in the order of choice", "+ a b c", "a b c"],
  ["a second tap removes a photo", "+ a b c b", "a c"],
  ["the last photo cannot be removed", "+ a a", "a"],
  ["switching to single selection keeps the newest photo", "+ a b c +", "c"],
  ["at most ten photos", "+ a b c d e f g h i j k", "a b c d e f g h i j"],
])("photos for a post: %s", (_, taps, chosen) => {
  store.dispatch(clearMomentImageList());
  store.dispatch(clearMomentSelectedImage());
  const photo = (uri: string): LibraryPhoto => ({ node: { image: { uri, width: 1, height: 1 } } });
  for (const tap of taps.split(" ")) {
    if (tap === "+") store.dispatch(setMomentImageMultiple());
    else store.dispatch(pickMomentImage(photo(tap)));
  }
  expect(state().momentImageListSlice.selectedImages.map(({ node }) => node?.image.uri)).toEqual(chosen.split(" "));
});
