import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hasNotch } from "@/platform/device";

const HOME_INDICATOR = 34;

/**
 * What a full sheet leaves free at its foot. Such a sheet begins one top inset below the window's edge and is as high
 * as the window, so that much of it lies below the screen. Android draws its navigation bar over the window, notch
 * or not.
 */
export function useSheetFoot(): number {
  const { top, bottom } = useSafeAreaInsets();
  return top + Math.max(bottom, hasNotch() ? HOME_INDICATOR : 0);
}
