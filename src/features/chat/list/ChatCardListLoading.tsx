import { useWindowDimensions } from "react-native";
import { ROW_HEIGHT } from "@/features/chat/list/ChatRoomCard";
import { Shimmer } from "@/ui/loading/Shimmer";

const ROWS = 8;

export function ChatCardListLoading() {
  const { width } = useWindowDimensions();
  const row = (top: number) => [
    { x: 20, y: top + 18, width: 26, height: 26, borderRadius: 13 },
    { x: 54, y: top + 24, width: 120, height: 14 },
    { x: 20, y: top + 55, width: width - 170, height: 14 },
    { x: width - 78, y: top + 16, width: 58, height: 58, borderRadius: 4 },
  ];
  const blocks = Array.from({ length: ROWS }, (_, index) => row(index * ROW_HEIGHT)).flat();
  return <Shimmer width={width} height={ROWS * ROW_HEIGHT} blocks={blocks} />;
}
