import { Platform, type View } from "react-native";
import type { Rectangle } from "@/ui/tooltip/placeBubble";

/**
 * On Android, `measureInWindow` does not include the height of the status bar. This uses `measure` there, which is
 * relative to the app's root view and therefore includes it.
 */
export function measureInWindow(view: View | null, onMeasured: (frame: Rectangle) => void): void {
  if (Platform.OS === "android") {
    view?.measure((_x, _y, width, height, pageX, pageY) => onMeasured({ x: pageX, y: pageY, width, height }));
  } else {
    view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
  }
}
