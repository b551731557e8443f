import { expect, test } from "vitest";
import { ItemDto } from "@/api/protocol/records/item";
import { SearchItemParams, SearchItemParams_OrderType, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { filteredSearch } from "@/features/home/itemGroups/filteredSearch";
import { defaultFilterData, type FilterSections } from "@/state/slices/filter";

const { designers, conditions, price, order } = defaultFilterData;
const unchosen: FilterSections = { designers, conditions, price, order };
const onlySS: FilterSections["conditions"] = { buttonTitle: "SS", selectedConditions: [0] };

const params = SearchItemParams.create({ designerIds: ["DIOR"], orderType: SearchItemParams_OrderType.VIEW_COUNT });
const firstPage = SearchItemResult.create({ params, items: [ItemDto.create({ id: "a" })] });

test.each<[string, FilterSections]>([
  ["nothing is chosen", unchosen],
  ["nothing is chosen and some sections are missing", { conditions, order }],
])("the block's first page is used without a search if %s", (_when, filter) => {
  expect(filteredSearch(firstPage, filter)).toBeUndefined();
});

test("a block without items is searched even without a filter", () => {
  expect(filteredSearch({ ...firstPage, items: [] }, unchosen)).toMatchObject({ designerIds: ["DIOR"] });
});

test("the filter replaces only those parameters of the block for which something is chosen", () => {
  expect(filteredSearch(firstPage, { ...unchosen, conditions: onlySS })).toMatchObject({
    designerIds: ["DIOR"],
    conditions: [0],
    orderType: SearchItemParams_OrderType.CREATED_AT,
    orderDesc: true,
  });
  expect(filteredSearch(firstPage, { conditions: onlySS })).toMatchObject({
    orderType: SearchItemParams_OrderType.VIEW_COUNT,
  });
});
