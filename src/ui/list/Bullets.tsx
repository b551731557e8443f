import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

/** A bulleted list in small text. */
export function Bullets({ lines }: { lines: readonly string[] }) {
  return (
    <View style={styles.lines}>
      {lines.map((line) => (
        <View key={line} style={styles.line}>
          <View style={styles.dot} />
          <Text style={styles.text}>{line}</Text>
        </View>
      ))}
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  lines: { gap: 6 },
  line: { flexDirection: "row", gap: 7 },
  dot: { width: 3, height: 3, marginTop: 8, borderRadius: 1.5, backgroundColor: gray.gray500 },
  text: { ...fonts.body.l13, flex: 1, color: gray.gray600 },
});
