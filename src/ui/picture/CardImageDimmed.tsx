import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

/** Lets a photograph on white stand out from the white page. Its size and place come from `styleProps`. */
export const CardImageDimmed = memo(function CardImageDimmed({ styleProps }: { styleProps?: StyleProp<ViewStyle> }) {
  return <View pointerEvents="none" style={[styles.veil, styleProps]} />;
});

const styles = StyleSheet.create({
  veil: { position: "absolute", zIndex: 10, backgroundColor: "rgba(0, 0, 0, 0.03)" },
});
