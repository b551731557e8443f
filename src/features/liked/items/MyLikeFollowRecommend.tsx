import { FlashList } from "@shopify/flash-list";
import type { PropsWithChildren } from "react";
import { useEffect } from "react";
import { SearchItemParams_OrderType, SearchItemParams_SearchType } from "@/api/protocol/records/itemSearch";
import { EnumScreenNames } from "@/config/screenNames";
import { layouts, SmallCellsLoading } from "@/features/items/grid/layouts";
import { RecommendedHeading } from "@/features/items/grid/RecommendedGrid";
import { RecommendationsFailed } from "@/features/items/recommended/RecommendationsFailed";
import { useSearchRecommendItemList } from "@/features/search/recommended/useSearchRecommendItemList";
import { PRODUCT_LIST_LIMIT } from "@/state/search/searchParams";
import { canLoadMore, hasNextPageFailed } from "@/state/slices/pagedList";
import {
  onGetMoreSearchMyLikeRecommendItemList,
  onSetSearchMyLikeRecommendItemList,
} from "@/state/slices/recommendItemLists";
import {
  selectSearchMyLikeItemListRequest,
  selectSearchMyLikeRecommendItemList,
  useAppDispatch,
  useAppSelector,
} from "@/state/store";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";
import { RefreshControl } from "@/ui/refresh/RefreshControl";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const { Cell } = layouts.Three;

const popularBags = {
  queries: ["가방"],
  minPriceAmount: undefined,
  maxPriceAmount: undefined,
  transactionTypes: [],
  searchType: SearchItemParams_SearchType.RECOMMENDED_ITEM,
  orderType: SearchItemParams_OrderType.VIEW_COUNT,
  orderDesc: true,
  limit: { value: PRODUCT_LIST_LIMIT },
};

function useRecommendations() {
  const dispatch = useAppDispatch();
  const list = useAppSelector(selectSearchMyLikeRecommendItemList());
  const request = useAppSelector(selectSearchMyLikeItemListRequest());
  const params = { ...request.params, ...popularBags };

  const loadFirst = useStableCallback(() => {
    void dispatch(onSetSearchMyLikeRecommendItemList({ params: { ...params, nextToken: undefined } }));
  });
  useEffect(loadFirst, [loadFirst]);

  function loadMore() {
    if (canLoadMore(list)) void dispatch(onGetMoreSearchMyLikeRecommendItemList({ params }));
  }

  return {
    ...useSearchRecommendItemList({ list, request, currentScreen: EnumScreenNames.ScreenMyLike }),
    footer: (
      <NextPageFooter
        isLoadingMore={list.status === "MoreLoading"}
        hasNextPageFailed={hasNextPageFailed(list)}
        loadMore={loadMore}
      />
    ),
    loadMore,
    onRetry: list.status === "Rejected" && list.data.items.length === 0 ? loadFirst : undefined,
  };
}

/** Recommended items below the children. */
export function MyLikeFollowRecommend({ onRefresh, children }: PropsWithChildren<{ onRefresh: () => void }>) {
  const {
    searchRecommendItems: items,
    searchRecommendItemListLoading: isLoading,
    footer,
    amplitudeReferral,
    loadMore,
    onRetry,
  } = useRecommendations();
  const none = onRetry ? <RecommendationsFailed onRetry={onRetry} /> : null;

  return (
    <FlashList
      data={items}
      numColumns={3}
      renderItem={({ item, index }) => <Cell item={item} index={index} amplitudeReferral={amplitudeReferral} />}
      onEndReached={loadMore}
      onEndReachedThreshold={2}
      maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      ListHeaderComponent={
        <>
          {children}
          {(isLoading || items.length > 0) && <RecommendedHeading />}
        </>
      }
      ListEmptyComponent={isLoading ? <SmallCellsLoading rows={2} /> : none}
      ListFooterComponent={footer}
    />
  );
}
