import type { ResultOf } from "gql.tada";
import type { SELLER_DRAFT_ITEM_FIELDS } from "@/api/graphql/documents/fragments";
import type { ItemStatusEnum } from "@/api/graphql/enums";
import { makeUserScopedVar } from "@/session/signOut";
import { useVarSelector } from "@/state/watchVar";

/** The item as stored on the server. */
export type StoredDraft = ResultOf<typeof SELLER_DRAFT_ITEM_FIELDS>;
export type DraftColor = StoredDraft["representativeColors"][number];

export interface DraftPhoto {
  /** The server's id, or the phone's id until the upload has finished. */
  id: string;
  url: string;
  /** The phone's id. Set after the upload has finished. */
  clientId?: string | null;
}

export interface CatalogueEntry {
  id: string;
  name: string;
  nameTag?: string | null;
  localizedName?: string | null;
}

/** The fields that the name picker sets. */
export interface ItemNaming {
  name?: string;
  designers?: CatalogueEntry[];
  category?: CatalogueEntry | null;
  lineup?: (CatalogueEntry & { productCount?: number | null }) | null;
  product?: (CatalogueEntry & { designers: CatalogueEntry[]; categories?: CatalogueEntry[] }) | null;
}

interface OwnFields extends ItemNaming {
  /** When the seller bought the item (구입 시기). Milliseconds from the server, or a `Date` after the user has picked one. */
  whenToGetIt?: number | Date | null;
  thumbnailImage?: DraftPhoto | null;
  extraImages?: DraftPhoto[];
  willBeSettlementAmount?: number;
  /** Whether all fields have been loaded. A list of drafts has only some of them. */
  isFullyLoaded?: boolean;
  /** True if the last attempt to load the fields has failed. */
  hasLoadFailed?: boolean;
}

/** Until the draft has been loaded, it has only the fields that the previous screen passed. */
export type Draft = Partial<Omit<StoredDraft, keyof OwnFields>> & OwnFields;

/** The item that is being registered or edited. */
export const uploadSellingItemVar = makeUserScopedVar<Draft | undefined>(undefined);

/** The photos in the photo strip, including those that are still uploading. */
export const uploadSellingItemLocalImagesVar = makeUserScopedVar<DraftPhoto[]>([]);

/** Returns a part of the draft, so that a field renders only when its own value changes. */
export function useDraft<Part>(select: (draft: Draft) => Part): Part {
  return useVarSelector(uploadSellingItemVar, (draft) => select(draft ?? {}));
}

export function withSortedColors<Fields extends Draft>(fields: Fields): Fields {
  const colors = fields.representativeColors;
  return colors
    ? { ...fields, representativeColors: [...colors].sort((one, other) => one.position - other.position) }
    : fields;
}

export function handleUpdateSellingItem(fields: Draft = {}) {
  uploadSellingItemVar({ ...uploadSellingItemVar(), ...withSortedColors(fields) });
}

/** Removes the product, because a typed name does not belong to a product in the catalogue. */
export function handleUpdateSellingItemNameSetEmptyProduct(fields: Draft) {
  handleUpdateSellingItem({ ...fields, product: { id: "", name: "", designers: [], categories: [] } });
}

export function handleClearSellingItem() {
  uploadSellingItemLocalImagesVar([]);
  uploadSellingItemVar(undefined);
}

const unexposureItemStatusArray: readonly ItemStatusEnum[] = [
  "CANCELED",
  "CONCLUDED",
  "FAKE",
  "HIDE",
  "PAID",
  "PUBLISHED",
  "SOLD",
  "SOLD_EXTERNAL",
  "UNDER_REVIEW",
];

/** True for an item that is no longer a draft. Its photos cannot change, and its edits are saved only on submit. */
export const isNoLongerDraft = ({ status }: Draft) =>
  status !== undefined && unexposureItemStatusArray.includes(status);

export const isLoaded = (draft: Draft) => draft.isFullyLoaded === true;

export const brandOf = ({ product, designers }: Draft) => product?.designers[0]?.name || designers?.[0]?.name || "";

export const fullNameOf = ({ name, subName }: Draft) => [name, subName].filter(Boolean).join(" ");
