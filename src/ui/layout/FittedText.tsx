import { type StyleProp, Text, type TextStyle } from "react-native";

export interface FittedTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
}

/** One line of text. Its font size shrinks if the text is too long. */
export function FittedText({ text, style }: FittedTextProps) {
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit style={style}>
      {text}
    </Text>
  );
}
