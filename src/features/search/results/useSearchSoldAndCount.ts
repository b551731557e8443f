import { SearchItemParams_ItemStatus } from "@/api/protocol/records/itemSearch";
import { hideKeyboard } from "@/platform/keyboard";
import { getDiscoverySearchShowAll } from "@/state/search/searchParams";
import { isCountKnown } from "@/state/slices/pagedList";
import { setSearchItemListRequestFilter } from "@/state/slices/searchItemList";
import { selectSearchItemList, selectSearchItemListRequest, useAppDispatch, useAppSelector } from "@/state/store";

const itemList = selectSearchItemList();
const itemListRequest = selectSearchItemListRequest();

export function useSearchSoldAndCount() {
  const { statuses } = useAppSelector(itemListRequest).params;
  const totalCount = useAppSelector((state) => {
    const list = itemList(state);
    return isCountKnown(list) ? list.data.itemTotalCount : undefined;
  });
  const dispatch = useAppDispatch();
  const isShowAll = statuses.includes(SearchItemParams_ItemStatus.SOLD);

  function onPressShowAll() {
    hideKeyboard();
    dispatch(setSearchItemListRequestFilter(getDiscoverySearchShowAll({ showAll: !isShowAll })));
  }

  return { isShowAll, onPressShowAll, totalCount };
}
