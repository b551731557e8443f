import { layouts } from "@/features/items/grid/layouts";
import { SearchItemParams_SearchType } from "@/api/protocol/records/itemSearch";
import { SearchItemParams_OrderType } from "@/api/protocol/records/itemSearch";
import { PRODUCT_LIST_LIMIT } from "@/state/search/searchParams";
import { useAppDispatch } from "@/state/store";
import { useAppSelector } from "@/state/store";
import { selectSearchMyLikeRecommendItemList } from "@/state/store";
import { selectSearchMyLikeItemListRequest } from "@/state/store";
import { useStableCallback } from "@/ui/timing/useStableCallback";
import { onSetSearchMyLikeRecommendItemList } from "@/state/slices/recommendItemLists";
import { useEffect } from "react";
import { onGetMoreSearchMyLikeRecommendItemList } from "@/state/slices/recommendItemLists";
import { useSearchRecommendItemList } from "@/features/search/recommended/useSearchRecommendItemList";
import { EnumScreenNames } from "@/config/screenNames";
import type { PropsWithChildren } from "react";
import { FlashList } from "@shopify/flash-list";
import { RefreshControl } from "@/ui/refresh/RefreshControl";
import { RecommendedHeading } from "@/features/items/grid/RecommendedGrid";
import { SmallCellsLoading } from "@/features/items/grid/layouts";
import { ListFooterLoading } from "@/ui/loading/ListFooterLoading";

const { Cell } = layouts.Three;
const staysWhereItIs = { disabled: true };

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
    if (list.status === "Fulfilled" && !list.limit) void dispatch(onGetMoreSearchMyLikeRecommendItemList({ params }));
  }

  return { ...useSearchRecommendItemList({ list, request, currentScreen: EnumScreenNames.ScreenMyLike }), loadMore };
}

/** Items that might please, below its children. */
export function MyLikeFollowRecommend({ onRefresh, children }: PropsWithChildren<{ onRefresh: () => void }>) {
  const { searchRecommendItems: items, searchRecommendItemListLoading: isLoading, moreLoading, amplitudeReferral, loadMore } = useRecommendations();

  return (
    <FlashList
      data={items}
      numColumns={3}
      renderItem={({ item, index }) => <Cell item={item} index={index} amplitudeReferral={amplitudeReferral} />}
      onEndReached={loadMore}
      onEndReachedThreshold={2}
      maintainVisibleContentPosition={staysWhereItIs}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      ListHeaderComponent={
        <>
          {children}
          {(isLoading || items.length > 0) && <RecommendedHeading />}
        </>
      }
      ListEmptyComponent={isLoading ? <SmallCellsLoading rows={2} /> : null}
      ListFooterComponent={moreLoading ? ListFooterLoading : null}
    />
  );
}
