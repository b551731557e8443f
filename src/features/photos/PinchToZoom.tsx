/*
 * Scales its children while two fingers pinch and returns them to normal size afterwards. The
 * gesture writes a shared value that the animated style reads, so no React render is needed for
 * each movement.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/** Enlarges its children during a pinch gesture. */
export function PinchToZoom({ children }: PropsWithChildren) {
  const scale = useSharedValue(1);
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      // A pinch to 0.6 stays at 1, and 1.8 enlarges to 1.8.
      scale.value = Math.max(1, event.scale);
    })
    .onFinalize(() => {
      // `onFinalize` also runs after a cancelled gesture, so the children do not stay enlarged.
      scale.value = withTiming(1);
    });
  const enlarged = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  return (
    <GestureDetector gesture={pinch} touchAction="pan-y">
      <View style={styles.fill}>
        <Animated.View style={[styles.fill, enlarged]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
