import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";

/** The lists that the filter modal can narrow. */
export enum EnumFilterTarget {
  None = 0,
  Search = 1,
  Brand = 2,
  Lienup = 3,
  Curation = 4,
  PopularItemList = 5,
}

/** The modal's panels. `Consignment` is a switch in the row of chips and opens nothing. */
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
  /** Whether the list shows new arrivals, which have an order of their own. */
  newIn?: boolean;
}

export const defaultFilterModal: FilterModal = {
  open: false,
  target: EnumFilterTarget.None,
  category: EnumFilterCategory.None,
};

/** The filter modals of the brand page, of lineups, of lists without brands, and of all other lists. */
export const filterBrandEndModal = makeVar(defaultFilterModal);
export const filterLineupModal = makeVar(defaultFilterModal);
export const filterNoBrandModal = makeVar(defaultFilterModal);
export const filterModalVar = makeVar(defaultFilterModal);

const openModal = () =>
  [filterBrandEndModal, filterLineupModal, filterNoBrandModal, filterModalVar].find((modal) => modal().open);

export const isFilterModalOpen = () => openModal() !== undefined;

export function closeFilterModal() {
  const modal = openModal();
  modal?.({ ...modal(), open: false });
}

/** The brands that the filter puts first, as cards. */
export const filterMainDesignerListVar = makeVar<ResultOf<typeof GET_MAIN_DESIGNERS>["userListMainDesigners"]>([]);
