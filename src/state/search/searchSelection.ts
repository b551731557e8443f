import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_SEARCH_FILTER, USER_LIST_TOP10_DESIGNERS } from "@/api/graphql/documents/designer";

type FilterAnswer = ResultOf<typeof GET_SEARCH_FILTER>;

/** A category and the ids of its subcategories. */
export type CategoryGroup = { id: string; name: string; value: string[] };

/** The first group, "모두보기", contains all categories. */
export const categoryVar = makeVar<CategoryGroup[]>([]);

export const designerVar = makeVar<FilterAnswer["userListDesigners"]>([]);

type PopularBrands = ResultOf<typeof USER_LIST_TOP10_DESIGNERS>["userListTop10Designers"];

/** The most searched brands. Undefined until they have been fetched. */
export const mostPopularBrandsVar = makeVar<PopularBrands | undefined>(undefined);

export function handleUpdateMostPopularBrands(brands: PopularBrands) {
  mostPopularBrandsVar(brands);
}

type SearchSelection = {
  category?: CategoryGroup;
  categoryIdx: number;
  conditions: string[];
  designers: string[];
  orderType: string;
  isDesc: boolean;
  recentSearchList: string[];
  statusList: string[];
  productIds: string[];
  keyword: string;
};

export const defaultSearchSelected: SearchSelection = {
  category: undefined,
  categoryIdx: 0,
  conditions: [],
  designers: [],
  orderType: "CREATED_AT",
  isDesc: true,
  recentSearchList: [],
  statusList: ["PUBLISHED"],
  productIds: [],
  keyword: "",
};

export const selectedSearchVar = makeVar(defaultSearchSelected);
export const selectedBrandEndSearchVar = makeVar(defaultSearchSelected);
