import type { ReactNode } from "react";
import { Pressable, StyleSheet, View, type ViewStyle } from "react-native";

const ToolTipType = {
  ArrowTop: "ArrowTop",
  ArrowBottom: "ArrowBottom",
  ArrowRight: "ArrowRight",
  Close: "Close",
  ImageWithClose: "ImageWithClose",
} as const;

type ToolTipKind = keyof typeof ToolTipType;

interface ToolTipArrowProps {
  type?: ToolTipKind;
  toolTipMessage?: ReactNode;
  func?: () => void;
  width?: number;
  height?: number;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
  bgColor?: string;
  arrowColor?: string;
  arrowSize?: number;
  /** The horizontal position of an arrow at the top. The default is the center. */
  arrowX?: number;
  arrowY?: number;
  noneRadius?: boolean;
  /** Disables the pressed style. */
  inviteTooltip?: boolean;
}

const BACKGROUND = "rgba(255,255,255,0.98)";

/** A tooltip at a fixed position in its parent. `Tooltip` finds its position itself. */
export function ToolTipArrow(props: ToolTipArrowProps) {
  const { width = 80, height = 42, bgColor = BACKGROUND, noneRadius, inviteTooltip, toolTipMessage, func } = props;
  const { top, right, bottom, left } = props;
  const position = {
    top: top || undefined,
    right: right || undefined,
    bottom: bottom || undefined,
    left: left || undefined,
  };

  return (
    <Pressable
      role={func && "button"}
      onPress={func}
      style={({ pressed }) => [styles.container, position, pressed && !inviteTooltip && styles.pressed]}
    >
      <View style={[styles.bubble, { width, height, backgroundColor: bgColor, borderRadius: noneRadius ? 0 : 4 }]}>
        {toolTipMessage}
      </View>
      <Pointer {...props} />
    </Pressable>
  );
}

/** The height of an equilateral triangle with sides of 1. */
const HEIGHT = Math.sqrt(3) / 2;

function Pointer({ type, arrowColor = BACKGROUND, arrowSize, arrowX, arrowY = -8 }: ToolTipArrowProps) {
  const side = arrowSize ?? (type === "ArrowRight" ? 6 : 10);
  const upright = { borderLeftWidth: side / 2, borderRightWidth: side / 2 };
  const shapes: Partial<Record<ToolTipKind, ViewStyle>> = {
    ArrowTop: {
      ...upright,
      borderBottomWidth: side * HEIGHT,
      borderBottomColor: arrowColor,
      top: arrowY,
      left: arrowX,
    },
    ArrowBottom: { ...upright, borderTopWidth: side * HEIGHT, borderTopColor: arrowColor, bottom: -8 },
    ArrowRight: {
      borderTopWidth: side / 2,
      borderBottomWidth: side / 2,
      borderLeftWidth: side * HEIGHT,
      borderLeftColor: arrowColor,
      top: "28%",
      // The right edge of a tooltip with a width of 80 that is centered over an icon of 32.
      left: "100%",
      marginLeft: 24,
    },
  };
  const shape = type && shapes[type];
  return shape && <View style={[styles.pointer, shape]} />;
}

const styles = StyleSheet.create({
  container: { position: "absolute", zIndex: 1, width: "100%", alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.2 },
  bubble: { alignItems: "center", justifyContent: "center" },
  pointer: { position: "absolute", width: 0, height: 0, borderColor: "transparent" },
});
