import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface PlaceHolderTextProps {
  /** The space above it. */
  top: number;
  text?: string;
}

/** The text of an empty list. */
export function PlaceHolderText({ top, text = "해당되는 결과가 없습니다." }: PlaceHolderTextProps) {
  return <Text style={[styles.text, { marginTop: top }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  text: { ...fonts.bodyText.medium14, textAlign: "center", color: colors.gray.gray500 },
});
