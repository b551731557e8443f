import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface DesignersNameTextProps {
  designers?: readonly { name?: string | null }[] | null;
  textSize?: "medium" | "small";
  /** Adds space below the text, except in the size "small". */
  marginBottom?: boolean | null;
}

/** The brand name above an item's name. A collaboration is written as "A X B". */
export function DesignersNameText({ designers, textSize, marginBottom }: DesignersNameTextProps) {
  if (!designers?.length) return null;
  const style = textSize === "small" ? styles.small : [styles.bold, marginBottom && styles.spaced];
  return (
    <View style={styles.line}>
      {designers.map(({ name }, index) => (
        <Text key={name} style={style}>
          {index < designers.length - 1 ? `${name} X` : name}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", columnGap: 4 },
  small: { ...fonts.bodyText.regular14, color: colors.gray.gray900 },
  bold: { ...fonts.label.bold14, color: colors.gray.gray900 },
  spaced: { marginBottom: 2 },
});
