import type { DimensionValue } from "react-native";
import { AnimatedColorView } from "@/ui/loading/AnimatedColorView";

/** The skeleton of a line of text. */
export function SkeletonLine({ width, height = 18 }: { width: DimensionValue; height?: number }) {
  return <AnimatedColorView style={{ width, height, borderRadius: 2 }} />;
}
