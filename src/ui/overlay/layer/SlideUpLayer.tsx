import type { PropsWithChildren } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import type { CloseReason } from "@/ui/overlay/layer/layers";
import { ModalLayer } from "@/ui/overlay/layer/ModalLayer";
import { TapOutside } from "@/ui/overlay/layer/TapOutside";
import { isAnimatingOut } from "@/ui/overlay/layer/useLayerAnimation";

interface SlideUpLayerProps {
  /** 0 when the sheet is below the window, 1 when it is open. */
  progress: Animated.Value;
  onRequestClose: (reason: CloseReason) => void;
  /**
   * Moves the sheet's container down. The container is as high as the window, so it also ends below the window's edge.
   */
  top?: number;
  /** Uses a white background instead of the dimmed screen. */
  hasWhiteBackground?: boolean;
}

/** Dims the window and slides a sheet in from the bottom. */
export function SlideUpLayer(props: PropsWithChildren<SlideUpLayerProps>) {
  const { progress, onRequestClose, top = 0, hasWhiteBackground = false, children } = props;
  const { height } = useWindowSize();
  const slideStyle = {
    transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }],
  };

  return (
    <ModalLayer label="메뉴" onRequestClose={onRequestClose} isClosing={() => isAnimatingOut(progress)}>
      <View style={styles.window}>
        <Animated.View style={[styles.dim, { opacity: progress }]} />
        {hasWhiteBackground && <Animated.View style={[styles.white, slideStyle]} />}
        {/* Outside of the animated view, because it must not move with the sheet. */}
        <TapOutside />
        <Animated.View style={[styles.container, { top, bottom: -top }, slideStyle]}>{children}</Animated.View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "box-none" },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.15)", pointerEvents: "none" },
  white: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  container: { position: "absolute", left: 0, right: 0, justifyContent: "flex-end", pointerEvents: "box-none" },
});
