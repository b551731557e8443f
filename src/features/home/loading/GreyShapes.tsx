import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Pulse } from "@/features/home/loading/Pulse";

export interface GreyShape {
  x: number;
  y: number;
  width: number;
  height: number;
  radius?: number;
}

interface GreyShapesProps {
  width: number;
  height: number;
  shapes: readonly GreyShape[];
  /** For one that waits out of sight, where a pulse would only cost every frame. */
  isStill?: boolean;
}

/**
 * What stands for a part of Home until it is there. It is drawn before anything else, so it does without the library
 * that moves the other screens' placeholders.
 */
export const GreyShapes = memo(function GreyShapes({ width, height, shapes, isStill }: GreyShapesProps) {
  const Ground = isStill ? View : Pulse;
  return (
    <Ground style={[styles.drawing, { width, height }]}>
      {shapes.map(({ x, y, radius, ...size }) => (
        <View key={`${x} ${y}`} style={[styles.shape, { left: x, top: y, borderRadius: radius }, size]} />
      ))}
    </Ground>
  );
});

const styles = StyleSheet.create({
  drawing: { overflow: "hidden" },
  shape: { position: "absolute", backgroundColor: "#f3f3f3" },
});
