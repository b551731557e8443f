import { useReactiveVar } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useReducer } from "react";
import { answerBackKey } from "@/navigation/back/answerBackKey";
import { backHandlerActionVar } from "@/navigation/back/backMode";
import { onBackKey, setBackKeyFallback } from "@/platform/backKey";
import { blockAndroidBackButton } from "@/state/shell/tabStacks";
import { watchOverlays } from "@/ui/popup/closeTopOverlay";

/**
 * Answers the back key for the whole app. Whoever subscribed last is asked first, so it subscribes anew with every
 * change of what it answers by: a popup over a screen closes before the screen's own handler is asked.
 */
export function useBackHandler() {
  useReactiveVar(blockAndroidBackButton);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => watchOverlays(redraw), []);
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
