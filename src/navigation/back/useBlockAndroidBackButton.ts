import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";
import { blockAndroidBackButton } from "@/state/shell/tabStacks";
import { bottomModalVar } from "@/ui/overlay/bottomModal/bottomModal";

/** Disables the back key and the back swipe for the screen. */
export function useBlockAndroidBackButton() {
  const navigation = useNavigation();

  useFocusEffect(
    useCallback(() => {
      navigation.setOptions({ gestureEnabled: false });
      blockAndroidBackButton(true);
      return () => {
        blockAndroidBackButton(false);
      };
    }, [navigation]),
  );
}

const blockWithoutModal = () => !bottomModalVar().open;

/**
 * The back key closes the bottom modal and does nothing else.
 * @notUsedYet
 */
export function useAndroidBackButtonInPurchaseScreen() {
  useAndroidBackHandler(blockWithoutModal);
}
