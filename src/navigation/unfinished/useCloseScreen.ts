import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";

/** Closes the calling screen, also while other screens lie over it. */
export function useCloseScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(
    () => navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key }),
    [navigation, key],
  );
}
