import { EnumAmplitudeReferral } from "@/analytics/values";
import { FilterList } from "@/features/filters/FilterList";
import { useScreenLineup } from "@/features/itemLists/lineup/useScreenLineup";
import { VeskSoldAndCount } from "@/features/itemLists/lineup/VeskSoldAndCount";
import { ItemGrid } from "@/features/items/grid/ItemGrid";
import { PlaceHolderText } from "@/features/items/grid/PlaceHolderText";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

export function ScreenLineup() {
  const { lineupName, filterType, list, showAll, handleShowAll } = useScreenLineup();

  return (
    <VeskRootView>
      <HeaderCommon title={lineupName} />
      <ItemGrid
        list={list}
        layout="Two"
        amplitudeReferral={EnumAmplitudeReferral.LineUpMain}
        previousScreen="ScreenLineup"
        ListHeaderComponent={
          <>
            <FilterList filterType={filterType} doNotClearFilter />
            <VeskSoldAndCount
              count={list.pages.at(-1)?.itemTotalCount}
              showAll={showAll}
              handleShowAll={handleShowAll}
            />
          </>
        }
        empty={<PlaceHolderText top={50} text="검색 결과가 없습니다." />}
        onEndReachedThreshold={2}
        onRefresh={list.onRefresh}
      />
    </VeskRootView>
  );
}
