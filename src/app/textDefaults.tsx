import type { TextInputProps, TextProps } from "react-native";

// The module's own object, not the copy that an import of the whole namespace makes.
const ReactNative: typeof import("react-native") = require("react-native");
const { StyleSheet, Text, TextInput } = ReactNative;

function FixedText(props: TextProps) {
  return <Text allowFontScaling={false} {...props} />;
}

function FixedTextInput({ style, ...props }: TextInputProps) {
  return <TextInput allowFontScaling={false} autoCorrect={false} {...props} style={[styles.flush, style]} />;
}

/** Android would give a field a padding of its own, and indent its text. */
const styles = StyleSheet.create({ flush: { padding: 0 } });

/**
 * Every text keeps its designed size, and no input corrects what is typed or indents it. React has no default
 * properties for function components any more, so the two components are replaced where everybody,
 * libraries included, takes them from. Properties that a caller gives still win.
 */
export function fixTextDefaults() {
  Object.defineProperties(ReactNative, {
    Text: { value: Object.assign(FixedText, Text, { displayName: "Text" }) },
    TextInput: { value: Object.assign(FixedTextInput, TextInput, { displayName: "TextInput" }) },
  });
}
