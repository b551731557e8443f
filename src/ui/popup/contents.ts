import type { ComponentType, PropsWithChildren } from "react";
import type { EnumBottomModalCategory } from "@/ui/popup/bottomModal";
import type { EnumBottomModalInPageCategory } from "@/ui/popup/bottomModalInPage";
import type { EnumPopUpModalCategory } from "@/ui/popup/confirmPopup";
import type { EnumSheetViewCategory, ModalStackItem } from "@/ui/popup/modalStack";

/** What a sheet draws: the panel, and what stands in it. */
export interface Content<Props extends object> {
  /** Absent: the content brings its own panel. */
  frame?: ComponentType<PropsWithChildren<Props>>;
  load: () => Promise<ComponentType<Props>>;
}

/** What every content of the bottom modal is handed. Its `option`, `onClick` and data stand in `bottomModalVar`. */
export interface BottomModalProps {
  /** Gives the action that slides the sheet out and closes it: `onPress={close()}`. */
  close: (...ignored: unknown[]) => () => void;
  /** The same, with something to do once the sheet has gone. */
  closeThen: (followUp: () => unknown) => () => void;
  /** The sheet is sliding out. */
  closeAnimationStart: boolean;
}

/** What every content of the modal stack is handed. Each member gives or is the action of a press. */
export interface StackedSheetProps<Category extends EnumSheetViewCategory = EnumSheetViewCategory> {
  item: ModalStackItem<Category>;
  viewOnly: boolean;
  /** Slides the sheet out and takes it away. */
  cancel: () => void;
  /** The same, after something that must have finished first. */
  close: (before?: () => unknown) => () => void;
  /** Slides the sheet out and answers with the item's own category and the value. */
  closeWithValue: (value: unknown) => () => void;
  /** Slides the sheet out and answers with another category, and with what the sheet was about. */
  answer: (category: EnumSheetViewCategory) => () => void;
}

/** A body of the confirm popup that lies between its text and its buttons. */
type PopupBody = () => Promise<ComponentType>;

export type FilterSheetName = "FilterBottomSheet" | "FilterModal";

/** No screen asks for these. Whoever does gets the dimmed window alone, which a press closes. */
type BareBottomModal =
  | "SearchOrder"
  | "Share"
  | "NewServiceGuide"
  | "Certified"
  | "CustomsIDNumber"
  | "SnsDelete"
  | "SnsSuperAccount"
  | "SnsSearchKeyword"
  | "SnsUploadGuide"
  | "ScreenCameraRoll"
  | "Consignment"
  | "SendingAddressOption";

/** The same on the modal stack, where some of them are answers. */
type BareStackedSheet =
  | "Cancel"
  | "ItemUpdate"
  | "ItemEditPrice"
  | "ItemEditState"
  | "AllItemsDelete"
  | "AddressEdit"
  | "AddressDefault"
  | "AddressDelete"
  | "AccountModify"
  | "AccountDefault"
  | "AccountDelete"
  | "Brands"
  | "Terms1"
  | "Terms2"
  | "UploadChecklist"
  | "VeskGuide";

/** Can be asked for any category, and must have a row for those that are `Drawn`. */
type Table<Category extends string, Drawn extends Category, Row> = Record<Drawn, Row> &
  Partial<Record<Exclude<Category, Drawn>, never>>;

type DrawnStackedSheet = Exclude<EnumSheetViewCategory, BareStackedSheet>;

/** What each category shows. The hosts know no feature: they draw what stands here. */
export interface Contents {
  bottomModals: Table<
    EnumBottomModalCategory,
    Exclude<EnumBottomModalCategory, BareBottomModal>,
    Content<BottomModalProps>
  >;
  stackedSheets: { [Category in DrawnStackedSheet]: Content<StackedSheetProps<Category>> } & Partial<
    Record<BareStackedSheet, never>
  >;
  popupBodies: Table<EnumPopUpModalCategory, "LuckyDrawNotice" | "PaymentFailed", PopupBody>;
  /** Confirm popups that a feature draws whole, without the box of text and buttons. */
  wholePopups: Table<EnumPopUpModalCategory, "PopupFront", PopupBody>;
  inPageModals: Table<EnumBottomModalInPageCategory, Exclude<EnumBottomModalInPageCategory, "None">, Content<object>>;
  filterSheets: Record<FilterSheetName, () => Promise<ComponentType>>;
}

let loadContents = (): Promise<Contents> => Promise.reject(new Error("No contents were provided."));

/** The app hands over its table at start; it is loaded when the first overlay asks for it. */
export function provideContents(load: () => Promise<Contents>) {
  loadContents = load;
}

export function getContents(): Promise<Contents> {
  return loadContents();
}
