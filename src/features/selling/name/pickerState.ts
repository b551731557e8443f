import { makeVar } from "@apollo/client/cache";
import type { CatalogueEntry, ItemNaming } from "@/state/selling/draft";

export type EnumItemDraftBottomSheetType = "BRAND" | "CATEGORY" | "MODEL" | "SIZE_TYPE" | "TEXT_FIELD";

interface NamePicker {
  open: boolean;
  bottomSheetType: EnumItemDraftBottomSheetType;
  /** The selections so far. They are copied to the draft together, after the last step. */
  uploadItemModal: ItemNaming;
  mainDesigner: (CatalogueEntry & { iconImages: { url: string }[] })[];
}

const closed = { open: false, bottomSheetType: "BRAND", uploadItemModal: {} } as const;

export const uploadItemModalVar = makeVar<NamePicker>({ ...closed, mainDesigner: [] });

/** Merges the given selections into the earlier ones. */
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

const clearedModel = { name: "", lineup: null, product: null };

/** The steps to which the seller can go back, and the selections that are cleared then. */
const clearedPicks = {
  BRAND: { ...clearedModel, category: null, designers: [] },
  CATEGORY: { ...clearedModel, category: null },
  MODEL: clearedModel,
} satisfies Record<string, ItemNaming>;

export type PreviousStep = keyof typeof clearedPicks;

export function handleResetUploadItemModal(step: PreviousStep) {
  handleUpdateUploadItemModal({ bottomSheetType: step, uploadItemModal: clearedPicks[step] });
}
