import { Text, type TextProps, type TextStyle, View, type ViewProps, type ViewStyle } from "react-native";

/** Creates a view component with a default style. The `style` prop overrides it. */
export function styledView(defaultStyle: ViewStyle) {
  return ({ style, ...props }: ViewProps) => <View {...props} style={[defaultStyle, style]} />;
}

export function styledText(defaultStyle: TextStyle) {
  return ({ style, ...props }: TextProps) => <Text {...props} style={[defaultStyle, style]} />;
}
