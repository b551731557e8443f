import { useReactiveVar } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { answerBackKey } from "@/navigation/back/answerBackKey";
import { backHandlerActionVar } from "@/navigation/back/backMode";
import { onBackKey, setBackKeyFallback } from "@/platform/backKey";
import { filterBrandEndModal, filterLineupModal, filterModalVar, filterNoBrandModal } from "@/state/filterModals";
import { blockAndroidBackButton } from "@/state/tabStacks";
import { handlePriceEditInput } from "@/ui/keyboard/keyboard";
import { bottomModalVar } from "@/ui/popup/bottomModal";
import { modalBottomInPageVar } from "@/ui/popup/bottomModalInPage";
import { popupVar } from "@/ui/popup/centrePopup";
import { modalVar } from "@/ui/popup/confirmPopup";
import { dropdownVar } from "@/ui/popup/dropdown";
import { modalStack } from "@/ui/popup/modalStack";
import { oneTimePopupVar } from "@/ui/popup/oneTimePopup";

/**
 * Answers the back key for the whole app. Whoever subscribed last is asked first, so it subscribes anew with every
 * change of what it answers by: a popup over a screen closes before the screen's own handler is asked.
 */
export function useBackHandler() {
  useReactiveVar(blockAndroidBackButton);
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
  useReactiveVar(backHandlerActionVar);
  useEffect(() => onBackKey(answerBackKey));

  const navigation = useNavigation();
  useEffect(
    () =>
      setBackKeyFallback(() => {
        if (!navigation.canGoBack()) return false;
        navigation.goBack();
        return true;
      }),
    [navigation],
  );
}
