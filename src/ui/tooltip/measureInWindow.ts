import { Platform, type View } from "react-native";
import type { Rectangle } from "@/ui/tooltip/placeBubble";

/**
 * Android's `measureInWindow` counts from below the status bar, above which the window begins. Its `measure` counts from
 * the app's root view, which fills the window.
 */
export function measureInWindow(view: View | null, onMeasured: (frame: Rectangle) => void): void {
  if (Platform.OS === "android") {
    view?.measure((_x, _y, width, height, pageX, pageY) => onMeasured({ x: pageX, y: pageY, width, height }));
  } else {
    view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
  }
}
