import { useState } from "react";
import { SearchItemParams_ItemStatus } from "@/api/protocol/records/itemSearch";
import { usePageFilter } from "@/features/filters/usePageFilter";
import { byReturnedParams } from "@/features/items/grid/paging";
import { useItemSearch } from "@/features/items/grid/useItemSearch";
import { useRouteParam } from "@/routes/useRouteParam";
import { defaultSearchParams } from "@/state/search/searchParams";
import { toSearchFilter } from "@/state/search/searchRequest";

const { PUBLISHED, PAID, SOLD, CONCLUDED } = SearchItemParams_ItemStatus;

export function useScreenLineup() {
  const { name: lineupName = "", productIds = [] } = useRouteParam("ScreenLineup").lineup;
  const { filterType, sections } = usePageFilter("lineup");
  const [showAll, setShowAll] = useState(false);

  const list = useItemSearch(
    {
      ...defaultSearchParams,
      ...toSearchFilter(sections),
      queries: [lineupName],
      productIds,
      statuses: showAll ? [PUBLISHED, PAID, SOLD, CONCLUDED] : [PUBLISHED, CONCLUDED],
    },
    { paging: byReturnedParams, keepsFollowCounts: true },
  );

  return { lineupName, filterType, list, showAll, handleShowAll: () => setShowAll(!showAll) };
}
