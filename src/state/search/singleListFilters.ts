import { defaultFilter, defaultSelectedConditions, defaultSnapshot } from "@/state/search/filterState";

/** The panels of the filter modals that belong to a single list. */
enum EnumFilterBrandEndModalCategory {
  None = 0,
  Brand = 1,
  Condition = 2,
  Price = 3,
  Sort = 4,
}

export const defaultFilterSnapshot = defaultSnapshot;

const closed = { open: false, category: EnumFilterBrandEndModalCategory.None };
const { selectorTitleTransactionType: _notOffered, ...brandFilter } = defaultFilter;

export const defaultFilterBrandEndModal = { ...closed, ...brandFilter };

export const defaultFilterNoBrandModal = {
  ...closed,
  selectorTitlePrice: "",
  selectorTitleCondition: "",
  selectorTitleSort: "",
  sort: defaultFilter.sort,
  priceLow: defaultFilter.priceLow,
  priceHigh: defaultFilter.priceHigh,
  selectedConditions: defaultSelectedConditions,
  snapshot: defaultFilter.snapshot,
};
