/*
 * Loads recommendations through the store itself instead of hooks, so the functions can also be
 * called outside a component. A new search passes its own parameters, while a retry takes them
 * from the request in the store at that moment.
 */
import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import { getRecommendationRequest, onSetSearchRecommendItemList } from "@/state/slices/recommendItemLists";
import { selectSearchItemListRequest, selectSearchRecommendItemList, store } from "@/state/store";

const itemListRequest = selectSearchItemListRequest();
const recommendItemList = selectSearchRecommendItemList();

/** Loads the recommended items for a search. */
export function loadRecommendations(params: SearchItemParams) {
  return store.dispatch(onSetSearchRecommendItemList(getRecommendationRequest(params)));
}

export async function reloadFailedRecommendations() {
  const state = store.getState();
  // With any status other than rejected this does nothing, so a repeated call does not reload a
  // list that is loading or complete.
  if (recommendItemList(state).status === "Rejected") await loadRecommendations(itemListRequest(state).params);
}
