import type { PropsWithChildren } from "react";
import { Animated, Pressable, StyleSheet } from "react-native";
import { CoveringLayer } from "@/ui/popup/layer/CoveringLayer";
import { KeyboardStickyView } from "@/ui/popup/layer/KeyboardStickyView";

interface PopupLayerProps {
  /** The layer's opacity. */
  progress: Animated.Value;
  /** What a screen reader calls it. Absent: its title names it. */
  label?: string;
  /** Absent: a press beside the box does nothing. */
  onPressBeside?: () => void;
}

/** Dims the window and holds a box in its middle. No touch reaches what lies below. */
export function PopupLayer({ progress, label, onPressBeside, children }: PropsWithChildren<PopupLayerProps>) {
  return (
    <CoveringLayer label={label}>
      <Animated.View style={[styles.window, { opacity: progress }]}>
        <Pressable style={StyleSheet.absoluteFill} accessible={false} tabIndex={-1} onPress={onPressBeside} />
        <KeyboardStickyView style={styles.middle} pointerEvents="box-none">
          {children}
        </KeyboardStickyView>
      </Animated.View>
    </CoveringLayer>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.15)" },
  middle: { alignItems: "center", justifyContent: "center" },
});
