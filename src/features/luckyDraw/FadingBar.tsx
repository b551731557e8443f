import { type PropsWithChildren, useState } from "react";
import { Animated, Platform, StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";

export const BAR_HEIGHT = 56;

/** How far an `Animated.ScrollView` has been scrolled, and what to spread into it. */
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
  /** Absent: the bar stays clear. */
  scroll?: Animated.Value;
  /** The offsets between which it turns white. */
  range: [number, number];
}

/** A bar that lies clear over a banner, and turns white as that scrolls away. */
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
