import { type PropsWithChildren, useState } from "react";
import { Animated, Platform, StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";

export const BAR_HEIGHT = 56;

/** Returns the scroll offset of an `Animated.ScrollView`, and the props that this view needs. */
export function useScrollOffset() {
  const [offset] = useState(() => {
    const scroll = new Animated.Value(0);
    const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
      useNativeDriver: Platform.OS !== "web",
    });
    return { scroll, scrollProps: { onScroll, scrollEventThrottle: 16 } };
  });
  return offset;
}

interface FadingBarProps {
  /** Without it, the bar stays transparent. */
  scroll?: Animated.Value;
  /** The scroll offsets at which the change to white starts and ends. */
  range: [number, number];
}

/** A transparent bar over a banner. It turns white while the banner scrolls away. */
export function FadingBar({ scroll, range, children }: PropsWithChildren<FadingBarProps>) {
  const opacity = scroll?.interpolate({ inputRange: range, outputRange: [0, 1], extrapolate: "clamp" }) ?? 0;
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.ground, { opacity }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 11,
    height: BAR_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
  },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
