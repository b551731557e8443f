import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { screenWidth } from "@/tokens/screenSize";

export const TOOLTIP_BACKGROUND = "rgba(0, 0, 0, 0.8)";

interface VeskTooltipProps {
  text: ReactNode;
  /** The side of the arrow. */
  direction?: keyof typeof sides;
  visible?: boolean;
  boxStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A dark tooltip with an arrow. It is part of the normal layout unless `boxStyle` positions it. */
export function VeskTooltip(props: VeskTooltipProps) {
  const { text, direction = "top", visible = true, onPress } = props;
  if (!visible) return null;
  const { flexDirection, arrow } = sides[direction];

  return (
    <Pressable disabled={!onPress} style={[styles.box, { flexDirection }, props.boxStyle]} onPress={onPress}>
      <View style={[styles.arrow, arrow, props.arrowStyle]} />
      <View style={[styles.bubble, props.viewStyle]}>{text}</View>
    </Pressable>
  );
}

const ARROW = "rgba(255,255,255,0.98)";

const sides = {
  top: { flexDirection: "column", arrow: { borderTopWidth: 0, borderBottomWidth: 6, borderBottomColor: ARROW } },
  bottom: {
    flexDirection: "column-reverse",
    arrow: { borderBottomWidth: 0, borderTopWidth: 6, borderTopColor: ARROW },
  },
  left: { flexDirection: "row", arrow: { borderLeftWidth: 0, borderRightWidth: 6, borderRightColor: ARROW } },
  right: { flexDirection: "row-reverse", arrow: { borderRightWidth: 0, borderLeftWidth: 6, borderLeftColor: ARROW } },
} as const;

const styles = StyleSheet.create({
  box: { alignItems: "center" },
  arrow: { borderWidth: 5, borderColor: "transparent" },
  bubble: { maxWidth: screenWidth * 0.7, borderRadius: 2, backgroundColor: TOOLTIP_BACKGROUND },
});
