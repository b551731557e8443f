import { useCallback, useState } from "react";
import { closeFilter, type FilterSections } from "@/state/slices/filter";
import { selectFilter, useAppDispatch, useAppSelector } from "@/state/store";
import { toggled } from "@/ui/list/arrays";

export interface PanelProps {
  /** The list that is being filtered. */
  filterType: string;
}

const filterState = selectFilter();
const nothing: FilterSections = {};

/** What is stored of a list's filter, and what takes a new choice over and closes the sheet. */
export function useFilterPanel(filterType: string) {
  const stored = useAppSelector((state) => filterState(state).data[filterType]) ?? nothing;
  const dispatch = useAppDispatch();
  const apply = useCallback(
    (data: FilterSections) => void dispatch(closeFilter({ filterType, data })),
    [dispatch, filterType],
  );
  return { stored, apply };
}

/** Several things of which any number may be chosen, in the order in which they were. */
export function useChoices<Value>(initial: readonly Value[] = []) {
  const [chosen, setChosen] = useState(initial);
  const toggle = (value: Value) => setChosen(toggled(chosen, value));
  return { chosen, toggle, reset: () => setChosen([]) };
}
