import type { CarouselPanGesture } from "react-native-reanimated-carousel";

export function allowVerticalScrolling(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]);
  gesture.config.touchAction = "pan-y";
}
