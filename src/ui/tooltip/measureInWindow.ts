import { Platform, type View } from "react-native";
import type { Rectangle } from "@/ui/tooltip/placeBubble";

/**
 * Measures a view's position in the window, with the system bars. On Android, this uses `measure`, which is relative to
 * the app's root view. Since React Native 0.86, `measureInWindow` gives the same position there.
 */
export function measureInWindow(view: View | null, onMeasured: (frame: Rectangle) => void): void {
  if (Platform.OS === "android") {
    view?.measure((_x, _y, width, height, pageX, pageY) => onMeasured({ x: pageX, y: pageY, width, height }));
  } else {
    view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
  }
}
