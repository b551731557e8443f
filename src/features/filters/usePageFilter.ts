import { useId, useLayoutEffect } from "react";
import { dropFilter, type FilterSections, pageFilterType, setFilter } from "@/state/slices/filter";
import { selectFilter, useAppDispatch, useAppSelector } from "@/state/store";

type PageKind = "brandEnd" | "brandEndPopular" | "lineup" | "sellerEnd";

const filterState = selectFilter();
const noSections: FilterSections = {};

/**
 * A filter that exists as long as its page. Each page has its own key, so that two open pages of the same kind do not
 * share a filter. Pass `filterType` to the page's `FilterList`.
 */
export function usePageFilter(kind: PageKind) {
  const filterType = pageFilterType(kind, useId());
  const dispatch = useAppDispatch();
  const sections = useAppSelector(
    (state) => filterState(state).data[filterType] ?? filterState(state).defaultData[kind] ?? noSections,
  );

  useLayoutEffect(() => {
    dispatch(setFilter({ filterType, filterOptionArr: [] }));
    return () => void dispatch(dropFilter({ filterType }));
  }, [dispatch, filterType]);

  return { filterType, sections };
}
