import { type PropsWithChildren, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { type Alignment, EDGE, placeBubble, type Rectangle } from "@/ui/tooltip/placeBubble";

interface TooltipBubbleProps {
  /** The positions of the anchor and of the tooltip's parent in the window. */
  anchor: Rectangle;
  layer: Rectangle;
  placement: "top" | "bottom";
  alignment: Alignment;
  margin: number;
}

export function TooltipBubble(props: PropsWithChildren<TooltipBubbleProps>) {
  const { anchor, layer, placement, alignment, margin, children } = props;
  const window = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const { left, pointer } = placeBubble(anchor, width, window.width, alignment);
  const distance =
    placement === "top"
      ? { bottom: layer.y + layer.height - anchor.y + margin }
      : { top: anchor.y + anchor.height - layer.y + margin };

  return (
    <View
      pointerEvents="box-none"
      style={[styles.row, distance, { left: EDGE - layer.x, width: window.width - 2 * EDGE }]}
    >
      <View
        role="tooltip"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.bubble, { transform: [{ translateX: left }], opacity: width ? 1 : 0 }]}
      >
        <View style={[styles.pointer, placement === "top" ? styles.below : styles.above, { left: pointer }]} />
        {children}
      </View>
    </View>
  );
}

const background = "#333336";

const styles = StyleSheet.create({
  row: { position: "absolute", alignItems: "flex-start" },
  bubble: { maxWidth: 280, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 4, backgroundColor: background },
  pointer: {
    position: "absolute",
    width: 12,
    height: 12,
    backgroundColor: background,
    transform: [{ rotate: "45deg" }],
  },
  above: { top: -4 },
  below: { bottom: -4 },
});
