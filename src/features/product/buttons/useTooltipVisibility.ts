import { useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowSize } from "@/ui/layout/useWindowSize";

/** The header, the title card down to the price, the tooltip and the bar. */
const HEIGHT_BESIDES_PICTURE = 350;

/** On a short screen, hides the buy button's tooltip until the user scrolls, because it would cover the price. */
export function useTooltipVisibility() {
  const { width: pictureHeight, height } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  const missingHeight = top + pictureHeight + HEIGHT_BESIDES_PICTURE + bottom - height;
  const [isScrolledPast, setIsScrolledPast] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIsScrolledPast(nativeEvent.contentOffset.y >= missingHeight);
  }

  return missingHeight > 0 ? { hidesTooltip: !isScrolledPast, onScroll } : { hidesTooltip: false };
}
