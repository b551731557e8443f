import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";

interface OptionRowProps {
  title: string;
  /** The lines of the description. */
  lines: readonly string[];
  /** The bullet before each line. */
  bullet: string;
  /** Shown before the title. */
  icon?: ReactNode;
  /** Shown before the title and the description. */
  badge?: ReactNode;
  isChosen: boolean;
  onPress: () => void;
}

/** An option with a check box and a description. */
export function OptionRow({ title, lines, bullet, icon, badge, isChosen, onPress }: OptionRowProps) {
  return (
    <CheckBox checked={isChosen} label={title} style={styles.row} onPress={onPress}>
      {badge}
      <View style={styles.texts}>
        <View style={styles.heading}>
          {icon}
          <Text style={styles.title}>{title}</Text>
        </View>
        {lines.map((line) => (
          <View key={line} style={styles.line}>
            <Text style={styles.description}>{bullet}</Text>
            <Text style={[styles.description, styles.words]}>{line}</Text>
          </View>
        ))}
      </View>
    </CheckBox>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: "flex-start", gap: 10, paddingVertical: 10, paddingHorizontal: 20 },
  texts: { flex: 1, gap: 2 },
  heading: { minHeight: 20, flexDirection: "row", alignItems: "center", gap: 6 },
  title: { ...fonts.label.semiBold15, color: colors.gray.gray900 },
  line: { flexDirection: "row", gap: 4 },
  description: { ...fonts.bodyText.regular13, color: colors.gray.gray700 },
  words: { flex: 1 },
});
