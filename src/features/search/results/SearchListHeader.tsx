/*
 * Forms the top of the result list: lineups, filter row, then the count with the column switch. It
 * measures the part above the filter row and reports the height to the parent, which needs it to
 * place the sticky copy of that row. Pressing the switch logs the choice, stores it and then
 * notifies the parent. The layout itself changes through the store, not through the callback.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { FilterList } from "@/features/filters/FilterList";
import { otherColumn } from "@/features/items/grid/layouts";
import { SearchLineupList } from "@/features/search/categories/SearchLineupList";
import { useSearchSoldAndCount } from "@/features/search/results/useSearchSoldAndCount";
import { onSelectViewColumn } from "@/state/slices/viewColumn";
import { selectSearchItemListRequest, selectViewColumn, useAppDispatch, useAppSelector } from "@/state/store";
import { SearchSoldAndCount } from "@/ui/list/SearchSoldAndCount";

interface SearchListHeaderProps {
  /** Called with the height of the content above the filter row. */
  onHeightAboveFilter: (height: number) => void;
  /**
   * Called after the new column has been dispatched. It carries no value, because the column is
   * read from the store.
   */
  onColumnChange: () => void;
}

const itemListRequest = selectSearchItemListRequest();
const viewColumn = selectViewColumn();

/** The lineups, the filter row and the count. They scroll with the results. */
export const SearchListHeader = memo(function SearchListHeader({
  onHeightAboveFilter,
  onColumnChange,
}: SearchListHeaderProps) {
  const request = useAppSelector(itemListRequest);
  const { column } = useAppSelector(viewColumn).value.search;
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const soldAndCount = useSearchSoldAndCount();

  function onPressColumnChange() {
    // Worked out once, before the dispatch, so that the event and the store get the same value.
    // From "Two", both receive "Three".
    const other = otherColumn[column];
    logEvent({ event_id: EnumBrazeEventIds.TapColumnFilter, screen: EnumAmplitudeReferral.SearchPage, column: other });
    void dispatch(onSelectViewColumn({ type: "search", column: other }));
    onColumnChange();
  }

  // Only the lineups are inside the measured view, so its height is the offset at which the filter
  // row begins. Anything added above the filter row has to go inside it, or the offset will be too
  // small. The filter row here unmounts with the list on a column change, so it is told not to
  // clear the filter.
  return (
    <View>
      <View onLayout={({ nativeEvent }) => onHeightAboveFilter(nativeEvent.layout.height)}>
        <SearchLineupList left={0} />
      </View>
      <FilterList filterType="search" request={request} doNotClearFilter />
      <SearchSoldAndCount
        {...soldAndCount}
        column={column}
        onPressColumnChange={onPressColumnChange}
        wrapStyleProps={styles.count}
      />
    </View>
  );
});

const styles = StyleSheet.create({ count: { paddingTop: 8, paddingBottom: 14, paddingHorizontal: 16 } });
