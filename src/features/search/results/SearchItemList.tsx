import { FlashList, type ListRenderItemInfo } from "@shopify/flash-list";
import { memo, useCallback, useEffect, useMemo } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { layouts } from "@/features/items/grid/layouts";
import { SearchKeywordRegistration } from "@/features/notifications/keywordAlarm/SearchKeywordRegistration";
import { SearchRecommendItemList } from "@/features/search/recommended/SearchRecommendItemList";
import { SearchListHeader } from "@/features/search/results/SearchListHeader";
import { SearchMoreLoading } from "@/features/search/results/SearchMoreLoading";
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
import { STAY_AT_TOP } from "@/ui/list/stayAtTop";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface SearchItemListProps {
  /** Hears of every scroll whether it went down. */
  setIsMoveToDownScroll: (isDown: boolean) => void;
}

const itemListRequest = selectSearchItemListRequest();
const recommendItemList = selectSearchRecommendItemList();
const viewColumn = selectViewColumn();

/** How many heights of the list before its end the next page is asked for. */
const ahead = { Two: 2, Three: 1 };

/** The results, in two or three columns. */
export const SearchItemList = memo(function SearchItemList({ setIsMoveToDownScroll }: SearchItemListProps) {
  const request = useAppSelector(itemListRequest);
  const recommendations = useAppSelector(recommendItemList);
  const { column } = useAppSelector(viewColumn).value.search;
  const { columns, Cell, loading: skeleton } = layouts[column];

  const list = useSearchItemList();
  const { amplitudeReferral } = list;
  const { place, followScroll, startBelow, restart } = useStickyFilter(list.scrollReachingEnd, setIsMoveToDownScroll);
  useEffect(showSearchTooltipOnce, []);

  const keyword = request.params.queries[0] ?? "";
  const additionalEventParams = useMemo(() => ({ keyword }), [keyword]);
  const drawItem = useCallback(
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

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    handleCloseVisibleSearchTooltip();
    followScroll(nativeEvent.contentOffset.y);
  }

  const withoutItems = list.hasFailed ? (
    <FailureNotice message="상품을 불러오지 못했습니다." onRetry={list.onRefresh} />
  ) : (
    <SearchKeywordRegistration request={request} />
  );

  return (
    <>
      <FlashList
        key={column}
        ref={column === "Two" ? list.searchFlatListRef : list.searchThreeColumnFlatListRef}
        data={list.searchItems}
        numColumns={columns}
        renderItem={drawItem}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        ListHeaderComponent={<SearchListHeader onStart={startBelow} onColumnChange={restart} />}
        ListHeaderComponentStyle={styles.overItems}
        ListEmptyComponent={list.loading ? skeleton : withoutItems}
        ListFooterComponent={
          list.searchLimit ? (
            <SearchRecommendItemList list={recommendations} request={request} />
          ) : (
            <SearchMoreLoading loading={list.moreLoading} />
          )
        }
        onEndReached={list.onEndReached}
        onEndReachedThreshold={ahead[column]}
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={<RefreshControl refreshing={list.refreshing} onRefresh={list.onRefresh} />}
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        maintainVisibleContentPosition={STAY_AT_TOP}
      />
      {/* It outlives a change of the columns, which must not clear the filter. */}
      <StickyFilter filterType="search" request={request} place={place} />
    </>
  );
});

// The bubble that explains the columns hangs down from the header.
const styles = StyleSheet.create({ overItems: { zIndex: 1 } });
