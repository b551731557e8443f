import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnCheckMediumNormal, BtnCheckMediumSelected } from "@/assets/icons/checks";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface OptionRowProps {
  title: string;
  /** What the option means, line by line. */
  lines: readonly string[];
  /** Stands before each line. */
  mark: string;
  icon?: ReactNode;
  isChosen: boolean;
  onPress: () => void;
}

/** An option that explains itself, with a check box. */
export function OptionRow({ title, lines, mark, icon, isChosen, onPress }: OptionRowProps) {
  return (
    <PressArea role="checkbox" aria-checked={isChosen} label={title} style={styles.row} onPress={onPress}>
      {isChosen ? <BtnCheckMediumSelected /> : <BtnCheckMediumNormal />}
      <View style={styles.texts}>
        <View style={styles.heading}>
          {icon}
          <Text style={styles.title}>{title}</Text>
        </View>
        {lines.map((line) => (
          <View key={line} style={styles.line}>
            <Text style={styles.description}>{mark}</Text>
            <Text style={[styles.description, styles.words]}>{line}</Text>
          </View>
        ))}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 10, paddingVertical: 10, paddingHorizontal: 20 },
  texts: { flex: 1, gap: 2 },
  heading: { minHeight: 20, flexDirection: "row", alignItems: "center", gap: 6 },
  title: { ...fonts.label.semiBold15, color: colors.gray.gray900 },
  line: { flexDirection: "row", gap: 4 },
  description: { ...fonts.bodyText.regular13, color: colors.gray.gray700 },
  words: { flex: 1 },
});
