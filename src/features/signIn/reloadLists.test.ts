// @vitest-environment jsdom
import { expect, test } from "vitest";
import { DiscoveryListDecksForInitRequest_Type } from "@/api/protocol/discovery";
import { reloadLists } from "@/features/signIn/reloadLists";
import { eventually } from "@/platform/eventually.fixture";
import { handleSessionContinued } from "@/session/signOut";
import { defaultSearchParams } from "@/state/search/searchParams";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { onInitDiscoveryListDecks } from "@/state/slices/homeDecks";
import { getRecommendationRequest, onSetSearchRecommendItemList } from "@/state/slices/recommendItemLists";
import { onGetMoreSearchItemList, onSetSearchItemList } from "@/state/slices/searchItemList";
import { store } from "@/state/store";

type Search = { params?: { nextToken?: unknown } };

/** A shop with two pages of results, recommendations and one deck. `isFollowed` is true once the user has signed in. */
function answerWith(isFollowed: boolean) {
  const itemsOf = (...ids: string[]) => ids.map((id) => ({ id, isFollowed }));
  const block = { type: "GRID_ITEMS", itemGroup: { itemGroup: { items: itemsOf("home") } } };
  const deck = { id: "DK1", link: { urlLink: { value: "MAIN" } }, blocks: [block] };
  mockGateway({
    discoverySearchItems: ({ params }: Search) =>
      params?.nextToken
        ? { result: { items: itemsOf("second page") } }
        : { result: { items: itemsOf("first page"), nextToken: { value: "2" } } },
    discoveryListRecommendedItems: () => ({ result: { items: itemsOf("recommended") } }),
    discoveryListDecksForInit: () => ({ decks: [deck] }),
    discoveryGetDeck: () => ({ deck }),
  });
}

function findLikes() {
  const { searchItemListSlice, searchRecommendItemListSlice, discoveryListDecksSlice } = store.getState();
  const onHome = discoveryListDecksSlice.data.decks.flatMap(({ blocks }) =>
    blocks.flatMap(({ itemGroup }) => itemGroup?.itemGroup?.items ?? []),
  );
  return [...searchItemListSlice.data.items, ...searchRecommendItemListSlice.data.items, ...onHome]
    .filter(({ isFollowed }) => isFollowed)
    .map(({ id }) => id);
}

test("after a sign-in, the lists that a visitor has opened show the likes, even if their first reload fails", async () => {
  answerWith(false);
  const params = defaultSearchParams;
  await store.dispatch(onSetSearchItemList({ params }));
  await store.dispatch(onGetMoreSearchItemList({ params: { ...params, nextToken: { value: "2" } } }));
  await store.dispatch(onSetSearchRecommendItemList(getRecommendationRequest(params)));
  await store.dispatch(onInitDiscoveryListDecks({ type: DiscoveryListDecksForInitRequest_Type.APP_TAB }));
  expect(findLikes()).toEqual([]);

  mockGateway({});
  await reloadLists();
  expect(findLikes()).toEqual([]);

  answerWith(true);
  handleSessionContinued();
  await eventually(() => expect(findLikes()).toEqual(["first page", "second page", "recommended", "home"]));
});
