import { Image as LocalImage } from "expo-image";
import { useEffect, useEffectEvent, useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { GuideLines, type GuideLinesProps } from "@/features/photos/crop/GuideLines";
import { centred, cropOf, fittedSize, keepSquareCovered } from "@/features/photos/crop/geometry";
import { onMouseZoom } from "@/platform/mouse";
import type { Photo, Placement, SquareCrop } from "@/platform/photos/types";
import { screenWidth } from "@/tokens/screenSize";

const DEFAULT_SIDE = Math.min(screenWidth, 430);

interface MomentImageCropperProps {
  /** Must contain the photo's size in pixels. */
  photo: Photo;
  side?: number;
  maxScale?: number;
  /** Ends the current gesture and ignores further ones. */
  isLocked?: boolean;
  /** Grid lines over the square. No lines if undefined. */
  grid?: GuideLinesProps;
  /** Called with the centre square when a photo is first shown, and with the selected square after each gesture. */
  onCrop: (crop: SquareCrop) => void;
}

/** Lets the user move and zoom a photo behind a square. Reports the selected area, but does not crop the file. */
export function MomentImageCropper(props: MomentImageCropperProps) {
  const { uri, width, height } = props.photo;
  // A damaged photo has no size, so it can be shown but not cropped.
  if (!(width > 0 && height > 0))
    return <LocalImage source={uri} contentFit="contain" style={StyleSheet.absoluteFill} />;
  return <CropFrame key={uri} {...props} />;
}

function CropFrame({
  photo: { uri, width, height },
  side = DEFAULT_SIDE,
  maxScale = 2,
  isLocked = false,
  grid,
  onCrop,
}: MomentImageCropperProps) {
  const frame = useMemo(() => ({ photo: { width, height }, side, maxScale }), [width, height, side, maxScale]);
  const placement = useSharedValue(centred(frame));
  const dragStart = useSharedValue({ x: 0, y: 0 });
  const pinchStart = useSharedValue(1);

  const report = (finalPlacement: Placement) => onCrop(cropOf(frame, finalPlacement));
  const reportStart = useEffectEvent(report);
  useEffect(() => {
    placement.value = centred(frame);
    reportStart(centred(frame));
  }, [frame, placement]);

  const release = () => {
    "worklet";
    const finalPlacement = keepSquareCovered(frame, placement.value);
    placement.value = finalPlacement;
    scheduleOnRN(report, finalPlacement);
  };

  const drag = Gesture.Pan()
    .enabled(!isLocked)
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
    .enabled(!isLocked)
    .onStart(() => {
      pinchStart.value = placement.value.scale;
    })
    .onUpdate(({ scale }) => {
      placement.value = { x: placement.value.x, y: placement.value.y, scale: pinchStart.value * scale };
    })
    .onEnd(release);

  const square = useRef<View>(null);
  const zoom = useEffectEvent((factor: number) => {
    const finalPlacement = keepSquareCovered(frame, { ...placement.value, scale: placement.value.scale * factor });
    placement.value = finalPlacement;
    report(finalPlacement);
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
              <LocalImage source={uri} contentFit="fill" style={StyleSheet.absoluteFill} />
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
