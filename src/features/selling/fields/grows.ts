import type { TextStyle } from "react-native";

/** Makes a field of several lines as high as its text. On phones it is that by itself. */
export const grows: TextStyle = {};
