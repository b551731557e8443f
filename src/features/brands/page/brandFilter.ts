import { filterOf } from "@/state/search/searchRequest";
import { defaultFilterData, type FilterSections } from "@/state/slices/filter";

/**
 * What a brand page's filter sets in its search. Grades and price count once their sheet has been applied, even with
 * nothing chosen in it; until then the filter holds the default section itself, and the search keeps its own values.
 */
export function brandFilter({ conditions, price, ...others }: FilterSections) {
  return filterOf({
    ...others,
    ...(conditions !== defaultFilterData.conditions && { conditions }),
    ...(price !== defaultFilterData.price && { price }),
  });
}
