import { useIsFocused } from "@react-navigation/native";
import type { FlashListRef } from "@shopify/flash-list";
import { useCallback, useEffect, useRef, useState } from "react";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import { reloadFailedLineups } from "@/features/search/categories/useSearchLineupList";
import { handleStackScrollToTop } from "@/state/shell/tabStacks";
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
const REST_MS = 1000;

export function useSearchItemList() {
  const { status, data, limit } = useAppSelector(itemList);
  const hasKeyword = useAppSelector((state) => Boolean(itemListRequest(state).params.queries[0]));
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const { scrollReachingEnd, rest, reach } = useReachingEnd();
  const { searchFlatListRef, searchThreeColumnFlatListRef, scrollToTop } = useScrollToTop(status === "Pending");

  const onEndReached = useCallback(async () => {
    const list = itemList(store.getState());
    if (list.limit || list.status === "Pending" || list.status === "MoreLoading") return;
    reach();
    await dispatch(onGetMoreSearchItemList({ params: itemListRequest(store.getState()).params }));
    rest();
  }, [dispatch, reach, rest]);

  const onRefresh = useCallback(async () => {
    reloadFailedLineups();
    const { params } = itemListRequest(store.getState());
    if (params.nextToken) {
      // The search has changed with this, and runs again by itself.
      dispatch(refreshSearchItemListRequest());
      return;
    }
    setRefreshing(true);
    await dispatch(onSetSearchItemList({ params }));
    setRefreshing(false);
    scrollToTop();
  }, [dispatch, scrollToTop]);

  return {
    searchItems: data.items,
    loading: status === "Pending",
    hasFailed: status === "Rejected",
    moreLoading: status === "MoreLoading",
    searchLimit: limit,
    refreshing,
    onRefresh,
    onEndReached,
    scrollReachingEnd,
    amplitudeReferral: hasKeyword ? EnumAmplitudeReferral.SearchResult : EnumAmplitudeReferral.SearchMain,
    searchFlatListRef,
    searchThreeColumnFlatListRef,
  };
}

/** From the moment that the end is reached until the next page has been there for a while. */
function useReachingEnd() {
  const [scrollReachingEnd, setScrollReachingEnd] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const reach = useCallback(() => setScrollReachingEnd(true), []);
  const rest = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setScrollReachingEnd(false), REST_MS);
  }, []);
  return { scrollReachingEnd, reach, rest };
}

/** The list goes to its top when the tab is pressed again, and whenever a new search begins. */
function useScrollToTop(isSearching: boolean) {
  const searchFlatListRef = useRef<FlashListRef<ItemDto>>(null);
  const searchThreeColumnFlatListRef = useRef<FlashListRef<ItemDto>>(null);

  const scrollToTop = useCallback((animated = true) => {
    const list = searchFlatListRef.current ?? searchThreeColumnFlatListRef.current;
    list?.scrollToOffset({ offset: 0, animated });
  }, []);

  // A list that another screen covers cannot move: it does so when it is back.
  const isFocused = useIsFocused();
  const isDue = useRef(false);
  useEffect(() => {
    if (isSearching && isFocused) scrollToTop();
    else if (isSearching) isDue.current = true;
    if (!isFocused || !isDue.current) return;
    isDue.current = false;
    scrollToTop(false);
  }, [isSearching, isFocused, scrollToTop]);

  useEffect(() => {
    handleStackScrollToTop("search", () => scrollToTop());
    return () => handleStackScrollToTop("search", null);
  }, [scrollToTop]);

  return { searchFlatListRef, searchThreeColumnFlatListRef, scrollToTop };
}
