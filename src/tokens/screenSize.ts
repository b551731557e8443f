import { Dimensions } from "react-native";

/**
 * The app's window as it was at start, for proportions. Layouts that follow a change of size use `useWindowDimensions`
 * instead, and what covers the whole window uses `useWindowSize`.
 */
export const { width: screenWidth, height: screenHeight } = Dimensions.get("window");

const WIDEST_PHONE = 540;

/** Whether a window is that of a tablet, or of a phone that is folded open. */
export const isWide = (width: number) => width > WIDEST_PHONE;
