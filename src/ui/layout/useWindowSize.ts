import { useContext } from "react";
import { Platform, useWindowDimensions } from "react-native";
import { SafeAreaFrameContext } from "react-native-safe-area-context";

/**
 * For what covers the whole window, behind the system's bars too. Up to version 14, Android leaves these out of
 * `useWindowDimensions`.
 */
export function useWindowSize(): { width: number; height: number } {
  const window = useWindowDimensions();
  const frame = useContext(SafeAreaFrameContext);
  return Platform.OS === "android" && frame ? frame : window;
}
