import { memo } from "react";
import { screenHeight, screenWidth } from "@/tokens/screenSize";
import { Shimmer } from "@/ui/loading/Shimmer";

const blocks = Array.from({ length: 9 }, (_, row) => row * 92).flatMap((top) => [
  { x: 20, y: top + 20, width: 56, height: 56 },
  { x: 92, y: top + 27, width: screenWidth / 2, height: 21 },
  { x: 92, y: top + 50, width: screenWidth / 5, height: 21 },
  { x: 20, y: top + 92, width: screenWidth - 40, height: 1 },
]);

export const AlbumListLoading = memo(function AlbumListLoading() {
  return <Shimmer width={screenWidth} height={screenHeight} blocks={blocks} />;
});
