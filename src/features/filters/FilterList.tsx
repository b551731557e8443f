import { memo, useEffect } from "react";
import { View } from "react-native";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { DiscoverySearchItemsRequest } from "@/api/protocol/discovery";
import { FilterChip } from "@/features/filters/chips/FilterChip";
import { FilterChipRow } from "@/features/filters/chips/FilterChipRow";
import { FilterResetButton, FilterResetContainer } from "@/features/filters/chips/FilterReset";
import { tapEventOf } from "@/features/filters/filterEvents";
import { chipsOf } from "@/features/filters/sections";
import { clearFilter, type FilterOption, openFilter, setFilter } from "@/state/slices/filter";
import { selectFilter, useAppDispatch, useAppSelector } from "@/state/store";
import { parsePadding } from "@/ui/layout/boxSides";

export interface FilterListProps {
  /** The key of the list's filter, such as "search", "brandEnd" or the id of a block. */
  filterType: string;
  /** The available options. Only used if the list has no filter yet. */
  filterOptionArr?: readonly FilterOption[];
  /** Keeps the filter when this component unmounts. */
  doNotClearFilter?: boolean;
  /** The list's search request. Its keyword is reported to analytics. */
  request?: DiscoverySearchItemsRequest;
  /** Such as "16px 12px 16px 12px". */
  padding?: string;
  /** Shifts the row by this offset, and adds the same space before the first chip. */
  left?: number;
  rightMargin?: number;
  marginLeft?: number;
}

const filterState = selectFilter();
const noOptions: readonly FilterOption[] = [];

/** The filter chips above a list. Each shows its current choice and opens the filter sheet. */
export const FilterList = memo(function FilterList(props: FilterListProps) {
  const { filterType, filterOptionArr = noOptions, doNotClearFilter = false, request, left, rightMargin } = props;
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const sections = useAppSelector((state) => filterState(state).data[filterType]);
  const defaults = useAppSelector((state) => filterState(state).defaultData[filterType]);

  useEffect(() => {
    if (filterType) dispatch(setFilter({ filterType, filterOptionArr: [...filterOptionArr] }));
  }, [dispatch, filterType, filterOptionArr]);

  useEffect(() => {
    if (doNotClearFilter) return;
    return () => void dispatch(clearFilter({ filterType }));
  }, [dispatch, filterType, doNotClearFilter]);

  if (!sections) return null;
  const chips = chipsOf(sections, defaults);

  function onPressButton(filterOption: FilterOption) {
    const event = tapEventOf(filterOption, sections ?? {}, filterType, request?.params?.queries[0] ?? "");
    if (event) logEvent(event);
    dispatch(openFilter({ filterType, filterOption }));
  }

  return (
    <FilterChipRow
      style={{ marginLeft: props.marginLeft, left }}
      contentStyle={parsePadding(props.padding ?? "12px 16px 8px 16px")}
    >
      {left ? <View style={{ width: Math.abs(left) }} /> : null}
      {chips.some(({ isChosen }) => isChosen) && (
        <FilterResetContainer>
          <FilterResetButton onPress={() => dispatch(clearFilter({ filterType }))} />
        </FilterResetContainer>
      )}
      {chips.map(({ option, title, isChosen }) => (
        <FilterChip key={option} title={title} isChosen={isChosen} onPress={() => onPressButton(option)} />
      ))}
      {rightMargin ? <View style={{ width: rightMargin }} /> : null}
    </FilterChipRow>
  );
});
