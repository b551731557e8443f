import { useReactiveVar } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useReducer } from "react";
import { backHandlerActionVar } from "@/navigation/back/backMode";
import { handleBackKey } from "@/navigation/back/handleBackKey";
import { onBackKey, setBackKeyFallback } from "@/platform/backKey";
import { blockAndroidBackButton } from "@/state/shell/tabStacks";
import { watchOverlays } from "@/ui/overlay/layer/closeTopOverlay";

/**
 * Handles the back key for the whole app. The newest handler is called first, so this hook subscribes again whenever
 * the overlays or the mode change: a popup must close before the handler of the screen below it is called.
 */
export function useBackHandler() {
  useReactiveVar(blockAndroidBackButton);
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  useEffect(() => watchOverlays(rerender), []);
  useReactiveVar(backHandlerActionVar);
  useEffect(() => onBackKey(handleBackKey));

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
