import { useMemo, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { FilterBottomSheetFooter } from "@/features/filters/FilterBottomSheetFooter";
import { appliedScreen } from "@/features/filters/filterEvents";
import { FilterDesignerLetterList } from "@/features/filters/panels/designers/FilterDesignerLetterList";
import { FilterDesignerList } from "@/features/filters/panels/designers/FilterDesignerList";
import { FilterDesignerMainList } from "@/features/filters/panels/designers/FilterDesignerMainList";
import type { SelectedDesigners } from "@/features/filters/panels/designers/selectedDesigners";
import { type PanelProps, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { summarizeNames } from "@/features/filters/sections";
import { onSetDesignerList } from "@/state/slices/designerList";
import { defaultFilterData } from "@/state/slices/filter";
import { selectDesignerList, useAppDispatch, useAppSelector } from "@/state/store";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Spinner } from "@/ui/loading/Spinner";

const designerLists = selectDesignerList();

export function FilterDesigner({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const [filterSelectedDesigner, setFilterSelectedDesigner] = useSelection(stored.designers?.selectedDesignerIds);
  const lists = useAppSelector(designerLists);
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { selectedDesigners } = filterSelectedDesigner;
  const names = selectedDesigners.map(({ name }) => name);

  function onApply() {
    logEvent({
      event_id: EnumBrazeEventIds.TapDesignerFilterApply,
      screen: appliedScreen(filterType),
      designer: names.join(","),
    });
    apply({
      designers: {
        buttonTitle: summarizeNames(names) ?? defaultFilterData.designers.buttonTitle,
        selectedDesignerIds: selectedDesigners.map(({ id }) => id),
      },
    });
  }

  if (lists.status === "Pending") return <Spinner button />;
  if (lists.status === "Rejected") {
    return <FailureNotice message="브랜드를 불러오지 못했습니다." onRetry={() => dispatch(onSetDesignerList())} />;
  }
  const selection = { filterSelectedDesigner, setFilterSelectedDesigner };
  return (
    <>
      <FilterDesignerMainList {...selection} />
      <FilterDesignerLetterList {...selection} />
      <FilterDesignerList {...selection} />
      <FilterBottomSheetFooter
        resetButton={{
          title: "초기화",
          active: names.length > 0,
          onPress: () => setFilterSelectedDesigner({ ...filterSelectedDesigner, selectedDesigners: [] }),
        }}
        applyButton={{ title: "적용하기", onPress: onApply }}
      />
    </>
  );
}

/** The selection that is not applied yet. It is reset when the brands load or the stored selection changes. */
function useSelection(storedIds?: readonly string[]) {
  const { designerList, letters } = useAppSelector(designerLists).data;

  const initial = useMemo<SelectedDesigners>(
    () => ({
      selectedLetter: letters[0] ?? "",
      letterPresses: 0,
      selectedDesigners: designerList.designers.filter(({ id }) => storedIds?.includes(id)),
    }),
    [designerList, letters, storedIds],
  );
  const [draft, setDraft] = useState({ initial, selection: initial });
  if (draft.initial !== initial) setDraft({ initial, selection: initial });

  return [draft.selection, (selection: SelectedDesigners) => setDraft({ initial, selection })] as const;
}
