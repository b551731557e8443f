import { LinearGradient } from "expo-linear-gradient";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { css } from "react-native-reanimated";

export interface ShimmerBlock {
  x: number;
  y: number;
  width: number;
  height: number;
  borderRadius?: number;
}

interface ShimmerProps {
  width: number;
  height: number;
  blocks: readonly ShimmerBlock[];
}

const glow = ["rgba(255, 255, 255, 0)", "rgba(255, 255, 255, 0.6)", "rgba(255, 255, 255, 0)"] as const;

/** Gray blocks with a light band that moves across them once a second. */
export const Shimmer = memo(function Shimmer({ width, height, blocks }: ShimmerProps) {
  const pass = { from: { transform: [{ translateX: -width }] }, to: { transform: [{ translateX: width }] } };
  return (
    <View style={[styles.drawing, { width, height }]} aria-hidden>
      {blocks.map(({ x, y, ...size }) => (
        <View key={`${x} ${y}`} style={[styles.block, { left: x, top: y }, size]} />
      ))}
      <Animated.View style={[styles.band, moving.band, { animationName: pass }]}>
        <LinearGradient colors={glow} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  drawing: { overflow: "hidden" },
  block: { position: "absolute", backgroundColor: "#f3f3f3" },
  band: StyleSheet.absoluteFill,
});

const moving = css.create({
  band: { animationDuration: "1s", animationIterationCount: "infinite", animationTimingFunction: "linear" },
});
