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
  /** Disables the animation, for skeletons that are off-screen. */
  isStatic?: boolean;
}

/**
 * The skeleton of a part of Home. It does not use the animation library of the other skeletons, because Home shows it
 * first and loading that library would delay it.
 */
export const GreyShapes = memo(function GreyShapes({ width, height, shapes, isStatic }: GreyShapesProps) {
  const Container = isStatic ? View : Pulse;
  return (
    <Container style={[styles.drawing, { width, height }]}>
      {shapes.map(({ x, y, radius, ...size }) => (
        <View key={`${x} ${y}`} style={[styles.shape, { left: x, top: y, borderRadius: radius }, size]} />
      ))}
    </Container>
  );
});

const styles = StyleSheet.create({
  drawing: { overflow: "hidden" },
  shape: { position: "absolute", backgroundColor: "#f3f3f3" },
});
