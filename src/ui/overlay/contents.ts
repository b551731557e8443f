import type { ComponentType, PropsWithChildren } from "react";
import type { DrawnBottomModal, EnumBottomModalCategory } from "@/ui/overlay/bottomModal/bottomModal";
import type { EnumPopUpModalCategory } from "@/ui/overlay/confirmPopup/confirmPopup";
import type { EnumBottomModalInPageCategory } from "@/ui/overlay/inPageModal/bottomModalInPage";
import type { DrawnStackedSheet, EnumSheetViewCategory, ModalStackItem } from "@/ui/overlay/modalStack/modalStack";

/** The content of a sheet, and the panel around it. */
export interface Content<Props extends object> {
  /** Omit this if the content has its own panel. */
  frame?: ComponentType<PropsWithChildren<Props>>;
  load: () => Promise<ComponentType<Props>>;
}

/** The props of each content of the bottom modal. `option`, `onClick` and other data are in `bottomModalVar`. */
export interface BottomModalProps {
  /** Returns a function that closes the sheet with an animation: `onPress={close()}`. */
  close: (...ignored: unknown[]) => () => void;
  /** Like `close`, and calls `followUp` when the sheet has closed. */
  closeThen: (followUp: () => unknown) => () => void;
  /** Whether the close animation is running. */
  closeAnimationStart: boolean;
}

/** The props of each content of the modal stack. */
export interface StackedSheetProps<Category extends EnumSheetViewCategory = EnumSheetViewCategory> {
  item: ModalStackItem<Category>;
  viewOnly: boolean;
  /** Closes the sheet. */
  cancel: () => void;
  /** Returns a function that waits for `before` and then closes the sheet. */
  close: (before?: () => unknown) => () => void;
  /** Returns a function that closes the sheet and answers with the item's category and `value`. */
  closeWithValue: (value: unknown) => () => void;
  /** Returns a function that closes the sheet and answers with another category and the item's value. */
  answer: (category: EnumSheetViewCategory) => () => void;
}

/** Loads the content of a confirm popup. */
type PopupBody = () => Promise<ComponentType>;

export type FilterSheetName = "FilterBottomSheet" | "FilterModal";

/** A table that can be read with any category, and must have a row for each category in `Drawn`. */
type Table<Category extends string, Drawn extends Category, Row> = Record<Drawn, Row> &
  Partial<Record<Exclude<Category, Drawn>, never>>;

/** The content of each category. The components in `ui` use this table, because they must not import features. */
export interface Contents {
  bottomModals: Table<EnumBottomModalCategory, DrawnBottomModal, Content<BottomModalProps>>;
  stackedSheets: { [Category in DrawnStackedSheet]: Content<StackedSheetProps<Category>> } & Partial<
    Record<Exclude<EnumSheetViewCategory, DrawnStackedSheet>, never>
  >;
  popupBodies: Table<EnumPopUpModalCategory, "LuckyDrawNotice" | "PaymentFailed", PopupBody>;
  /** Confirm popups that a feature draws whole, without the box of text and buttons. */
  wholePopups: Table<EnumPopUpModalCategory, "PopupFront", PopupBody>;
  inPageModals: Table<EnumBottomModalInPageCategory, Exclude<EnumBottomModalInPageCategory, "None">, Content<object>>;
  filterSheets: Record<FilterSheetName, () => Promise<ComponentType>>;
}

let loadContents = (): Promise<Contents> => Promise.reject(new Error("No contents were provided."));

/** Sets the function that loads the table. Called at app start. The table is loaded when the first overlay opens. */
export function provideContents(load: () => Promise<Contents>) {
  loadContents = load;
}

export function getContents(): Promise<Contents> {
  return loadContents();
}
