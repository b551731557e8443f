import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hasNotch } from "@/platform/device";

const HOME_INDICATOR = 34;

/**
 * The bottom padding of a full-screen sheet. The sheet starts below the top safe area and is as high as the window, so
 * its end is below the screen by the same amount. The safe area at the bottom is added.
 */
export function useSheetBottomPadding(): number {
  const { top, bottom } = useSafeAreaInsets();
  return top + Math.max(bottom, hasNotch() ? HOME_INDICATOR : 0);
}
