import type { ReactiveVar } from "@apollo/client/cache";
import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";
import type { defaultFilterBrandEndModal, defaultFilterNoBrandModal } from "@/state/search/singleListFilters";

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

const defaultFilterModal: FilterModal = {
  open: false,
  target: EnumFilterTarget.None,
  category: EnumFilterCategory.None,
};

/** The back key watches these from the start, when their defaults are not loaded: an absent field has its default. */
export const filterBrandEndModal = makeVar<Partial<typeof defaultFilterBrandEndModal>>({});
export const filterLineupModal = makeVar<Partial<typeof defaultFilterNoBrandModal>>({});
export const filterNoBrandModal = makeVar<Partial<typeof defaultFilterNoBrandModal>>({});

/** The modal of all other lists. */
export const filterModalVar = makeVar(defaultFilterModal);

function closable<Modal extends { open?: boolean }>(modal: ReactiveVar<Modal>) {
  return { isOpen: () => modal().open, close: () => modal({ ...modal(), open: false }) };
}

const modals = [
  closable(filterBrandEndModal),
  closable(filterLineupModal),
  closable(filterNoBrandModal),
  closable(filterModalVar),
];

export const isFilterModalOpen = () => modals.some(({ isOpen }) => isOpen());

export function closeFilterModal() {
  modals.find(({ isOpen }) => isOpen())?.close();
}

/** The brands that the filter puts first, as cards. */
export const filterMainDesignerListVar = makeVar<ResultOf<typeof GET_MAIN_DESIGNERS>["userListMainDesigners"]>([]);
