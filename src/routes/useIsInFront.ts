import { NavigationContext } from "@react-navigation/native";
import { createContext, useCallback, useContext } from "react";

/** Whether the popup or sheet that contains the calling component is in front. Undefined in a page. */
export const InFrontContext = createContext<(() => boolean) | undefined>(undefined);

/**
 * Returns a function that tells whether the calling component is in front: no screen covers its page, popup or sheet. A
 * sheet can be in front although its screen is covered.
 */
export function useIsInFront(): () => boolean {
  const isLayerInFront = useContext(InFrontContext);
  const navigation = useContext(NavigationContext);
  return useCallback(() => isLayerInFront?.() ?? navigation?.isFocused() ?? true, [isLayerInFront, navigation]);
}
