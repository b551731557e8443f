import { useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

/** The scroll position of a list as an animated value. It changes without a new render. */
export function useScrollValue() {
  const [followed] = useState(() => {
    const scroll = new Animated.Value(0);
    const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scroll.setValue(nativeEvent.contentOffset.y);
    return { scroll, onScroll };
  });
  return followed;
}
