import { memo } from "react";
import { useWindowDimensions } from "react-native";
import { GreyShapes } from "@/features/home/loading/GreyShapes";

interface HomeBannerLoadingProps {
  bannerWidth?: number;
  bannerHeight?: number;
}

export const HomeBannerLoading = memo(function HomeBannerLoading(props: HomeBannerLoadingProps) {
  const window = useWindowDimensions();
  const { bannerWidth: width = window.width, bannerHeight: height = 0 } = props;
  return <GreyShapes width={width} height={height} shapes={[{ x: 0, y: 0, width, height }]} />;
});
