import { useCallback, useState } from "react";
import { closeFilter, type FilterSections } from "@/state/slices/filter";
import { selectFilter, useAppDispatch, useAppSelector } from "@/state/store";
import { toggled } from "@/ui/list/arrays";

export interface PanelProps {
  /** The key of the list's filter. */
  filterType: string;
}

const filterState = selectFilter();
const noSections: FilterSections = {};

/** The stored filter of a list, and `apply`, which saves a new one and closes the sheet. */
export function useFilterPanel(filterType: string) {
  const stored = useAppSelector((state) => filterState(state).data[filterType]) ?? noSections;
  const dispatch = useAppDispatch();
  const apply = useCallback(
    (data: FilterSections) => void dispatch(closeFilter({ filterType, data })),
    [dispatch, filterType],
  );
  return { stored, apply };
}

/** State for a multiple choice. `chosen` is in the order of selection. */
export function useMultiSelect<Value>(initial: readonly Value[] = []) {
  const [chosen, setChosen] = useState(initial);
  const toggle = (value: Value) => setChosen(toggled(chosen, value));
  return { chosen, toggle, reset: () => setChosen([]) };
}
