import { memo } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { PressArea } from "@/ui/press/PressArea";

interface VeskCommonButtonProps {
  text: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** An unstyled text button. The caller provides the styles. */
export const VeskCommonButton = memo(function VeskCommonButton(props: VeskCommonButtonProps) {
  return (
    <PressArea dims style={[styles.container, props.containerStyle]} onPress={props.onPress}>
      <Text style={props.textStyle}>{props.text}</Text>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  container: { flex: 1, borderRadius: 2, alignItems: "center", justifyContent: "center" },
});
