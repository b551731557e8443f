import { makeVar } from "@apollo/client/cache";
import type { CatalogueEntry, ItemNaming } from "@/state/selling/draft";

export type EnumItemDraftBottomSheetType = "BRAND" | "CATEGORY" | "MODEL" | "SIZE_TYPE" | "TEXT_FIELD";

interface NamePicker {
  open: boolean;
  bottomSheetType: EnumItemDraftBottomSheetType;
  /** The picks so far. They reach the draft together, with the last one. */
  uploadItemModal: ItemNaming;
  mainDesigner: (CatalogueEntry & { iconImages: { url: string }[] })[];
}

const closed = { open: false, bottomSheetType: "BRAND", uploadItemModal: {} } as const;

export const uploadItemModalVar = makeVar<NamePicker>({ ...closed, mainDesigner: [] });

/** Given picks are laid over the earlier ones. */
export function handleUpdateUploadItemModal(fields: Partial<NamePicker>) {
  const picker = uploadItemModalVar();
  uploadItemModalVar({
    ...picker,
    ...fields,
    uploadItemModal: { ...picker.uploadItemModal, ...fields.uploadItemModal },
  });
}

export function handleOpenUploadItemModal(fields?: Partial<NamePicker>) {
  uploadItemModalVar({ ...uploadItemModalVar(), ...fields, open: true });
}

export function handleCloseUploadItemModal() {
  handleUpdateUploadItemModal({ open: false });
}

export function handleClearUploadItemModal() {
  uploadItemModalVar({ ...uploadItemModalVar(), ...closed });
}

const fromModel = { name: "", lineup: null, product: null };

/** The steps to which the seller can go back, and the picks that are then open again. */
const reopened = {
  BRAND: { ...fromModel, category: null, designers: [] },
  CATEGORY: { ...fromModel, category: null },
  MODEL: fromModel,
} satisfies Record<string, ItemNaming>;

export type EarlierStep = keyof typeof reopened;

export function handleResetUploadItemModal(step: EarlierStep) {
  handleUpdateUploadItemModal({ bottomSheetType: step, uploadItemModal: reopened[step] });
}
