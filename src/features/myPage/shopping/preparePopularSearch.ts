import { SearchItemParams_OrderType } from "@/api/protocol/records/itemSearch";
import { filterBrandEndModal } from "@/state/search/filterModals";
import { EnumFilterBrandEndSort } from "@/state/search/filterState";
import { defaultSearchSelected, selectedSearchVar } from "@/state/search/searchSelection";
import { defaultFilterBrandEndModal, defaultFilterSnapshot } from "@/state/search/singleListFilters";
import { closeFilter, defaultFilterData } from "@/state/slices/filter";
import { clearSearchQueriesAndCategory } from "@/state/slices/searchItemList";
import { store } from "@/state/store";

const sort = EnumFilterBrandEndSort.LikeCountDesc;

/** Resets the search tab to all items, sorted by likes. */
export function preparePopularSearch() {
  selectedSearchVar(defaultSearchSelected);
  const { letters = [], letterIndices = {} } = filterBrandEndModal();
  filterBrandEndModal({
    ...defaultFilterBrandEndModal,
    letters,
    letterIndices,
    selectorTitleSort: sort,
    sort,
    snapshot: { ...defaultFilterSnapshot, sort },
  });

  const order = {
    buttonTitle: sort,
    selectedOrderType: SearchItemParams_OrderType.FOLLOW_COUNT,
    selectedOrderDesc: true,
  };
  store.dispatch(clearSearchQueriesAndCategory());
  store.dispatch(closeFilter({ filterType: "search", data: { ...defaultFilterData, order } }));
}
