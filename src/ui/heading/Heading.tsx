import { useContext, useEffect, useId, useRef } from "react";
import { StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import { HeadingContext } from "@/ui/heading/useFirstHeading";

/** A heading. The first one in a popup or sheet is its accessibility label. */
export function Heading(props: TextProps) {
  const text = useRef<Text>(null);
  const id = useId();
  const addHeading = useContext(HeadingContext);

  useEffect(() => (text.current ? addHeading?.({ id, text: text.current }) : undefined), [addHeading, id]);

  return <Text ref={text} id={id} role="heading" {...props} />;
}

/** Creates a heading component with a default style. The `style` prop overrides it. */
export function styledHeading(defaultStyle: TextStyle) {
  return ({ style, ...props }: TextProps) => <Heading {...props} style={[defaultStyle, style]} />;
}

/** A heading that only screen readers see. */
export function HiddenHeading({ children }: { children: string }) {
  return <Heading style={styles.hidden}>{children}</Heading>;
}

/** Text that only screen readers see. */
export function HiddenText({ children }: { children: string }) {
  return <Text style={styles.hidden}>{children}</Text>;
}

/** The text is transparent, because VoiceOver skips views without a size or opacity. */
const styles = StyleSheet.create({ hidden: { position: "absolute", color: "transparent", pointerEvents: "none" } });
