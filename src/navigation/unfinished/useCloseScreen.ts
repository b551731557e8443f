import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";

/** Closes the calling screen and `countBelow` screens below it, even if other screens are above it. */
export function useCloseScreen(countBelow = 0) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(
    () => navigation.dispatch({ ...StackActions.pop(1 + countBelow), source: key, target: navigation.getState()?.key }),
    [navigation, key, countBelow],
  );
}
