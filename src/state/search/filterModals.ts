import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";
import type { defaultFilterBrandEndModal, defaultFilterNoBrandModal } from "@/state/search/singleListFilters";

/** The lists that have a filter modal. */
export enum EnumFilterTarget {
  None = 0,
  Search = 1,
  Brand = 2,
  Lienup = 3,
  Curation = 4,
  PopularItemList = 5,
}

/** The modal's panels. `Consignment` has no panel, because it is a switch in the row of chips. */
export enum EnumFilterCategory {
  None = 0,
  Brand = 1,
  Condition = 2,
  Price = 3,
  Sort = 4,
  Color = 5,
  Consignment = 6,
  TransactionType = 7,
}

interface FilterModal {
  open: boolean;
  target: EnumFilterTarget;
  category: EnumFilterCategory;
  /** True for a list of new arrivals, which has its own sort order. */
  newIn?: boolean;
}

const defaultFilterModal: FilterModal = {
  open: false,
  target: EnumFilterTarget.None,
  category: EnumFilterCategory.None,
};

export const filterBrandEndModal = makeVar<Partial<typeof defaultFilterBrandEndModal>>({});
/** @notUsedYet */
export const filterLineupModal = makeVar<Partial<typeof defaultFilterNoBrandModal>>({});
/** @notUsedYet */
export const filterNoBrandModal = makeVar<Partial<typeof defaultFilterNoBrandModal>>({});

/** The filter modal of all other lists. */
export const filterModalVar = makeVar(defaultFilterModal);

export function hideFilterModal() {
  filterModalVar({ ...filterModalVar(), open: false });
}

/** The brands that the filter shows first, as cards. */
export const filterMainDesignerListVar = makeVar<ResultOf<typeof GET_MAIN_DESIGNERS>["userListMainDesigners"]>([]);
