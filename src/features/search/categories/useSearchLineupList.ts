import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { DiscoveryListLineupsRequest_UsageType } from "@/api/protocol/discovery";
import { onSetSearchLineupList } from "@/state/slices/searchCatalogue";
import { selectSearchItemListRequest, selectSearchLineupList, store, useAppSelector } from "@/state/store";

const itemListRequest = selectSearchItemListRequest();
const lineupList = selectSearchLineupList();
const sameIds = (one: readonly string[], other: readonly string[]) => one.join() === other.join();

function loadLineups(ids: { designerIds: string[]; categoryIds: string[] }) {
  const usageType = DiscoveryListLineupsRequest_UsageType.ITEM_SEARCH_FILTER;
  void store.dispatch(onSetSearchLineupList({ usageType, ...ids }));
}

export function reloadFailedLineups() {
  const state = store.getState();
  const { designerIds, categoryIds } = itemListRequest(state).params;
  if (lineupList(state).status === "Rejected") loadLineups({ designerIds, categoryIds });
}

/** The lineups of the brands and the category that are searched for. */
export function useSearchLineupList() {
  const searchLineupList = useAppSelector(lineupList);
  const designerIds = useAppSelector((state) => itemListRequest(state).params.designerIds, sameIds);
  const categoryIds = useAppSelector((state) => itemListRequest(state).params.categoryIds, sameIds);
  const scrollRef = useRef<ScrollView>(null);
  const lineups = searchLineupList.data?.lineups;

  useEffect(() => loadLineups({ designerIds, categoryIds }), [designerIds, categoryIds]);

  useEffect(() => {
    if (lineups) scrollRef.current?.scrollTo({ x: 0 });
  }, [lineups]);

  return { searchLineupList, scrollRef };
}
