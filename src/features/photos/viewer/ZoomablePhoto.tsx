import type { ImageErrorEventData } from "expo-image";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { ServerImage } from "@/ui/picture/ServerImage";

const MAX_SCALE = 4;
const DOUBLE_TAP_SCALE = 2.5;

interface ZoomablePhotoProps {
  uri: string;
  /** Called after a zoom gesture, with true if the photo is enlarged. */
  onZoomed: (isZoomed: boolean) => void;
  onLoad: () => void;
  onError: (event: ImageErrorEventData) => void;
}

/** A photo that can be enlarged by pinch or double tap, and then moved with one finger. */
export function ZoomablePhoto({ uri, onZoomed, onLoad, onError }: ZoomablePhotoProps) {
  const { width } = useWindowDimensions();
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  const saveStart = () => {
    "worklet";
    start.value = { scale: scale.value, x: x.value, y: y.value };
  };

  /** Limits the offset so that the enlarged photo always covers its original area. */
  const limitOffset = (offset: number, zoom: number) => {
    "worklet";
    const maxOffset = (width * (zoom - 1)) / 2;
    return Math.min(Math.max(offset, -maxOffset), maxOffset);
  };

  const zoomTo = (nextScale: number) => {
    "worklet";
    scale.value = withTiming(nextScale);
    x.value = withTiming(limitOffset(x.value, nextScale));
    y.value = withTiming(limitOffset(y.value, nextScale));
    scheduleOnRN(onZoomed, nextScale > 1);
  };

  const pinch = Gesture.Pinch()
    .onStart(saveStart)
    .onUpdate((event) => {
      scale.value = Math.min(Math.max(start.value.scale * event.scale, 0.8), MAX_SCALE);
    })
    .onEnd(() => zoomTo(Math.max(scale.value, 1)));

  const move = Gesture.Pan()
    .manualActivation(true)
    .onTouchesMove((_event, state) => {
      if (scale.value > 1) state.activate();
      else state.fail();
    })
    .onStart(saveStart)
    .onUpdate((event) => {
      x.value = limitOffset(start.value.x + event.translationX, scale.value);
      y.value = limitOffset(start.value.y + event.translationY, scale.value);
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => zoomTo(scale.value > 1 ? 1 : DOUBLE_TAP_SCALE));

  const photoStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, move, doubleTap)}>
      <View style={styles.fill}>
        <Animated.View style={[styles.fill, photoStyle]}>
          <ServerImage source={uri} contentFit="contain" style={styles.fill} onLoad={onLoad} onError={onError} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
