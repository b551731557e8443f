import { useId, useLayoutEffect } from "react";
import { dropFilter, type FilterSections, pageFilterType, setFilter } from "@/state/slices/filter";
import { selectFilter, useAppDispatch, useAppSelector } from "@/state/store";

type PageKind = "brandEnd" | "brandEndPopular" | "lineup" | "sellerEnd";

const filterState = selectFilter();
const nothing: FilterSections = {};

/**
 * A filter that lives as long as the page that asks for it, so that a second page of the same kind above it neither
 * shares nor clears it. `filterType` is for the page's `FilterList`.
 */
export function usePageFilter(kind: PageKind) {
  const filterType = pageFilterType(kind, useId());
  const dispatch = useAppDispatch();
  const sections = useAppSelector(
    (state) => filterState(state).data[filterType] ?? filterState(state).defaultData[kind] ?? nothing,
  );

  useLayoutEffect(() => {
    dispatch(setFilter({ filterType, filterOptionArr: [] }));
    return () => void dispatch(dropFilter({ filterType }));
  }, [dispatch, filterType]);

  return { filterType, sections };
}
