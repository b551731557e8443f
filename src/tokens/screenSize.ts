import { Dimensions } from "react-native";

/**
 * The window size at app start. It does not change when the window does: use `useWindowDimensions` for that, or
 * `useWindowSize` for a layer that covers the whole window.
 */
export const { width: screenWidth, height: screenHeight } = Dimensions.get("window");

const MAX_PHONE_WIDTH = 540;

/** True for a tablet or an unfolded foldable phone. */
export const isWide = (width: number) => width > MAX_PHONE_WIDTH;
