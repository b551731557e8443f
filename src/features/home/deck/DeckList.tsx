import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import { type ReactElement, type Ref, useMemo } from "react";
import { DeckBlock } from "@/features/home/deck/DeckBlock";
import type { DeckPlace } from "@/features/home/deck/DeckPlace";
import {
  type Block,
  type DeckRow,
  deckRows,
  getIsInfiniteScrollBlock,
  rowKey,
  rowType,
} from "@/features/home/deck/deckRows";
import { EmptyGrid } from "@/features/home/deck/EmptyGrid";
import { GridFilter } from "@/features/home/deck/GridFilter";
import { MoreItems } from "@/features/home/deck/MoreItems";
import { DataState } from "@/features/home/itemGroups/DataState";
import { useHomeGridItemsTwoColumn } from "@/features/home/itemGroups/useHomeGridItemsTwoColumn";
import { STAY_AT_TOP } from "@/ui/list/stayAtTop";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

export type DeckListRef = FlashListRef<DeckRow>;

interface DeckListProps extends Pick<FlashListProps<DeckRow>, "onScroll"> {
  ref?: Ref<DeckListRef>;
  blocks: readonly Block[];
  place: DeckPlace;
  refreshing: boolean;
  onRefresh: () => void;
  /** Follows when there is nothing more to load. */
  footer?: ReactElement;
}

const AHEAD = 500;
/** A page without an endless grid is short. All of it stays, so that its carousels keep their place. */
const ALL = 20_000;

/** A page of blocks. The first grid without an end becomes part of the list itself. */
export function DeckList({ ref, blocks, place, refreshing, onRefresh, footer, onScroll }: DeckListProps) {
  const endless = blocks.find(getIsInfiniteScrollBlock);
  const columns = endless?.itemGroup?.colSize ?? 1;
  const grid = useHomeGridItemsTwoColumn({
    itemGroup: endless?.itemGroup,
    refreshing,
    amplitudeReferral: place.amplitudeReferral,
    deckId: place.deckId,
    blockId: endless?.id,
    campaign: endless && place.itemEvents(endless).campaign,
  });
  const rows = useMemo(() => deckRows(blocks, grid.items), [blocks, grid.items]);

  const drawRow = (row: DeckRow): ReactElement => {
    switch (row.itemType) {
      case "deck":
        return <DeckBlock block={row.block} blockIndex={row.blockIndex} place={place} refreshing={refreshing} />;
      case "filter":
        return <GridFilter grid={endless} place={place} />;
      case "item":
        return columns === 3
          ? grid.render3ColumnItem(row.item, row.itemIndex)
          : grid.renderItem(row.item, row.itemIndex);
      case "empty":
        return <EmptyGrid columns={columns} dataState={grid.dataState} hasFailed={grid.hasFailed} retry={grid.retry} />;
    }
  };

  const isLoadingMore = grid.dataState === DataState.MORE_LOADING;
  const more = <MoreItems isLoading={isLoadingMore} hasFailed={grid.hasFailed} retry={grid.onEndReached} />;

  return (
    <FlashList
      key={columns}
      ref={ref}
      data={rows}
      renderItem={({ item }) => drawRow(item)}
      keyExtractor={rowKey}
      getItemType={rowType}
      numColumns={columns}
      overrideItemLayout={(layout, { itemType }, _index, allColumns) => {
        layout.span = itemType === "item" ? 1 : allColumns;
      }}
      drawDistance={endless ? AHEAD : ALL}
      onEndReached={grid.onEndReached}
      onEndReachedThreshold={0.8}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      scrollEventThrottle={16}
      maintainVisibleContentPosition={STAY_AT_TOP}
      onScroll={onScroll}
      ListFooterComponent={grid.hasMore ? more : footer}
    />
  );
}
