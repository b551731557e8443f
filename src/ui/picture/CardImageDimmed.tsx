import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

/**
 * Darkens a photo slightly, so that a white photo is visible on the white page. `styleProps` sets size and position.
 */
export const CardImageDimmed = memo(function CardImageDimmed({ styleProps }: { styleProps?: StyleProp<ViewStyle> }) {
  return <View pointerEvents="none" style={[styles.veil, styleProps]} />;
});

const styles = StyleSheet.create({
  veil: { position: "absolute", zIndex: 10, backgroundColor: "rgba(0, 0, 0, 0.03)" },
});
