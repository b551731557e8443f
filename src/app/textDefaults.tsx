import type { TextInputProps, TextProps } from "react-native";

// The module's own object, not the copy that an import of the whole namespace makes.
const ReactNative: typeof import("react-native") = require("react-native");
const { Text, TextInput } = ReactNative;

function FixedText(props: TextProps) {
  return <Text allowFontScaling={false} {...props} />;
}

function FixedTextInput(props: TextInputProps) {
  return <TextInput allowFontScaling={false} autoCorrect={false} {...props} />;
}

/**
 * Every text keeps its designed size, and no input corrects what is typed. React has no default
 * properties for function components any more, so the two components are replaced where everybody,
 * libraries included, takes them from. Properties that a caller gives still win.
 */
export function fixTextDefaults() {
  Object.defineProperties(ReactNative, {
    Text: { value: Object.assign(FixedText, Text, { displayName: "Text" }) },
    TextInput: { value: Object.assign(FixedTextInput, TextInput, { displayName: "TextInput" }) },
  });
}
