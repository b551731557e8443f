import { Image } from "expo-image";

/** A picture is decoration unless it has a label. Without an empty text in its place, a screen reader reads its address. */
export function fixPictureDefaults() {
  Object.assign(Image, { defaultProps: { accessibilityLabel: "" } });
}
