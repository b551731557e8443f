import { type PropsWithChildren, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { css } from "react-native-reanimated";
import { ErrorBoundary } from "@/ui/failure/ErrorBoundary";
import { useIsScreenFocused } from "@/ui/layout/useIsScreenFocused";
import { showLoadErrorToast } from "@/ui/overlay/layer/LayerOnDemand";
import { ModalLayer } from "@/ui/overlay/layer/ModalLayer";
import { useIsOpening } from "@/ui/overlay/layer/useIsOpening";
import { useModalBackKey } from "@/ui/overlay/layer/useModalBackKey";
import { SHEET_MOTION_MS, useIsSheetMounted } from "@/ui/overlay/screenSheet/useIsSheetMounted";
import { AboveScreens } from "@/ui/overlay/sheet/AboveScreens";
import { useKeepToastsAbove } from "@/ui/overlay/toast/coveredHeight";

interface SheetLayerProps {
  isVisible: boolean;
  /** Called for a tap outside of the sheet and for the back key. The caller decides whether the sheet closes. */
  onPress?: () => void;
  /** Called when the sheet has closed. */
  modalHide?: () => void;
  /** Distance from the bottom edge of the window, for example for the keyboard. */
  bottom?: number;
}

const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } };
const fadeOut = { from: { opacity: 1 }, to: { opacity: 0 } };
const slideUp = { from: { transform: [{ translateY: "100%" }] }, to: { transform: [{ translateY: "0%" }] } } as const;
const slideDown = { from: { transform: [{ translateY: "0%" }] }, to: { transform: [{ translateY: "100%" }] } } as const;

/**
 * Dims the window and slides a sheet in from the bottom, below banners and toasts. It is unmounted while it is closed
 * or another screen covers its screen.
 */
export function SheetLayer(props: PropsWithChildren<SheetLayerProps>) {
  const { onPress, modalHide, bottom = 0, children } = props;
  const isVisible = useIsScreenFocused() && props.isVisible;
  const isMounted = useIsSheetMounted(isVisible, () => props.isVisible || modalHide?.());
  // Also handles the back key during the close animation, so that a second press does not leave the screen.
  useModalBackKey(isMounted, () => isVisible && onPress?.());
  const [height, setHeight] = useState(0);
  useKeepToastsAbove(isVisible ? height + bottom : 0);
  if (!isMounted) return null;

  function handleError() {
    showLoadErrorToast();
    onPress?.();
  }

  return (
    <AboveScreens>
      <ModalLayer label="메뉴">
        <GestureHandlerRootView style={styles.window}>
          <Animated.View style={[styles.backdrop, motion.play, { animationName: isVisible ? fadeIn : fadeOut }]}>
            <Backdrop onPress={onPress} />
          </Animated.View>
          <Animated.View
            style={[{ marginBottom: bottom }, motion.play, { animationName: isVisible ? slideUp : slideDown }]}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          >
            <ErrorBoundary onFailure={handleError}>{children}</ErrorBoundary>
          </Animated.View>
        </GestureHandlerRootView>
      </ModalLayer>
    </AboveScreens>
  );
}

function Backdrop({ onPress }: Pick<SheetLayerProps, "onPress">) {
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
