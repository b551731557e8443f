import { useLayoutEffect, useRef } from "react";
import { StyleSheet, Text } from "react-native";
import type { FittedTextProps } from "@/ui/layout/FittedText";

/** Sets the font size itself, because browsers do not support `adjustsFontSizeToFit`. */
export function FittedText({ text, style }: FittedTextProps) {
  const line = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const element: unknown = line.current;
    if (!(element instanceof HTMLElement)) return;

    const shrink = () => {
      element.style.fontSize = "";
      // Repeated, because the width of a text is not quite proportional to its font size.
      for (let size = fontSize; element.scrollWidth > element.clientWidth && size > 1; ) {
        size *= (element.clientWidth - 1) / element.scrollWidth;
        element.style.fontSize = `${size}px`;
      }
    };
    shrink();
    // The text width changes when the font is loaded.
    if (document.fonts?.status === "loading") void document.fonts.ready.then(shrink);
  });

  return (
    <Text ref={line} numberOfLines={1} style={style}>
      {text}
    </Text>
  );
}
