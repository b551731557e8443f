import { useQuery, useReactiveVar } from "@apollo/client/react";
import { memo, useCallback, useEffect, useRef } from "react";
import { FlatList, StyleSheet } from "react-native";
import { USER_LIST_DESIGNERS } from "@/api/graphql/documents/designer";
import { withBrandToggled } from "@/features/filters/modal/changes";
import { changeFilter, selectableDesignersVar, useShownFilter } from "@/features/filters/modal/filterTargets";
import { DesignerRow, DESIGNER_ROW_HEIGHT as ROW } from "@/features/filters/panels/designers/DesignerRow";
import type { EnumFilterTarget } from "@/state/search/filterModals";
import { EnumLastClickedFilterList, type FilterDesigner } from "@/state/search/filterState";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Spinner } from "@/ui/loading/Spinner";

const HEIGHT = 334;
const ABOVE_FIRST_ROW = 20;
const SPARE = 4;
const { MainDesignerList, DesignerList } = EnumLastClickedFilterList;

const isInView = (row: number, offset: number) => row * ROW > offset && (row + 1) * ROW + SPARE <= offset + HEIGHT;

/** All brands. The list scrolls to the selected initial and to a brand that is selected by its picture. */
export function FilterModalBrandSelectableDesignerList() {
  const brands = useReactiveVar(selectableDesignersVar);
  const { target, state } = useShownFilter();
  const { letterIndices, letter, letterSelectedAt, mainDesigner, mainDesignerSelectedAt } = state;
  const list = useRef<FlatList<FilterDesigner>>(null);
  const offset = useRef(0);

  const showRow = useCallback(
    (row: number) => list.current?.scrollToOffset({ offset: row && ABOVE_FIRST_ROW + row * ROW }),
    [],
  );

  const letterRow = letterIndices[letter];
  // biome-ignore lint/correctness/useExhaustiveDependencies: every press on a letter scrolls, also on the same letter
  useEffect(() => {
    if (letterRow !== undefined) showRow(letterRow);
  }, [letterRow, letterSelectedAt, showRow]);

  const cardRow =
    mainDesigner && state.lastClickedFilterList === MainDesignerList ? letterIndices[mainDesigner] : undefined;
  useEffect(() => {
    if (cardRow !== undefined && mainDesignerSelectedAt && !isInView(cardRow, offset.current)) showRow(cardRow);
  }, [cardRow, mainDesignerSelectedAt, showRow]);

  return (
    <FlatList
      ref={list}
      data={brands}
      extraData={state.selectedDesignerIds}
      keyExtractor={({ id }) => id}
      getItemLayout={(_brands, index) => ({ length: ROW, offset: ABOVE_FIRST_ROW + ROW * index, index })}
      renderItem={({ item }) => (
        <FilterModalBrandSelectableDesigner
          target={target}
          brand={item}
          isChosen={item.id in state.selectedDesignerIds}
        />
      )}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={16}
      ListEmptyComponent={BrandsNotLoaded}
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  );
}

function BrandsNotLoaded() {
  const { error, refetch } = useQuery(USER_LIST_DESIGNERS);
  if (!error) return <Spinner button />;
  return <FailureNotice message="브랜드를 불러오지 못했습니다." onRetry={() => refetch().catch(() => undefined)} />;
}

interface RowProps {
  target: EnumFilterTarget;
  brand: FilterDesigner;
  isChosen: boolean;
}

const FilterModalBrandSelectableDesigner = memo(function FilterModalBrandSelectableDesigner(props: RowProps) {
  const { target, brand, isChosen } = props;
  return (
    <DesignerRow
      designer={{ name: brand.name, nameForKorean: brand.localizedName }}
      isChosen={isChosen}
      onPress={() => changeFilter(target, (current) => withBrandToggled(current, brand, DesignerList))}
    />
  );
});

const styles = StyleSheet.create({
  list: { height: HEIGHT, flexGrow: 0 },
  rows: { paddingTop: ABOVE_FIRST_ROW },
});
