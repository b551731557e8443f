import { Text, type TextProps, type TextStyle, View, type ViewProps, type ViewStyle } from "react-native";

/** A view with a style of its own; the caller's comes after it and wins. */
export function styledView(ownStyle: ViewStyle) {
  return ({ style, ...props }: ViewProps) => <View {...props} style={[ownStyle, style]} />;
}

export function styledText(ownStyle: TextStyle) {
  return ({ style, ...props }: TextProps) => <Text {...props} style={[ownStyle, style]} />;
}
