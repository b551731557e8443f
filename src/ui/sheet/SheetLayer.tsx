import { type PropsWithChildren, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { css } from "react-native-reanimated";
import { Contained } from "@/ui/failure/Contained";
import { useIsScreenInFront } from "@/ui/layout/useIsScreenInFront";
import { CoveringLayer } from "@/ui/popup/layer/CoveringLayer";
import { sayNotLoaded } from "@/ui/popup/layer/LayerOnDemand";
import { useIsOpening } from "@/ui/popup/layer/useIsOpening";
import { InFront } from "@/ui/popup/sheet/InFront";
import { useModalBackKey } from "@/ui/popup/useModalBackKey";
import { SHEET_MOTION_MS, useSheetPresence } from "@/ui/sheet/useSheetPresence";
import { useOccupiedFoot } from "@/ui/toast/occupiedFoot";

interface SheetLayerProps {
  isVisible: boolean;
  /** A press beside the sheet, or the phone's back key. The owner decides whether the sheet closes. */
  onPress?: () => void;
  /** Runs once the sheet has gone. */
  modalHide?: () => void;
  /** Keeps the sheet's foot above what covers the window's. */
  bottom?: number;
}

const appear = { from: { opacity: 0 }, to: { opacity: 1 } };
const vanish = { from: { opacity: 1 }, to: { opacity: 0 } };
const rise = { from: { transform: [{ translateY: "100%" }] }, to: { transform: [{ translateY: "0%" }] } } as const;
const sink = { from: { transform: [{ translateY: "0%" }] }, to: { transform: [{ translateY: "100%" }] } } as const;

/**
 * A layer over the whole window from whose foot a sheet rises. Banners and toasts lie above it. Closed, or while another
 * screen covers its own, it does not exist.
 */
export function SheetLayer(props: PropsWithChildren<SheetLayerProps>) {
  const { onPress, modalHide, bottom = 0, children } = props;
  const isVisible = useIsScreenInFront() && props.isVisible;
  const isPresent = useSheetPresence(isVisible, () => props.isVisible || modalHide?.());
  // A second press while the sheet sinks must not leave the screen.
  useModalBackKey(isPresent, () => isVisible && onPress?.());
  const [height, setHeight] = useState(0);
  useOccupiedFoot(isVisible ? height + bottom : 0);
  if (!isPresent) return null;

  function fail() {
    sayNotLoaded();
    onPress?.();
  }

  return (
    <InFront>
      <CoveringLayer label="메뉴">
        <GestureHandlerRootView style={styles.window}>
          <Animated.View style={[styles.backdrop, motion.play, { animationName: isVisible ? appear : vanish }]}>
            <Beside onPress={onPress} />
          </Animated.View>
          <Animated.View
            style={[{ marginBottom: bottom }, motion.play, { animationName: isVisible ? rise : sink }]}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          >
            <Contained onFailure={fail}>{children}</Contained>
          </Animated.View>
        </GestureHandlerRootView>
      </CoveringLayer>
    </InFront>
  );
}

function Beside({ onPress }: Pick<SheetLayerProps, "onPress">) {
  const isOpening = useIsOpening();
  return <Pressable style={styles.window} aria-label="닫기" role="button" disabled={isOpening} onPress={onPress} />;
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: "flex-end" },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.15)" },
});

const motion = css.create({
  play: { animationDuration: SHEET_MOTION_MS, animationTimingFunction: "ease-out", animationFillMode: "forwards" },
});
