import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";

/** Closes the calling screen, and as many beneath it as are given, also while other screens lie over it. */
export function useCloseScreen(beneath = 0) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(
    () => navigation.dispatch({ ...StackActions.pop(1 + beneath), source: key, target: navigation.getState()?.key }),
    [navigation, key, beneath],
  );
}
