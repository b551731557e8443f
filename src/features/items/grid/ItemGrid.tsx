import { FlashList, type FlashListProps, type ListRenderItemInfo } from "@shopify/flash-list";
import { type ReactElement, useCallback } from "react";
import type { ItemDto } from "@/api/protocol/records/item";
import { type CellProps, layouts } from "@/features/items/grid/layouts";
import type { ItemSearch } from "@/features/items/grid/useItemSearch";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface ItemGridProps
  extends Omit<FlashListProps<ItemDto>, "data" | "renderItem" | "ListEmptyComponent">,
    Pick<CellProps, "amplitudeReferral" | "previousScreen"> {
  list: ItemSearch;
  layout: keyof typeof layouts;
  /** Shown while the first page loads. Default: the layout's skeleton cards. */
  loading?: ReactElement;
  /** Shown when the list has no items. */
  empty?: ReactElement;
  /** Enables pull-to-refresh. The retry button after a failure calls it, too. */
  onRefresh?: () => void;
}

const noticeStyle = { paddingTop: 80 };
const idOf = ({ id }: ItemDto) => id;

/** A paged list of item cards in columns. It scrolls to the top when `layout` changes. */
export function ItemGrid(props: ItemGridProps) {
  const { list, layout, loading, empty, onRefresh, amplitudeReferral, previousScreen, ...listProps } = props;
  const { columns, Cell, loading: skeleton } = layouts[layout];
  const { isLoading, followCallback } = list;

  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ItemDto>) => (
      <Cell
        item={item}
        index={index}
        amplitudeReferral={amplitudeReferral}
        previousScreen={previousScreen}
        followCallback={followCallback}
      />
    ),
    [Cell, amplitudeReferral, previousScreen, followCallback],
  );

  const noItemsElement = list.hasFailed ? (
    <FailureNotice message="상품을 불러오지 못했습니다." onRetry={onRefresh ?? list.reload} style={noticeStyle} />
  ) : (
    empty
  );

  return (
    <FlashList
      key={layout}
      data={list.items}
      numColumns={columns}
      renderItem={renderItem}
      keyExtractor={idOf}
      ListEmptyComponent={isLoading ? (loading ?? skeleton) : noItemsElement}
      ListFooterComponent={<NextPageFooter {...list} />}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.8}
      refreshControl={onRefresh && <RefreshControl refreshing={list.refreshing} onRefresh={onRefresh} />}
      maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      scrollEventThrottle={16}
      {...listProps}
    />
  );
}
