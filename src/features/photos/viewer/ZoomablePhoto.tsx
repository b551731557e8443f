import { Image, type ImageErrorEventData } from "expo-image";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

const HIGHEST = 4;
const DOUBLE_TAP_SCALE = 2.5;

interface ZoomablePhotoProps {
  address: string;
  /** Told when the photograph becomes larger than its place, and when it fits again. */
  onZoomed: (isZoomed: boolean) => void;
  onLoad: () => void;
  onError: (event: ImageErrorEventData) => void;
}

/** A photograph that two fingers, or two taps, enlarge, and that one finger then moves. */
export function ZoomablePhoto({ address, onZoomed, onLoad, onError }: ZoomablePhotoProps) {
  const { width } = useWindowDimensions();
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  const remember = () => {
    "worklet";
    start.value = { scale: scale.value, x: x.value, y: y.value };
  };

  /** So far that its edge comes to where it was before it was enlarged; else it could be lost from sight. */
  const within = (distance: number, zoom: number) => {
    "worklet";
    const furthest = (width * (zoom - 1)) / 2;
    return Math.min(Math.max(distance, -furthest), furthest);
  };

  const zoomTo = (next: number) => {
    "worklet";
    scale.value = withTiming(next);
    x.value = withTiming(within(x.value, next));
    y.value = withTiming(within(y.value, next));
    scheduleOnRN(onZoomed, next > 1);
  };

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate((event) => {
      scale.value = Math.min(Math.max(start.value.scale * event.scale, 0.8), HIGHEST);
    })
    .onEnd(() => zoomTo(Math.max(scale.value, 1)));

  const move = Gesture.Pan()
    .manualActivation(true)
    .onTouchesMove((_event, state) => {
      if (scale.value > 1) state.activate();
      else state.fail();
    })
    .onStart(remember)
    .onUpdate((event) => {
      x.value = within(start.value.x + event.translationX, scale.value);
      y.value = within(start.value.y + event.translationY, scale.value);
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => zoomTo(scale.value > 1 ? 1 : DOUBLE_TAP_SCALE));

  const placed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, move, doubleTap)}>
      <View style={styles.place}>
        <Animated.View style={[styles.place, placed]}>
          <Image source={address} contentFit="contain" style={styles.place} onLoad={onLoad} onError={onError} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
