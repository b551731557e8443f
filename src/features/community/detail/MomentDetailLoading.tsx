import { useWindowDimensions } from "react-native";
import { Shimmer, type ShimmerBlock } from "@/ui/loading/Shimmer";

const TEXT_LINES = [0.55, 0.9, 0.75, 0.65, 0.45];

function createBlocks(windowWidth: number): ShimmerBlock[] {
  return [
    { x: 16, y: 10, width: 34, height: 34, borderRadius: 17 },
    { x: 56, y: 12, width: 0.25 * windowWidth, height: 14 },
    { x: 56, y: 30, width: 0.15 * windowWidth, height: 12 },
    { x: 0, y: 52, width: windowWidth, height: windowWidth },
    ...TEXT_LINES.map((share, line) => ({
      x: 16,
      y: windowWidth + 88 + line * 18,
      width: share * windowWidth,
      height: 14,
    })),
    { x: 16, y: windowWidth + 190, width: 0.15 * windowWidth, height: 14 },
    ...[16, 124].map((x) => ({ x, y: windowWidth + 224, width: 100, height: 46 })),
    ...[16, 184].map((x) => ({ x, y: windowWidth + 300, width: 120, height: 160 })),
  ];
}

export function MomentDetailLoading() {
  const { width, height } = useWindowDimensions();
  return <Shimmer width={width} height={height} blocks={createBlocks(width)} />;
}
