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
import { bottomModalVar, handleCloseBottomModal } from "@/ui/popup/bottomModal";
import { handleCloseModalBottomInPage, modalBottomInPageVar } from "@/ui/popup/bottomModalInPage";
import { closePopup, popupVar } from "@/ui/popup/centrePopup";
import { hideConfirmPopup, modalVar } from "@/ui/popup/confirmPopup";
import { dropdownVar, handleSignalCloseDropdown } from "@/ui/popup/dropdown";
import { type EnumSheetViewCategory, modalStack, popFromModalStack } from "@/ui/popup/modalStack";
import { oneTimePopupVar } from "@/ui/popup/oneTimePopup";
import { cancelPriceEdit } from "@/ui/popup/price/answers";

/** A sheet that has answered is out of sight, though it stays until the answer has been read. */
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
  /** Whether it is open can change only with one of these. */
  holders: readonly { onNextChange(listener: () => void): () => void }[];
  isOpen: () => boolean;
  close: () => void;
}

/** More than ever lie on each other. */
const MAX_SHEETS = 10;

/** In the order in which the back key closes them. */
const overlays = [
  {
    name: "oneTimePopup",
    holders: [oneTimePopupVar],
    isOpen: () => oneTimePopupVar().open,
    close: () => oneTimePopupVar().onClose(),
  },
  {
    name: "modalStack",
    holders: [modalStack],
    isOpen: () => topStackedSheet() !== undefined,
    close: popTopStackedSheet,
  },
  { name: "dropdown", holders: [dropdownVar], isOpen: () => dropdownVar().open, close: handleSignalCloseDropdown },
  {
    name: "centrePopup",
    holders: [popupVar],
    isOpen: () => popupVar().payload.open,
    close: () => (popupVar().payload.forceCloseAction ?? closePopup)(),
  },
  {
    name: "bottomModal",
    holders: [bottomModalVar],
    isOpen: () => bottomModalVar().open,
    close: handleCloseBottomModal,
  },
  { name: "confirmPopup", holders: [modalVar], isOpen: () => modalVar().popModal.open, close: hideConfirmPopup },
  {
    name: "priceInput",
    holders: [handlePriceEditInput],
    isOpen: () => handlePriceEditInput().action === EnumPriceEditInputAction.Open,
    close: cancelPriceEdit,
  },
  {
    name: "filterModal",
    holders: [filterBrandEndModal, filterLineupModal, filterNoBrandModal, filterModalVar],
    isOpen: isFilterModalOpen,
    close: closeFilterModal,
  },
  {
    name: "bottomModalInPage",
    holders: [modalBottomInPageVar],
    isOpen: () => modalBottomInPageVar().open,
    close: handleCloseModalBottomInPage,
  },
] as const satisfies readonly Overlay[];

export type OverlayName = (typeof overlays)[number]["name"];

/** Closes the overlay that the back key means, and names it. Nothing happens when none is open. */
export function closeTopOverlay(): OverlayName | undefined {
  const top = overlays.find(({ isOpen }) => isOpen());
  top?.close();
  return top?.name;
}

/** Closes whatever lies over the screen, except for the given sheet. */
export function closeOverlays(keptSheet?: EnumSheetViewCategory) {
  const { stack, action } = modalStack();
  if (keptSheet) modalStack({ stack: stack.filter(({ category }) => category === keptSheet), action });
  for (const { name, isOpen, close } of overlays) {
    if (keptSheet && name === "modalStack") continue;
    // A sheet may turn to the one beneath it. One that slides out stays open until it has gone.
    for (let step = 0; isOpen() && step < MAX_SHEETS; step++) close();
  }
}

export function watchOverlays(onChange: () => void) {
  const stops = overlays.flatMap(({ holders }: Overlay) => holders.map((holder) => watchVar(holder, onChange)));
  return () => {
    for (const stop of stops) stop();
  };
}

/** Whether anything lies over the screen. */
export function useIsOverlayOpen(): boolean {
  return useSyncExternalStore(watchOverlays, () => overlays.some(({ isOpen }) => isOpen()));
}
