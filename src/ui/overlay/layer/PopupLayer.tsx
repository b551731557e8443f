import type { PropsWithChildren } from "react";
import { Animated, Pressable, StyleSheet } from "react-native";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";
import { ModalLayer } from "@/ui/overlay/layer/ModalLayer";

interface PopupLayerProps {
  /** The layer's opacity. */
  progress: Animated.Value;
  /** The accessibility label. The default is the popup's title. */
  label?: string;
  /** Called when the user taps outside of the popup. */
  onPressOutside?: () => void;
}

/** Dims the window, blocks touches on the page and centers the popup. */
export function PopupLayer({ progress, label, onPressOutside, children }: PropsWithChildren<PopupLayerProps>) {
  return (
    <ModalLayer label={label}>
      <Animated.View style={[styles.window, { opacity: progress }]}>
        <Pressable style={StyleSheet.absoluteFill} accessible={false} tabIndex={-1} onPress={onPressOutside} />
        <KeyboardStickyView style={styles.middle} pointerEvents="box-none">
          {children}
        </KeyboardStickyView>
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.15)" },
  middle: { alignItems: "center", justifyContent: "center" },
});
