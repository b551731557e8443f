import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import type { FilterSections } from "@/state/slices/filter";
import type { RootState } from "@/state/store";

/** The category and filters of a search, for the event that reports a view of its results. */
export function searchFilterProperties(
  state: RootState,
  params: SearchItemParams,
  { conditions, price, order }: FilterSections = {},
) {
  const category = state.searchCategoryListSlice.data.categories.find(({ id }) => id === params.categoryIds[0]);
  const designers = state.designerListSlice.data.designerList.designers.filter(({ id }) =>
    params.designerIds.includes(id),
  );
  return {
    category: category?.nameForKorean || "모두보기",
    designer: designers.map(({ name }) => name).join(","),
    condition: conditions?.buttonTitle,
    price_min: price?.selectedMinPriceAmount?.amount,
    price_max: price?.selectedMaxPriceAmount?.amount,
    order: order?.buttonTitle,
  };
}
