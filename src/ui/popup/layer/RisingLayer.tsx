import type { PropsWithChildren } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import { CoveringLayer } from "@/ui/popup/layer/CoveringLayer";
import { useIsOpening } from "@/ui/popup/layer/useIsOpening";
import { PressArea } from "@/ui/press/PressArea";

interface RisingLayerProps {
  /** 0 below the window, 1 in place. */
  progress: Animated.Value;
  onPressBeside: () => void;
  /** How far below the window's top the column begins. It is as high as the window, so its foot ends as far below. */
  top?: number;
  /** The sheet rises over white instead of the dimmed screen. */
  isOverWhite?: boolean;
}

/** Covers the window while a sheet rises from its foot. A press on what the sheet leaves free is a wish to close it. */
export function RisingLayer(props: PropsWithChildren<RisingLayerProps>) {
  const { progress, onPressBeside, top = 0, isOverWhite = false, children } = props;
  const { height } = useWindowSize();
  const isOpening = useIsOpening();
  const rising = {
    transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }],
  };

  return (
    <CoveringLayer label="메뉴">
      <View style={styles.window}>
        <Animated.View style={[styles.dim, { opacity: progress }]} />
        {isOverWhite && <Animated.View style={[styles.white, rising]} />}
        {/* It does not rise with the sheet. */}
        <PressArea label="닫기" disabled={isOpening} style={StyleSheet.absoluteFill} onPress={onPressBeside} />
        <Animated.View style={[styles.column, { top, bottom: -top }, rising]}>{children}</Animated.View>
      </View>
    </CoveringLayer>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: "hidden" },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.15)" },
  white: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  column: { position: "absolute", left: 0, right: 0, justifyContent: "flex-end", pointerEvents: "box-none" },
});
