import { useWindowDimensions } from "react-native";
import { GreyShapes } from "@/features/home/loading/GreyShapes";

const names = [26, 86, 146, 206, 266, 326, 386].map((x) => ({ x, y: 8, width: 40, height: 20 }));

export function HomeMenuLoading() {
  const { width } = useWindowDimensions();
  return <GreyShapes width={width} height={40} shapes={[...names, { x: 0, y: 39, width, height: 1 }]} />;
}
