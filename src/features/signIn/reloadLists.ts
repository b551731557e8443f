import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { isMainDeck, onSetDiscoveryGetDeck } from "@/state/slices/homeDecks";
import { searchItems, updateSearchItemFollows } from "@/state/slices/searchItemList";
import { store } from "@/state/store";

/** Reloads the lists that a visitor has opened, because they show no likes. Resolves when Home's main deck has loaded. */
export function reloadLists() {
  void queryClient.invalidateQueries({ queryKey: queryKeys.products.all() });
  updateSearchResults().catch(() => undefined);
  return reloadHome();
}

/** Updates the likes in the search results. Keeps the items, so that the list does not move. */
async function updateSearchResults() {
  const { searchItemListSlice, searchItemListRequestSlice } = store.getState();
  let remaining = searchItemListSlice.data.items.length;
  let params: SearchItemParams = { ...searchItemListRequestSlice.params, nextToken: undefined };
  while (remaining > 0) {
    const page = await searchItems({ params });
    if (!page?.items.length) return;
    store.dispatch(updateSearchItemFollows(page.items));
    remaining -= page.items.length;
    params = { ...params, nextToken: page.nextToken };
  }
}

function reloadHome() {
  const { decks } = store.getState().discoveryListDecksSlice.data;
  const load = (deckId: string) => store.dispatch(onSetDiscoveryGetDeck({ deckId }));
  const mainId = decks.find(isMainDeck)?.id ?? "";
  const main = load(mainId);
  for (const { id, blocks } of decks) if (id !== mainId && blocks.length > 0) void load(id);
  return main;
}
