import { useContext } from "react";
import { Platform, useWindowDimensions } from "react-native";
import { SafeAreaFrameContext } from "react-native-safe-area-context";

/**
 * The size of the whole window, with the system bars. On Android, `useWindowDimensions` includes them since React Native
 * 0.86, but may lack them until the app's window exists.
 */
export function useWindowSize(): { width: number; height: number } {
  const window = useWindowDimensions();
  const frame = useContext(SafeAreaFrameContext);
  return Platform.OS === "android" && frame ? frame : window;
}
