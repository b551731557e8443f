import { makeVar } from "@apollo/client/cache";

export interface WornItem {
  designerId: string;
  designerName: string;
  lineupName: string;
  /** Only a model of the catalogue has one. */
  lineupId?: string | null;
  image?: { url: string } | null;
}

/** What is worn of one category, in the order of adding. */
export interface WornItemGroup {
  categoryId: string;
  categoryName?: string | null;
  designersAndLineups: readonly WornItem[];
}

/** The worn items and the text of the post that is being written. Both outlive a step back to the gallery. */
export const PcPdMomentRegistrationItemModels = makeVar<readonly WornItemGroup[]>([]);
export const MomentRegistrationContent = makeVar("");
