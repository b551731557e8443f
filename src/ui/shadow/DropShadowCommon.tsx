import type { PropsWithChildren } from "react";
import { Platform, View } from "react-native";

const boxShadow = Platform.select({
  android: "0 3px 9px rgba(0, 0, 0, 0.18)",
  default: "0 -10px 9px rgba(0, 0, 0, 0.05)",
});

/** The shadow of a bar at the bottom of a page. It points down on Android and up elsewhere. */
export function DropShadowCommon({ children }: PropsWithChildren) {
  return <View style={{ boxShadow }}>{children}</View>;
}
