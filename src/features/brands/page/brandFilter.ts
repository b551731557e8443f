import { toSearchFilter } from "@/state/search/searchRequest";
import { defaultFilterData, type FilterSections } from "@/state/slices/filter";

/**
 * Returns the search parameters for a brand page's filter. Condition and price are included only after their panel was
 * applied, even without a choice. Until then, the filter contains the default objects themselves.
 */
export function brandFilter({ conditions, price, ...others }: FilterSections) {
  return toSearchFilter({
    ...others,
    ...(conditions !== defaultFilterData.conditions && { conditions }),
    ...(price !== defaultFilterData.price && { price }),
  });
}
