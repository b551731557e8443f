import type { DimensionValue } from "react-native";
import { AnimatedColorView } from "@/ui/loading/AnimatedColorView";

/** A line of text that is still loading. */
export function SkeletonLine({ width, height = 18 }: { width: DimensionValue; height?: number }) {
  return <AnimatedColorView style={{ width, height, borderRadius: 2 }} />;
}
