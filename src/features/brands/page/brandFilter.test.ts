// @vitest-environment jsdom
import { expect, test } from "vitest";
import { brandFilter } from "@/features/brands/page/brandFilter";
import { clearFilter, closeFilter, defaultFilterData, pageFilterType, setFilter } from "@/state/slices/filter";
import { store } from "@/state/store";

test("applying a panel without a choice changes the search until the filter is cleared", () => {
  const filterType = pageFilterType("brandEnd", "page");
  // Reads the store anew on each call, so an expectation sees the state after the latest dispatch.
  const searchParams = () => {
    const { conditions, maxPriceAmount } = brandFilter(store.getState().filterSlice.data[filterType] ?? {});
    return { conditions, maxPrice: maxPriceAmount?.amount };
  };

  store.dispatch(setFilter({ filterType, filterOptionArr: [] }));
  expect(searchParams()).toEqual({});

  // The spread makes a copy with equal content but another identity. That difference is what marks
  // the panel as applied, so an empty `conditions` list now appears.
  store.dispatch(closeFilter({ filterType, data: { conditions: { ...defaultFilterData.conditions } } }));
  expect(searchParams()).toEqual({ conditions: [] });

  // `conditions` stays from the step before, which shows that closing one panel does not undo
  // another.
  store.dispatch(closeFilter({ filterType, data: { price: { ...defaultFilterData.price } } }));
  expect(searchParams()).toEqual({ conditions: [], maxPrice: 0 });

  store.dispatch(clearFilter({ filterType }));
  expect(searchParams()).toEqual({});
});
