import { makeVar } from "@apollo/client/cache";

export interface WornItem {
  designerId: string;
  designerName: string;
  lineupName: string;
  /** Missing when the model is not in the catalogue. */
  lineupId?: string | null;
  image?: { url: string } | null;
}

/** The worn items of one category, in the order in which they were added. */
export interface WornItemGroup {
  categoryId: string;
  categoryName?: string | null;
  designersAndLineups: readonly WornItem[];
}

/** The worn items and the text of the new post. Both are kept when the user goes back to the gallery. */
export const PcPdMomentRegistrationItemModels = makeVar<readonly WornItemGroup[]>([]);
export const MomentRegistrationContent = makeVar("");
