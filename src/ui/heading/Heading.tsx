import { useContext, useEffect, useId, useRef } from "react";
import { StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import { HeadingContext } from "@/ui/heading/useFirstHeading";

/** A heading. The first one in a popup or sheet names it. */
export function Heading(props: TextProps) {
  const text = useRef<Text>(null);
  const id = useId();
  const addHeading = useContext(HeadingContext);

  useEffect(() => (text.current ? addHeading?.({ id, text: text.current }) : undefined), [addHeading, id]);

  return <Text ref={text} id={id} role="heading" {...props} />;
}

/** A heading with a style of its own; the caller's comes after it and wins. */
export function styledHeading(ownStyle: TextStyle) {
  return ({ style, ...props }: TextProps) => <Heading {...props} style={[ownStyle, style]} />;
}

/** For screen readers alone, where the design shows no heading. */
export function HiddenHeading({ children }: { children: string }) {
  return <Heading style={styles.hidden}>{children}</Heading>;
}

/** Said, but not shown. */
export function HiddenText({ children }: { children: string }) {
  return <Text style={styles.hidden}>{children}</Text>;
}

/** VoiceOver skips what has no size or opacity. */
const styles = StyleSheet.create({ hidden: { position: "absolute", color: "transparent", pointerEvents: "none" } });
