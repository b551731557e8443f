import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";

interface FilterModal {
  open: boolean;
}

/** The filter modals of the brand page, of lineups, of lists without brands, and of all other lists. */
export const filterBrandEndModal = makeVar<FilterModal>({ open: false });
export const filterLineupModal = makeVar<FilterModal>({ open: false });
export const filterNoBrandModal = makeVar<FilterModal>({ open: false });
export const filterModalVar = makeVar<FilterModal>({ open: false });

const openModal = () =>
  [filterBrandEndModal, filterLineupModal, filterNoBrandModal, filterModalVar].find((modal) => modal().open);

export const isFilterModalOpen = () => openModal() !== undefined;

export function closeFilterModal() {
  const modal = openModal();
  modal?.({ ...modal(), open: false });
}

/** The brands that the filter puts first, as cards. */
export const filterMainDesignerListVar = makeVar<ResultOf<typeof GET_MAIN_DESIGNERS>["userListMainDesigners"]>([]);
