import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";

export type PagePermit = ReturnType<typeof createPermit>;

export function createPermit(isValid: boolean) {
  return {
    give() {
      isValid = true;
    },
    /** Returns false if there is none. */
    take() {
      const wasValid = isValid;
      isValid = false;
      return wasValid;
    },
  };
}

/**
 * Outside pages need a permit to open a screen, a sheet or another app. They get it when the user opens or touches them,
 * and lose it when they have used it or are covered. Without this rule, nobody could leave a page that opens a screen
 * whenever it is in front.
 */
export function usePagePermit(): PagePermit {
  const navigation = useNavigation();
  // A web page that is above another one was probably opened by that page, not by the user.
  const [permit] = useState(() => createPermit(navigation.getState()?.routes.at(-2)?.name !== "ScreenCommonWebView"));
  useFocusEffect(useCallback(() => () => void permit.take(), [permit]));
  return permit;
}
