import { Platform } from "react-native";

/** For a field of several lines without a height of its own. A phone's grows with its text by itself. */
export const growsWithText: object = Platform.OS === "web" ? { fieldSizing: "content", outlineStyle: "none" } : {};
