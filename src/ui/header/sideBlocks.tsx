import { Image, type ImageProps } from "expo-image";
import type { ComponentProps } from "react";
import { styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

/** Further pieces for the sides of a header that is put together by hand. Those of `HeaderCommon` are in blocks.tsx. */

export const RightIconWrapperNotActivated = styledView({
  position: "absolute",
  right: 8,
  minWidth: 50,
  height: 40,
  alignItems: "flex-end",
  justifyContent: "center",
});

export const RightButton = styledView({ height: "100%", alignItems: "center", justifyContent: "center" });

export const LeftTextWrap = styledView({ position: "absolute", left: 20, justifyContent: "center" });

export function Button({ style, ...props }: ComponentProps<typeof PressArea>) {
  return <PressArea {...props} style={[{ flexDirection: "row" }, style]} />;
}

export function HeaderIcon({ style, ...props }: ImageProps) {
  return <Image {...props} style={[{ width: 40, height: 40 }, style]} />;
}
