import { useWindowDimensions } from "react-native";
import { Shimmer } from "@/ui/loading/Shimmer";

export const PROFILE_HEIGHT = 90;

export function SellerEndProfileLoading() {
  const { width } = useWindowDimensions();
  const blocks = [
    { x: 20, y: 0, width: 72, height: 72, borderRadius: 36 },
    { x: 108, y: 2, width: 159, height: 26 },
    { x: 108, y: 30, width: 59, height: 16 },
    { x: 108, y: 52, width: 125, height: 18 },
    { x: width - 112, y: 20, width: 92, height: 32 },
  ];
  return <Shimmer width={width} height={PROFILE_HEIGHT} blocks={blocks} />;
}
