import { useReactiveVar } from "@apollo/client/react";
import {
  closeFilterModal,
  filterBrandEndModal,
  filterLineupModal,
  filterModalVar,
  filterNoBrandModal,
  isFilterModalOpen,
} from "@/state/search/filterModals";
import { EnumPriceEditInputAction, handlePriceEditInput } from "@/ui/keyboard/keyboard";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/popup/bottomModal";
import { handleCloseModalBottomInPage, modalBottomInPageVar } from "@/ui/popup/bottomModalInPage";
import { closePopup, popupVar } from "@/ui/popup/centrePopup";
import { hideConfirmPopup, modalVar } from "@/ui/popup/confirmPopup";
import { dropdownVar, handleSignalCloseDropdown } from "@/ui/popup/dropdown";
import { modalStack, popFromModalStack } from "@/ui/popup/modalStack";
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
  isOpen: () => boolean;
  close: () => void;
}

/** In the order in which the back key closes them. */
const overlays = [
  { name: "oneTimePopup", isOpen: () => oneTimePopupVar().open, close: () => oneTimePopupVar().onClose() },
  { name: "modalStack", isOpen: () => topStackedSheet() !== undefined, close: popTopStackedSheet },
  { name: "dropdown", isOpen: () => dropdownVar().open, close: handleSignalCloseDropdown },
  {
    name: "centrePopup",
    isOpen: () => popupVar().payload.open,
    close: () => (popupVar().payload.forceCloseAction ?? closePopup)(),
  },
  { name: "bottomModal", isOpen: () => bottomModalVar().open, close: handleCloseBottomModal },
  { name: "confirmPopup", isOpen: () => modalVar().popModal.open, close: hideConfirmPopup },
  {
    name: "priceInput",
    isOpen: () => handlePriceEditInput().action === EnumPriceEditInputAction.Open,
    close: cancelPriceEdit,
  },
  { name: "filterModal", isOpen: isFilterModalOpen, close: closeFilterModal },
  { name: "bottomModalInPage", isOpen: () => modalBottomInPageVar().open, close: handleCloseModalBottomInPage },
] as const satisfies readonly Overlay[];

export type OverlayName = (typeof overlays)[number]["name"];

/** Closes the overlay that the back key means, and names it. Nothing happens when none is open. */
export function closeTopOverlay(): OverlayName | undefined {
  const top = overlays.find(({ isOpen }) => isOpen());
  top?.close();
  return top?.name;
}

/** Whether anything lies over the screen. The caller draws anew with every change of an overlay. */
export function useIsOverlayOpen(): boolean {
  useReactiveVar(oneTimePopupVar);
  useReactiveVar(modalStack);
  useReactiveVar(dropdownVar);
  useReactiveVar(popupVar);
  useReactiveVar(bottomModalVar);
  useReactiveVar(modalVar);
  useReactiveVar(handlePriceEditInput);
  useReactiveVar(filterBrandEndModal);
  useReactiveVar(filterLineupModal);
  useReactiveVar(filterNoBrandModal);
  useReactiveVar(filterModalVar);
  useReactiveVar(modalBottomInPageVar);
  return overlays.some(({ isOpen }) => isOpen());
}
