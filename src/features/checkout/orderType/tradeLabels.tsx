import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

export function TradeBadge({ children }: { children: string }) {
  return <Text style={styles.badge}>{children}</Text>;
}

export function TradeNotes({ notes }: { notes: string[] }) {
  return (
    <View style={styles.notes}>
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...fonts.bodyText.medium11,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 2,
    overflow: "hidden",
    color: colors.gray.gray700,
    backgroundColor: colors.gray.gray200,
  },
  notes: { marginTop: 4, paddingLeft: 8, borderLeftWidth: 2, borderLeftColor: colors.gray.gray400 },
  note: { ...fonts.bodyText.regular12, color: colors.gray.gray600 },
});
