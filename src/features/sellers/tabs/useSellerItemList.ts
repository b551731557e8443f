import { useAtom } from "jotai";
import { useState } from "react";
import { usePageFilter } from "@/features/filters/usePageFilter";
import { otherColumn } from "@/features/items/grid/layouts";
import { useItemSearch } from "@/features/items/grid/useItemSearch";
import { refreshSellingUser } from "@/features/sellers/useSellingUserQuery";
import { atomWithMMKV } from "@/state/atoms";
import { defaultSearchShowAllParams, getDiscoverySearchShowAll } from "@/state/search/searchParams";
import { toSearchFilter } from "@/state/search/searchRequest";
import type { ViewColumn } from "@/state/slices/viewColumn";

const columnAtom = atomWithMMKV<ViewColumn>("SellerItemListColumnType", "Three");

/** Search, filter and items of one seller page. Only the number of columns is stored and shared by all seller pages. */
export function useSellerItemList(sellerId: string) {
  const { filterType, sections } = usePageFilter("sellerEnd");
  const [keyword, search] = useState("");
  const [isShowAll, setIsShowAll] = useState(true);
  const [stored, setColumn] = useAtom(columnAtom);
  const column: ViewColumn = stored === "Two" ? "Two" : "Three";

  const list = useItemSearch(
    {
      ...defaultSearchShowAllParams,
      ...toSearchFilter(sections),
      ...getDiscoverySearchShowAll({ showAll: isShowAll }),
      sellerIds: sellerId ? [sellerId] : [],
      queries: keyword ? [keyword] : [],
    },
    { keepsFollowCounts: true },
  );

  /** Returns no promise, because the placeholder cards show the loading state instead of the refresh indicator. */
  function onRefresh() {
    void refreshSellingUser({ sellerId });
    void list.reload();
  }

  return {
    keyword,
    search,
    filterType,
    list,
    onRefresh,
    soldAndCount: {
      column,
      totalCount: list.totalCount,
      isShowAll,
      onPressShowAll: () => setIsShowAll(!isShowAll),
      onPressColumnChange: () => setColumn(otherColumn[column]),
    },
  };
}
