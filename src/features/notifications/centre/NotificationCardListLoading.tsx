import { screenHeight, screenWidth } from "@/tokens/screenSize";
import { Shimmer, type ShimmerBlock } from "@/ui/loading/Shimmer";

const ROW = 126;

const row: ShimmerBlock[] = [
  { x: 20, y: 20, width: screenWidth * 0.55, height: 16 },
  { x: 20, y: 40, width: screenWidth * 0.68, height: 16 },
  { x: 20, y: 58, width: screenWidth * 0.62, height: 16 },
  { x: 20, y: 84, width: screenWidth * 0.12, height: 16 },
  { x: screenWidth * 0.78, y: 20, width: 64, height: 64 },
  { x: 0, y: ROW - 1, width: screenWidth, height: 1 },
];

const blocks = Array.from({ length: 8 }, (_, index) =>
  row.map((block) => ({ ...block, y: block.y + index * ROW })),
).flat();

export function NotificationCardListLoading() {
  return <Shimmer width={screenWidth} height={screenHeight} blocks={blocks} />;
}
