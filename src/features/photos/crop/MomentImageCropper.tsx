import { Image } from "expo-image";
import { useEffect, useEffectEvent, useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { GuideLines, type GuideLinesProps } from "@/features/photos/crop/GuideLines";
import { centred, cropOf, fittedSize, settled } from "@/features/photos/crop/geometry";
import { onMouseZoom } from "@/platform/mouse";
import type { Photo, Placement, SquareCrop } from "@/platform/photos/types";
import { screenWidth } from "@/tokens/screenSize";

const DEFAULT_SIDE = Math.min(screenWidth, 430);

interface MomentImageCropperProps {
  /** With its true size in pixels. */
  photo: Photo;
  side?: number;
  maxScale?: number;
  /** Lines over the square; there are none without it. */
  grid?: GuideLinesProps;
  /** Told the middle square when a photo is first shown, and the framed one after each gesture. */
  onCrop: (crop: SquareCrop) => void;
}

/** A photo that one finger moves and two enlarge behind a square. It cuts nothing itself. */
export function MomentImageCropper(props: MomentImageCropperProps) {
  const { uri, width, height } = props.photo;
  // The library knows no size of a damaged photo: it can be looked at, but not framed.
  if (!(width > 0 && height > 0)) return <Image source={uri} contentFit="contain" style={StyleSheet.absoluteFill} />;
  return <Framing key={uri} {...props} />;
}

function Framing({
  photo: { uri, width, height },
  side = DEFAULT_SIDE,
  maxScale = 2,
  grid,
  onCrop,
}: MomentImageCropperProps) {
  const frame = useMemo(() => ({ photo: { width, height }, side, maxScale }), [width, height, side, maxScale]);
  const placement = useSharedValue(centred(frame));
  const dragStart = useSharedValue({ x: 0, y: 0 });
  const pinchStart = useSharedValue(1);

  const report = (rest: Placement) => onCrop(cropOf(frame, rest));
  const reportStart = useEffectEvent(report);
  useEffect(() => {
    placement.value = centred(frame);
    reportStart(centred(frame));
  }, [frame, placement]);

  const release = () => {
    "worklet";
    const rest = settled(frame, placement.value);
    placement.value = rest;
    scheduleOnRN(report, rest);
  };

  const drag = Gesture.Pan()
    .maxPointers(1)
    .onStart(() => {
      dragStart.value = { x: placement.value.x, y: placement.value.y };
    })
    .onUpdate(({ translationX, translationY }) => {
      const { x, y } = dragStart.value;
      placement.value = { x: x + translationX, y: y + translationY, scale: placement.value.scale };
    })
    .onEnd(release);

  const pinch = Gesture.Pinch()
    .onStart(() => {
      pinchStart.value = placement.value.scale;
    })
    .onUpdate(({ scale }) => {
      placement.value = { x: placement.value.x, y: placement.value.y, scale: pinchStart.value * scale };
    })
    .onEnd(release);

  const square = useRef<View>(null);
  const zoom = useEffectEvent((factor: number) => {
    const rest = settled(frame, { ...placement.value, scale: placement.value.scale * factor });
    placement.value = rest;
    report(rest);
  });
  useEffect(() => onMouseZoom(square.current, (factor) => zoom(factor)), []);

  const enlarged = useAnimatedStyle(() => ({ transform: [{ scale: placement.value.scale }] }));
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: placement.value.x }, { translateY: placement.value.y }],
  }));

  return (
    <GestureHandlerRootView style={{ width: side, height: side }}>
      <GestureDetector gesture={Gesture.Simultaneous(drag, pinch)}>
        <View ref={square} role="img" aria-label="자를 영역" style={styles.square}>
          <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, enlarged]}>
            <Animated.View style={[styles.photo, fittedSize(frame), moved]}>
              <Image source={uri} contentFit="fill" style={StyleSheet.absoluteFill} />
            </Animated.View>
          </Animated.View>
          {grid && <GuideLines {...grid} />}
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  square: { flex: 1, overflow: "hidden" },
  photo: { position: "absolute", top: 0, left: 0 },
});
