import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform, StyleSheet } from "react-native";

/** Fills its parent and keeps its content above the keyboard. */
export function KeyboardStickyView({ style, ...props }: KeyboardAvoidingViewProps) {
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === "ios" ? "padding" : "height"}
      {...props}
      style={[styles.whole, style]}
    />
  );
}

const styles = StyleSheet.create({ whole: { flex: 1, bottom: 0, width: "100%" } });
