// @vitest-environment jsdom
import { expect, test } from "vitest";
import { brandFilter } from "@/features/brands/page/brandFilter";
import { clearFilter, closeFilter, defaultFilterData, pageFilterType, setFilter } from "@/state/slices/filter";
import { store } from "@/state/store";

test("sheets that are applied empty change a brand's search until the filter is cleared", () => {
  const filterType = pageFilterType("brandEnd", "page");
  const asked = () => {
    const { conditions, maxPriceAmount } = brandFilter(store.getState().filterSlice.data[filterType] ?? {});
    return { conditions, most: maxPriceAmount?.amount };
  };

  store.dispatch(setFilter({ filterType, filterOptionArr: [] }));
  expect(asked()).toEqual({});

  store.dispatch(closeFilter({ filterType, data: { conditions: { ...defaultFilterData.conditions } } }));
  expect(asked()).toEqual({ conditions: [] });

  store.dispatch(closeFilter({ filterType, data: { price: { ...defaultFilterData.price } } }));
  expect(asked()).toEqual({ conditions: [], most: 0 });

  store.dispatch(clearFilter({ filterType }));
  expect(asked()).toEqual({});
});
