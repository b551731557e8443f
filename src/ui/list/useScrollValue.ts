import { useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

/** How far a list is scrolled, for what fades with it. Scrolling draws nothing anew. */
export function useScrollValue() {
  const [followed] = useState(() => {
    const scroll = new Animated.Value(0);
    const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scroll.setValue(nativeEvent.contentOffset.y);
    return { scroll, onScroll };
  });
  return followed;
}
