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
      const { clientWidth, scrollWidth } = element;
      if (scrollWidth > clientWidth) element.style.fontSize = `${(fontSize * (clientWidth - 1)) / scrollWidth}px`;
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
