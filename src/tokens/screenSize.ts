import { Dimensions } from "react-native";

/** The app's window as it was at start. Layouts that follow a change of size use `useWindowDimensions` instead. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get("window");
