import { Platform } from "react-native";

/** Makes a multiline input grow with its text in browsers. On phones it does so by default. */
export const autoGrowStyle: object = Platform.OS === "web" ? { fieldSizing: "content", outlineStyle: "none" } : {};
