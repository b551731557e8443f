import { useEffect, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { CategoryDto } from "@/api/protocol/records/catalogue";
import { setSearchItemListRequestFilter } from "@/state/slices/searchItemList";
import { selectSearchCategoryList, selectSearchItemListRequest, useAppDispatch, useAppSelector } from "@/state/store";

const categoryList = selectSearchCategoryList();
const itemListRequest = selectSearchItemListRequest();

export const ALL_CATEGORIES = "모두보기";

/** The category tabs of the search. Only one category can be selected. */
export function useSearchCategories() {
  const searchCategoryList = useAppSelector(categoryList);
  const { queries, categoryIds: selectedCategoryIds } = useAppSelector(itemListRequest).params;
  const [keyword = ""] = queries;
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const [lastPressed, setLastPressed] = useState(0);
  const categoriesScrollRef = useRef<ScrollView>(null);
  const isInFirstHalf = lastPressed <= (searchCategoryList.data.categories.length - 1) / 2;

  // biome-ignore lint/correctness/useExhaustiveDependencies: every press scrolls the row to its start or end again
  useEffect(() => {
    if (isInFirstHalf) categoriesScrollRef.current?.scrollTo({ x: 0 });
    else categoriesScrollRef.current?.scrollToEnd();
  }, [isInFirstHalf, lastPressed]);

  function onPressCategory(category?: CategoryDto, index?: number) {
    logEvent({
      event_id: EnumBrazeEventIds.TapCategoryFilter,
      screen: keyword ? EnumAmplitudeReferral.SearchResult : EnumAmplitudeReferral.SearchMain,
      category: category?.nameForKorean || ALL_CATEGORIES,
      keyword,
    });
    dispatch(setSearchItemListRequestFilter({ categoryIds: category ? [category.id] : [] }));
    if (index !== undefined) setLastPressed(index);
  }

  return {
    searchCategoryList,
    onPressCategory,
    categoriesScrollRef,
    selectedCategory: ({ id }: CategoryDto) => selectedCategoryIds.includes(id),
    selectedCategoryIds,
  };
}
