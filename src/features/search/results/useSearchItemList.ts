import { useIsFocused } from "@react-navigation/native";
import type { FlashListRef } from "@shopify/flash-list";
import { useCallback, useEffect, useRef, useState } from "react";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import { reloadFailedLineups } from "@/features/search/categories/useSearchLineupList";
import { handleStackScrollToTop } from "@/state/shell/tabStacks";
import { canLoadMore, hasNextPageFailed } from "@/state/slices/pagedList";
import {
  onGetMoreSearchItemList,
  onSetSearchItemList,
  refreshSearchItemListRequest,
} from "@/state/slices/searchItemList";
import {
  selectSearchItemList,
  selectSearchItemListRequest,
  store,
  useAppDispatch,
  useAppSelector,
} from "@/state/store";

const itemList = selectSearchItemList();
const itemListRequest = selectSearchItemListRequest();
const RESET_DELAY_MS = 1000;

export function useSearchItemList() {
  const list = useAppSelector(itemList);
  const { status, data, limit } = list;
  const hasKeyword = useAppSelector((state) => Boolean(itemListRequest(state).params.queries[0]));
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const { scrollReachingEnd, resetAfterDelay, markEndReached } = useReachingEnd();
  const { searchFlatListRef, searchThreeColumnFlatListRef } = useScrollToTop(status === "Pending");

  const loadMore = useCallback(async () => {
    if (!canLoadMore(itemList(store.getState()))) return;
    markEndReached();
    await dispatch(onGetMoreSearchItemList({ params: itemListRequest(store.getState()).params }));
    resetAfterDelay();
  }, [dispatch, markEndReached, resetAfterDelay]);

  const onRefresh = useCallback(async () => {
    reloadFailedLineups();
    const { params } = itemListRequest(store.getState());
    if (params.nextToken) {
      // This changes the request, which starts the search again.
      dispatch(refreshSearchItemListRequest());
      return;
    }
    setRefreshing(true);
    await dispatch(onSetSearchItemList({ params }));
    setRefreshing(false);
  }, [dispatch]);

  return {
    searchItems: data.items,
    loading: status === "Pending",
    hasFailed: status === "Rejected",
    isLoadingMore: status === "MoreLoading",
    hasNextPageFailed: hasNextPageFailed(list),
    searchLimit: limit,
    refreshing,
    onRefresh,
    loadMore,
    scrollReachingEnd,
    amplitudeReferral: hasKeyword ? EnumAmplitudeReferral.SearchResult : EnumAmplitudeReferral.SearchMain,
    searchFlatListRef,
    searchThreeColumnFlatListRef,
  };
}

/** `scrollReachingEnd` is true from the moment the end is reached until shortly after the next page has loaded. */
function useReachingEnd() {
  const [scrollReachingEnd, setScrollReachingEnd] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const markEndReached = useCallback(() => setScrollReachingEnd(true), []);
  const resetAfterDelay = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setScrollReachingEnd(false), RESET_DELAY_MS);
  }, []);
  return { scrollReachingEnd, markEndReached, resetAfterDelay };
}

/** Scrolls the list to the top when its tab is pressed again and when a new search starts. */
function useScrollToTop(isSearching: boolean) {
  const searchFlatListRef = useRef<FlashListRef<ItemDto>>(null);
  const searchThreeColumnFlatListRef = useRef<FlashListRef<ItemDto>>(null);

  const scrollToTop = useCallback((animated = true) => {
    const list = searchFlatListRef.current ?? searchThreeColumnFlatListRef.current;
    list?.scrollToOffset({ offset: 0, animated });
  }, []);

  // A list behind another screen cannot scroll, so it scrolls when the screen is focused again.
  const isFocused = useIsFocused();
  const mustScroll = useRef(false);
  useEffect(() => {
    if (isSearching) mustScroll.current = true;
    if (!isFocused || !mustScroll.current) return;
    mustScroll.current = false;
    // Not animated: if the new items arrive before the list is at its top, browsers keep its end in view instead.
    scrollToTop(false);
  }, [isSearching, isFocused, scrollToTop]);

  useEffect(() => {
    handleStackScrollToTop("search", () => scrollToTop());
    return () => handleStackScrollToTop("search", null);
  }, [scrollToTop]);

  return { searchFlatListRef, searchThreeColumnFlatListRef };
}
