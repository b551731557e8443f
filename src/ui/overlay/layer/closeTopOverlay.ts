import { useSyncExternalStore } from "react";
import {
  closeFilterModal,
  filterBrandEndModal,
  filterLineupModal,
  filterModalVar,
  filterNoBrandModal,
  isFilterModalOpen,
} from "@/state/search/filterModals";
import { watchVar } from "@/state/watchVar";
import { EnumPriceEditInputAction, handlePriceEditInput } from "@/ui/keyboard/keyboard";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { hideConfirmPopup, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { dropdownVar, handleSignalCloseDropdown } from "@/ui/overlay/dropdown/dropdown";
import { handleCloseModalBottomInPage, modalBottomInPageVar } from "@/ui/overlay/inPageModal/bottomModalInPage";
import { type EnumSheetViewCategory, modalStack, popFromModalStack } from "@/ui/overlay/modalStack/modalStack";
import { closePopup, popupVar } from "@/ui/overlay/popup/centerPopup";
import { oneTimePopupVar } from "@/ui/overlay/popup/oneTimePopup";
import { cancelPriceEdit } from "@/ui/overlay/price/answers";

/** Skips the sheet that has sent an answer. It is invisible, but stays on the stack until the answer is read. */
function topStackedSheet() {
  const { stack, action } = modalStack();
  return stack.findLast(({ category }) => category !== action?.originalCategory);
}

function popTopStackedSheet() {
  const sheet = topStackedSheet();
  if (sheet) popFromModalStack(sheet.category);
}

interface Overlay {
  name: string;
  /** The reactive variables on which `isOpen` depends. */
  variables: readonly { onNextChange(listener: () => void): () => void }[];
  isOpen: () => boolean;
  close: () => void;
}

/** An upper limit, against an endless loop. */
const MAX_STEPS = 10;

/** The back key closes them in this order. */
const overlays = [
  {
    name: "oneTimePopup",
    variables: [oneTimePopupVar],
    isOpen: () => oneTimePopupVar().open,
    close: () => oneTimePopupVar().onClose(),
  },
  {
    name: "modalStack",
    variables: [modalStack],
    isOpen: () => topStackedSheet() !== undefined,
    close: popTopStackedSheet,
  },
  { name: "dropdown", variables: [dropdownVar], isOpen: () => dropdownVar().open, close: handleSignalCloseDropdown },
  {
    name: "centerPopup",
    variables: [popupVar],
    isOpen: () => popupVar().payload.open,
    close: () => (popupVar().payload.forceCloseAction ?? closePopup)(),
  },
  {
    name: "bottomModal",
    variables: [bottomModalVar],
    isOpen: () => bottomModalVar().open,
    close: handleCloseBottomModal,
  },
  { name: "confirmPopup", variables: [modalVar], isOpen: () => modalVar().popModal.open, close: hideConfirmPopup },
  {
    name: "priceInput",
    variables: [handlePriceEditInput],
    isOpen: () => handlePriceEditInput().action === EnumPriceEditInputAction.Open,
    close: cancelPriceEdit,
  },
  {
    name: "filterModal",
    variables: [filterBrandEndModal, filterLineupModal, filterNoBrandModal, filterModalVar],
    isOpen: isFilterModalOpen,
    close: closeFilterModal,
  },
  {
    name: "bottomModalInPage",
    variables: [modalBottomInPageVar],
    isOpen: () => modalBottomInPageVar().open,
    close: handleCloseModalBottomInPage,
  },
] as const satisfies readonly Overlay[];

export type OverlayName = (typeof overlays)[number]["name"];

const findTopOverlay = () => overlays.find(({ isOpen }) => isOpen());

/** Returns undefined if no overlay is open. */
export const getTopOverlay = (): OverlayName | undefined => findTopOverlay()?.name;

/** Closes the top overlay, for the back key. Returns its name, or undefined if none is open. */
export function closeTopOverlay(): OverlayName | undefined {
  const top = findTopOverlay();
  top?.close();
  return top?.name;
}

/** Closes all overlays except for the given sheet. */
export function closeOverlays(keptSheet?: EnumSheetViewCategory) {
  const { stack, action } = modalStack();
  if (keptSheet) modalStack({ stack: stack.filter(({ category }) => category === keptSheet), action });
  for (const { name, isOpen, close } of overlays) {
    if (keptSheet && name === "modalStack") continue;
    // Closing a sheet can show the previous one. A sheet with a close animation stays open until the animation ends.
    for (let step = 0; isOpen() && step < MAX_STEPS; step++) close();
  }
}

export function watchOverlays(onChange: () => void) {
  const stops = overlays.flatMap(({ variables }: Overlay) => variables.map((variable) => watchVar(variable, onChange)));
  return () => {
    for (const stop of stops) stop();
  };
}

/** Whether any overlay is open. */
export function useIsOverlayOpen(): boolean {
  return useSyncExternalStore(watchOverlays, () => findTopOverlay() !== undefined);
}
