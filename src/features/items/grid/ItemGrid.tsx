import { FlashList, type FlashListProps, type ListRenderItemInfo } from "@shopify/flash-list";
import { type ReactElement, useCallback } from "react";
import type { ItemDto } from "@/api/protocol/records/item";
import { type CellProps, layouts } from "@/features/items/grid/layouts";
import type { ItemSearch } from "@/features/items/grid/useItemSearch";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { STAY_AT_TOP } from "@/ui/list/stayAtTop";
import { ListFooterLoading } from "@/ui/loading/ListFooterLoading";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface ItemGridProps
  extends Omit<FlashListProps<ItemDto>, "data" | "renderItem" | "ListEmptyComponent">,
    Pick<CellProps, "amplitudeReferral" | "previousScreen"> {
  list: ItemSearch;
  layout: keyof typeof layouts;
  /** In place of the items while the first page loads, if not the layout's own grey cards. */
  loading?: ReactElement;
  /** In their place when there are none. */
  empty?: ReactElement;
  /** Given, the list can be pulled down. Another try after a failure does what a pull does. */
  onRefresh?: () => void;
}

const belowTheTop = { paddingTop: 80 };
const idOf = ({ id }: ItemDto) => id;

/** Item cards in columns, which asks for the next page near its end. Another layout begins at its top. */
export function ItemGrid(props: ItemGridProps) {
  const { list, layout, loading, empty, onRefresh, amplitudeReferral, previousScreen, ...listProps } = props;
  const { columns, Cell, loading: greyCards } = layouts[layout];
  const { isLoading, followCallback } = list;

  const drawItem = useCallback(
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

  const withoutItems = list.hasFailed ? (
    <FailureNotice message="상품을 불러오지 못했습니다." onRetry={onRefresh ?? list.reload} style={belowTheTop} />
  ) : (
    empty
  );

  return (
    <FlashList
      key={layout}
      data={list.items}
      numColumns={columns}
      renderItem={drawItem}
      keyExtractor={idOf}
      ListEmptyComponent={isLoading ? (loading ?? greyCards) : withoutItems}
      ListFooterComponent={list.isLoadingMore ? ListFooterLoading : null}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.8}
      refreshControl={onRefresh && <RefreshControl refreshing={list.refreshing} onRefresh={onRefresh} />}
      maintainVisibleContentPosition={STAY_AT_TOP}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      scrollEventThrottle={16}
      {...listProps}
    />
  );
}
