/*
 * Shows the search results as a scrolling grid with its header, empty states and footer. One hook
 * supplies the items, paging and refresh, and another turns scroll offsets into the state of the
 * sticky filter row and reports the direction to the parent. The chosen column layout decides the
 * cell, the skeleton, the list's ref and how early the next page loads. Recommendations follow
 * once the results have reached their limit.
 */
import { FlashList, type ListRenderItemInfo } from "@shopify/flash-list";
import { memo, useCallback, useEffect, useMemo } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { layouts } from "@/features/items/grid/layouts";
import { SearchKeywordRegistration } from "@/features/notifications/keywordAlarm/SearchKeywordRegistration";
import { SearchRecommendItemList } from "@/features/search/recommended/SearchRecommendItemList";
import { SearchListHeader } from "@/features/search/results/SearchListHeader";
import { StickyFilter } from "@/features/search/results/StickyFilter";
import { useSearchItemList } from "@/features/search/results/useSearchItemList";
import { useStickyFilter } from "@/features/search/results/useStickyFilter";
import {
  selectSearchItemListRequest,
  selectSearchRecommendItemList,
  selectViewColumn,
  useAppSelector,
} from "@/state/store";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { handleCloseVisibleSearchTooltip, showSearchTooltipOnce } from "@/ui/list/columnTooltip";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface SearchItemListProps {
  /** Called on every scroll with whether it went down. */
  setIsMoveToDownScroll: (isDown: boolean) => void;
}

const itemListRequest = selectSearchItemListRequest();
const recommendItemList = selectSearchRecommendItemList();
const viewColumn = selectViewColumn();

/** The distance from the end at which the next page loads, in multiples of the list's visible height. */
const endReachedThresholds = { Two: 2, Three: 1 };

export const SearchItemList = memo(function SearchItemList({ setIsMoveToDownScroll }: SearchItemListProps) {
  const request = useAppSelector(itemListRequest);
  const recommendations = useAppSelector(recommendItemList);
  const { column } = useAppSelector(viewColumn).value.search;
  // The capital letter in `Cell` matters, since JSX would treat a lowercase name as a built-in
  // element.
  const { columns, Cell, loading: skeleton } = layouts[column];

  // The whole object is also spread into the next-page footer, so its property names double as
  // that component's props. Rename one here and the footer no longer receives it.
  const list = useSearchItemList();
  const { amplitudeReferral } = list;
  // This hook sits outside the list and survives its remount on a column change. That is why the
  // header receives `resetScroll`: the new list starts without the old one's scroll position.
  const { stickyState, onScrollOffset, setHeightAboveFilter, resetScroll } = useStickyFilter(
    list.scrollReachingEnd,
    setIsMoveToDownScroll,
  );
  // Runs once for this component, not again when a column change remounts the list inside it.
  useEffect(showSearchTooltipOnce, []);

  const keyword = request.params.queries[0] ?? "";
  // Memoised because `renderItem` depends on it. A new object on each render would also give a new
  // `renderItem`, and the list would render its cells again for nothing.
  const additionalEventParams = useMemo(() => ({ keyword }), [keyword]);
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ItemDto>) => (
      <Cell
        item={item}
        index={index}
        amplitudeReferral={amplitudeReferral}
        additionalEventParams={additionalEventParams}
      />
    ),
    [Cell, amplitudeReferral, additionalEventParams],
  );

  // Any scroll closes the tooltip, including one that code starts. The vertical offset then goes
  // to the sticky filter hook, which works out the rest.
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    handleCloseVisibleSearchTooltip();
    onScrollOffset(nativeEvent.contentOffset.y);
  }

  // Seen only when there are no items and nothing is loading. A failed search offers a retry,
  // while a search that found nothing offers to register the keyword.
  const noItemsElement = list.hasFailed ? (
    <FailureNotice message="상품을 불러오지 못했습니다." onRetry={list.onRefresh} />
  ) : (
    <SearchKeywordRegistration request={request} />
  );

  // Changing the key on a column change forces a new list, and each layout keeps its own ref. Item
  // keys include the index, so an item that turns up twice still gets distinct keys: "a" at 0 and
  // 3 becomes "a 0" and "a 3". The footer shows either the next-page row or the recommendations,
  // so the latter never sit between two pages.
  return (
    <>
      <FlashList
        key={column}
        ref={column === "Two" ? list.searchFlatListRef : list.searchThreeColumnFlatListRef}
        data={list.searchItems}
        numColumns={columns}
        renderItem={renderItem}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        ListHeaderComponent={
          <SearchListHeader onHeightAboveFilter={setHeightAboveFilter} onColumnChange={resetScroll} />
        }
        ListHeaderComponentStyle={styles.overItems}
        ListEmptyComponent={list.loading ? skeleton : noItemsElement}
        ListFooterComponent={
          list.searchLimit ? (
            <SearchRecommendItemList list={recommendations} request={request} />
          ) : (
            <View style={styles.foot}>
              <NextPageFooter {...list} />
            </View>
          )
        }
        onEndReached={list.loadMore}
        onEndReachedThreshold={endReachedThresholds[column]}
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={<RefreshControl refreshing={list.refreshing} onRefresh={list.onRefresh} />}
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
      />
      {/* Outside the list, which remounts when the columns change. Unmounting this row would clear the filter. */}
      <StickyFilter filterType="search" request={request} stickyState={stickyState} />
    </>
  );
});

// The header's tooltip overlaps the items.
const styles = StyleSheet.create({ overItems: { zIndex: 1 }, foot: { minHeight: 60 } });
