import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";

interface DeclarationProps {
  title: string;
  desc: string;
  checked: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** A check box for a statement that the seller must confirm. */
export function Declaration({ title, desc, ...box }: DeclarationProps) {
  return (
    <CheckBox {...box} label={title} markAt="end" style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.desc}>{desc}</Text>
      </View>
    </CheckBox>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: "flex-start", gap: 20 },
  texts: { flex: 1, gap: 6 },
  title: { ...fonts.body.m15, color: colors.gray.gray900 },
  desc: { ...fonts.body.l13, color: colors.gray.gray600 },
});
