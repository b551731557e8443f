/*
 * Supplies header parts that stay in place without being pressable, and a row button and icon with
 * default sizes that the caller's `style` can override.
 */
import { type ImageProps, Image as LocalImage } from "expo-image";
import type { ComponentProps } from "react";
import { styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

/** More parts for the left and right side of a custom header. See also blocks.tsx. */

export const RightIconWrapperNotActivated = styledView({
  position: "absolute",
  right: 8,
  minWidth: 50,
  height: 40,
  alignItems: "flex-end",
  justifyContent: "center",
});

/**
 * Not positioned absolutely like its neighbors: it takes part in its parent's layout and fills the
 * parent's height.
 */
export const RightButton = styledView({ height: "100%", alignItems: "center", justifyContent: "center" });

export const LeftTextWrap = styledView({ position: "absolute", left: 20, justifyContent: "center" });

export function Button({ style, ...props }: ComponentProps<typeof PressArea>) {
  return <PressArea {...props} style={[{ flexDirection: "row" }, style]} />;
}

/**
 * 40 by 40 matches the press area of `LeftIconWrapper`, so the icon fills it.
 */
export function HeaderIcon({ style, ...props }: ImageProps) {
  return <LocalImage {...props} style={[{ width: 40, height: 40 }, style]} />;
}
