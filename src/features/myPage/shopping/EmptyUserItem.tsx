import { StyleSheet, Text, View } from "react-native";
import { IconInfo14Gray } from "@/assets/icons/notices";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface EmptyUserItemProps {
  text: string;
  link?: { label: string; open: () => void };
  note?: string;
}

export function EmptyUserItem({ text, link, note }: EmptyUserItemProps) {
  return (
    <View style={styles.block}>
      <Text style={[styles.text, !link && styles.alone]}>{text}</Text>
      {link && (
        <PressArea role="link" reach={10} onPress={link.open}>
          <Text style={styles.link}>{link.label}</Text>
        </PressArea>
      )}
      {note && (
        <View style={styles.note}>
          <IconInfo14Gray color={colors.red.red800} />
          <Text style={styles.noteText}>{note}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: 10, paddingTop: 20, paddingBottom: 12, paddingHorizontal: 20 },
  text: { ...fonts.body.l14, textAlign: "center", color: colors.gray.gray600 },
  alone: { marginVertical: 24 },
  link: { ...fonts.body.m14, textDecorationLine: "underline", color: colors.gray.gray900 },
  note: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginTop: 16,
    padding: 12,
    borderRadius: 4,
    backgroundColor: colors.red.red100,
  },
  noteText: { ...fonts.bodyText.regular12, flex: 1, color: colors.red.red800 },
});
