import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { onBackKey } from "@/platform/backKey";
import { handlePriceEditInput } from "@/ui/keyboard/keyboard";
import { bottomModalVar } from "@/ui/popup/bottomModal";
import { modalBottomInPageVar } from "@/ui/popup/bottomModalInPage";
import { popupVar } from "@/ui/popup/centrePopup";
import { closeTopOverlay } from "@/ui/popup/closeTopOverlay";
import { modalVar } from "@/ui/popup/confirmPopup";
import { dropdownVar } from "@/ui/popup/dropdown";
import { modalStack } from "@/ui/popup/modalStack";
import { oneTimePopupVar } from "@/ui/popup/oneTimePopup";

/** Lets the back key close what is open. Whoever subscribed last is asked first: so it does anew with every change. */
export function useOverlayBackKey() {
  useReactiveVar(oneTimePopupVar);
  useReactiveVar(modalStack);
  useReactiveVar(dropdownVar);
  useReactiveVar(popupVar);
  useReactiveVar(bottomModalVar);
  useReactiveVar(modalVar);
  useReactiveVar(handlePriceEditInput);
  useReactiveVar(modalBottomInPageVar);
  useEffect(() => onBackKey(() => closeTopOverlay() !== undefined));
}
