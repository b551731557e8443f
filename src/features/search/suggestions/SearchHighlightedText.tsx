import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { splitByMatch } from "@/features/search/suggestions/matching";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { PressArea } from "@/ui/press/PressArea";

interface HighlightedLineProps {
  inputValue: string;
  searchResult: string;
}

interface SearchHighlightedTextProps extends HighlightedLineProps {
  containerViewStyle?: StyleProp<ViewStyle>;
  onPress?: (searchResult: string) => void;
}

/** A pressable line in which the typed text is highlighted. */
export function SearchHighlightedText({ containerViewStyle, onPress, ...line }: SearchHighlightedTextProps) {
  return (
    <PressArea style={[styles.line, containerViewStyle]} onPress={() => onPress?.(line.searchResult)}>
      <HighlightedLine {...line} />
    </PressArea>
  );
}

export function HighlightedLine({ inputValue, searchResult }: HighlightedLineProps) {
  return (
    <Text numberOfLines={1} style={styles.text}>
      {splitByMatch(searchResult, inputValue).map(({ piece, isMatch }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no other identity
        <Text key={index} style={isMatch && styles.typed}>
          {piece}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { maxWidth: screenWidth - 150 },
  text: { ...fonts.bodyText.regular16, flexShrink: 1, color: colors.gray.gray900 },
  typed: { color: colors.red.red800 },
});
