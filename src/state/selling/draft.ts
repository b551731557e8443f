import type { ResultOf } from "gql.tada";
import type { SELLER_DRAFT_ITEM_FIELDS } from "@/api/graphql/documents/fragments";
import type { ItemStatusEnum } from "@/api/graphql/enums";
import { makePersonalVar } from "@/session/signOut";
import { useVarPart } from "@/state/watchVar";

/** The item as the server keeps it. */
export type StoredDraft = ResultOf<typeof SELLER_DRAFT_ITEM_FIELDS>;
export type DraftColor = StoredDraft["representativeColors"][number];

export interface DraftPhoto {
  /** The server's id; the phone's own while the photograph is on its way. */
  id: string;
  url: string;
  /** The phone's id, once the server has given its own. */
  clientId?: string | null;
}

export interface CatalogueEntry {
  id: string;
  name: string;
  nameTag?: string | null;
  localizedName?: string | null;
}

/** What the name picker decides. */
export interface ItemNaming {
  name?: string;
  designers?: CatalogueEntry[];
  category?: CatalogueEntry | null;
  lineup?: (CatalogueEntry & { productCount?: number | null }) | null;
  product?: (CatalogueEntry & { designers: CatalogueEntry[]; categories?: CatalogueEntry[] }) | null;
}

interface OwnFields extends ItemNaming {
  /** Milliseconds from the server, a date after a pick. */
  whenToGetIt?: number | Date | null;
  thumbnailImage?: DraftPhoto | null;
  extraImages?: DraftPhoto[];
  willBeSettlementAmount?: number;
}

/** Until it has been loaded, a draft holds only what its opener knew. */
export type Draft = Partial<Omit<StoredDraft, keyof OwnFields>> & OwnFields;

/** The item that is being registered or edited. */
export const uploadSellingItemVar = makePersonalVar<Draft | undefined>(undefined);

/** The photo strip: the draft's photographs in their order, with those that are still on their way. */
export const uploadSellingItemLocalImagesVar = makePersonalVar<DraftPhoto[]>([]);

/** One part of the draft, so that a keystroke draws no field but its own. */
export function useDraft<Part>(select: (draft: Draft) => Part): Part {
  return useVarPart(uploadSellingItemVar, (draft) => select(draft ?? {}));
}

export function withColorsInOrder<Fields extends Draft>(fields: Fields): Fields {
  const colors = fields.representativeColors;
  return colors
    ? { ...fields, representativeColors: [...colors].sort((one, other) => one.position - other.position) }
    : fields;
}

export function handleUpdateSellingItem(fields: Draft = {}) {
  uploadSellingItemVar({ ...uploadSellingItemVar(), ...withColorsInOrder(fields) });
}

/** For a name that was typed, and so belongs to no product of the catalogue. */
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

/** An item that has left the drafts keeps its photographs, and is changed only as a whole, at the seller's word. */
export const isFrozen = ({ status }: Draft) => status !== undefined && unexposureItemStatusArray.includes(status);

/** No list and no answer to a new draft tells whether the item may be changed: only the load does. */
export const isLoaded = (draft: Draft) => draft.isItemModifiable !== undefined;

export const brandOf = ({ product, designers }: Draft) => product?.designers[0]?.name || designers?.[0]?.name || "";

export const fullNameOf = ({ name, subName }: Draft) => [name, subName].filter(Boolean).join(" ");
