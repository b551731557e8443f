import { useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowSize } from "@/ui/layout/useWindowSize";

/** The header, the title down to the price under a long name and badges, the bubble and the bar. */
const HEIGHT_BESIDES_PICTURE = 350;

/** On a short screen the bubble over the buy button would lie on the price, until that has been scrolled past it. */
export function useRoomForBubble() {
  const { width: pictureHeight, height } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  const lacking = top + pictureHeight + HEIGHT_BESIDES_PICTURE + bottom - height;
  const [isScrolledPast, setIsScrolledPast] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIsScrolledPast(nativeEvent.contentOffset.y >= lacking);
  }

  return lacking > 0 ? { isCramped: !isScrolledPast, onScroll } : { isCramped: false };
}
