import { Image } from "expo-image";

/** Gives an empty label to images without one, because screen readers would read their address. */
export function fixPictureDefaults() {
  Object.assign(Image, { defaultProps: { accessibilityLabel: "" } });
}
