import { useAtom } from "jotai";
import { useState } from "react";
import { usePageFilter } from "@/features/filters/usePageFilter";
import { otherColumn } from "@/features/items/grid/layouts";
import { useItemSearch } from "@/features/items/grid/useItemSearch";
import { refreshSellingUser } from "@/features/sellers/useSellingUserQuery";
import { atomWithMMKV } from "@/state/atoms";
import { defaultSearchShowAllParams, getDiscoverySearchShowAll } from "@/state/search/searchParams";
import { filterOf } from "@/state/search/searchRequest";
import type { ViewColumn } from "@/state/slices/viewColumn";

const columnAtom = atomWithMMKV<ViewColumn>("SellerItemListColumnType", "Three");

/** One seller page's search, filter and items. Only the columns are shared with other pages, and kept. */
export function useSellerItemList(sellerId: string) {
  const { filterType, sections } = usePageFilter("sellerEnd");
  const [keyword, search] = useState("");
  const [isShowAll, setIsShowAll] = useState(true);
  const [stored, setColumn] = useAtom(columnAtom);
  const column: ViewColumn = stored === "Two" ? "Two" : "Three";

  const list = useItemSearch(
    {
      ...defaultSearchShowAllParams,
      ...filterOf(sections),
      ...getDiscoverySearchShowAll({ showAll: isShowAll }),
      sellerIds: sellerId ? [sellerId] : [],
      queries: keyword ? [keyword] : [],
    },
    { retry: 3, keepsCounts: true },
  );

  /** The skeleton tells that it is under way, not the indicator. */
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
