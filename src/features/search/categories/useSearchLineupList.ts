/*
 * Loads the lineups that match the brand and category ids of the current search, and gives them to
 * the component with a ref for its scroll view. A change of the ids dispatches a new load, and the
 * result comes back through the store's selector. A failed load is repeated by
 * reloadFailedLineups, which reads the same ids.
 */
import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { DiscoveryListLineupsRequest_UsageType } from "@/api/protocol/discovery";
import { onRecovery } from "@/api/recovery";
import { onSetSearchLineupList } from "@/state/slices/searchCatalogue";
import { selectSearchItemListRequest, selectSearchLineupList, store, useAppSelector } from "@/state/store";

const itemListRequest = selectSearchItemListRequest();
const lineupList = selectSearchLineupList();

interface Ids {
  designerIds: string[];
  categoryIds: string[];
}

function loadLineups(ids: Ids) {
  const usageType = DiscoveryListLineupsRequest_UsageType.ITEM_SEARCH_FILTER;
  void store.dispatch(onSetSearchLineupList({ usageType, ...ids }));
}

/**
 * Reads the store at the time of the call, so it also works outside a render. Any status but
 * "Rejected" is left alone.
 */
export function reloadFailedLineups() {
  const state = store.getState();
  const { designerIds, categoryIds } = itemListRequest(state).params;
  if (lineupList(state).status === "Rejected") loadLineups({ designerIds, categoryIds });
}

/** The lineups for the brands and the category of the current search. */
export function useSearchLineupList() {
  const searchLineupList = useAppSelector(lineupList);
  // Compared as text, because unrelated changes of the search can create new arrays with the same ids.
  const ids = useAppSelector((state) => {
    const { designerIds, categoryIds } = itemListRequest(state).params;
    return JSON.stringify({ designerIds, categoryIds } satisfies Ids);
  });
  const scrollRef = useRef<ScrollView>(null);
  const lineups = searchLineupList.data?.lineups;

  useEffect(() => loadLineups(JSON.parse(ids)), [ids]);
  // What onRecovery returns becomes the cleanup of the effect.
  useEffect(() => onRecovery(reloadFailedLineups), []);

  // While there is no data, the row keeps its position.
  useEffect(() => {
    if (lineups) scrollRef.current?.scrollTo({ x: 0 });
  }, [lineups]);

  return { searchLineupList, scrollRef };
}
