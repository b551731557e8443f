import { memo, type PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { colors } from "@/tokens/colors";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import { useLayer } from "@/ui/overlay/layer/useLayer";

interface VeskTopSheetModalProps {
  isVisible: boolean;
  onRequestClose: () => void;
}

/** A sheet that slides down over its parent from the top. Its children stay mounted while it is hidden. */
export const VeskTopSheetModal = memo(function VeskTopSheetModal(props: PropsWithChildren<VeskTopSheetModalProps>) {
  const { isVisible, onRequestClose, children } = props;
  const { height } = useWindowSize();
  useLayer(onRequestClose, { isOpen: isVisible });

  return (
    <View collapsable={false} style={styles.clip} pointerEvents={isVisible ? "auto" : "none"} aria-hidden={!isVisible}>
      <Animated.View style={[motion.sheet, { transform: [{ translateY: isVisible ? 0 : -height }] }]}>
        {children}
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({ clip: { ...StyleSheet.absoluteFill, overflow: "hidden" } });

const motion = css.create({
  sheet: { flex: 1, backgroundColor: colors.white, transitionProperty: "transform", transitionDuration: 300 },
});
