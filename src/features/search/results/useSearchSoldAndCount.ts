import { SearchItemParams_ItemStatus } from "@/api/protocol/records/itemSearch";
import { hideKeyboard } from "@/platform/keyboard";
import { getDiscoverySearchShowAll } from "@/state/search/searchParams";
import { setSearchItemListRequestFilter } from "@/state/slices/searchItemList";
import { selectSearchItemList, selectSearchItemListRequest, useAppDispatch, useAppSelector } from "@/state/store";

const itemList = selectSearchItemList();
const itemListRequest = selectSearchItemListRequest();

export function useSearchSoldAndCount() {
  const { statuses } = useAppSelector(itemListRequest).params;
  const totalCount = useAppSelector((state) => itemList(state).data.itemTotalCount);
  const dispatch = useAppDispatch();
  const isShowAll = statuses.includes(SearchItemParams_ItemStatus.SOLD);

  function onPressShowAll() {
    hideKeyboard();
    dispatch(setSearchItemListRequestFilter(getDiscoverySearchShowAll({ showAll: !isShowAll })));
  }

  return { isShowAll, onPressShowAll, totalCount };
}
