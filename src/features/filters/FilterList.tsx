import { memo, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { DiscoverySearchItemsRequest } from "@/api/protocol/discovery";
import { BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { IconRefresh18 } from "@/assets/icons/search";
import { tapEventOf } from "@/features/filters/filterEvents";
import { chipsOf } from "@/features/filters/sections";
import { clearFilter, type FilterOption, openFilter, setFilter } from "@/state/slices/filter";
import { selectFilter, useAppDispatch, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { paddingOf } from "@/ui/layout/boxSides";
import { PressArea } from "@/ui/press/PressArea";

export interface FilterListProps {
  /** Which list is filtered: "search", "brandEnd", the id of a block … */
  filterType: string;
  /** What can be chosen, for a list whose filter does not exist yet. */
  filterOptionArr?: readonly FilterOption[];
  /** Keeps the choice when the row goes away. */
  doNotClearFilter?: boolean;
  /** The list's search, for its keyword. */
  request?: DiscoverySearchItemsRequest;
  /** Such as "16px 12px 16px 12px". */
  padding?: string;
  /** Shifts the row, and begins it with as much space. */
  left?: number;
  rightMargin?: number;
  marginLeft?: number;
}

const filterState = selectFilter();
const noOptions: readonly FilterOption[] = [];

/** The chips above a list: what its filter holds, each opening the sheet in which it is chosen. */
export const FilterList = memo(function FilterList(props: FilterListProps) {
  const { filterType, filterOptionArr = noOptions, doNotClearFilter = false, request, left, rightMargin } = props;
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const sections = useAppSelector((state) => filterState(state).data[filterType]);
  const standard = useAppSelector((state) => filterState(state).defaultData[filterType]);

  useEffect(() => {
    if (filterType) dispatch(setFilter({ filterType, filterOptionArr: [...filterOptionArr] }));
  }, [dispatch, filterType, filterOptionArr]);

  useEffect(() => {
    if (doNotClearFilter) return;
    return () => void dispatch(clearFilter({ filterType }));
  }, [dispatch, filterType, doNotClearFilter]);

  if (!sections) return null;
  const chips = chipsOf(sections, standard);

  function onPressButton(filterOption: FilterOption) {
    const event = tapEventOf(filterOption, sections ?? {}, filterType, request?.params?.queries[0] ?? "");
    if (event) logEvent(event);
    dispatch(openFilter({ filterType, filterOption }));
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => scroller.current?.scrollTo({ x: 0 })}
      style={[styles.row, { width, marginLeft: props.marginLeft, left }]}
      contentContainerStyle={[styles.chips, paddingOf(props.padding ?? "12px 16px 8px 16px")]}
    >
      {left ? <View style={{ width: Math.abs(left) }} /> : null}
      {chips.some(({ isChosen }) => isChosen) && (
        <PressArea
          label="필터 초기화"
          reach={{ top: 6, bottom: 6 }}
          style={styles.reset}
          onPress={() => dispatch(clearFilter({ filterType }))}
        >
          <IconRefresh18 width={16} color={colors.gray.gray800} />
        </PressArea>
      )}
      {chips.map(({ option, title, isChosen }) => (
        <PressArea
          key={option}
          reach={{ top: 6, bottom: 6 }}
          style={[styles.chip, isChosen && styles.chosenChip]}
          onPress={() => onPressButton(option)}
        >
          <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
          <BtnArrowDropdownDownGray width={12} />
        </PressArea>
      ))}
      {rightMargin ? <View style={{ width: rightMargin }} /> : null}
    </ScrollView>
  );
});

const chip = { height: 32, borderRadius: 4, alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: colors.white },
  chips: { gap: 6 },
  reset: { ...chip, width: 32, backgroundColor: colors.gray.gray200 },
  chip: {
    ...chip,
    flexDirection: "row",
    gap: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.gray.gray300,
  },
  chosenChip: { borderColor: colors.gray.gray900 },
  title: { ...fonts.bodyText.regular13, color: colors.gray.gray700 },
  chosenTitle: { ...fonts.bodyText.medium13, color: colors.gray.gray900 },
});
