import { StyleSheet, Text, View } from "react-native";
import type { sectionInfoOf } from "@/features/itemLists/campaign/sectionInfo";
import { colors } from "@/tokens/colors";
import { getFontType } from "@/tokens/fonts";

/** The title and description of a section. */
export function SectionHeading({
  title,
  description,
  fontType,
  fontColor = colors.gray.gray900,
}: ReturnType<typeof sectionInfoOf>) {
  return (
    <View style={styles.block}>
      <Text role="heading" style={[styles.title, { fontFamily: getFontType(fontType), color: fontColor }]}>
        {title}
      </Text>
      <Text selectable style={styles.description}>
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", paddingTop: 20, paddingHorizontal: 32, paddingBottom: 28 },
  title: { fontSize: 22, lineHeight: 30, textAlign: "center" },
  description: {
    marginTop: 12,
    fontFamily: "Pretendard-Regular",
    fontSize: 13,
    lineHeight: 18,
    textAlign: "center",
    color: colors.gray.gray900,
  },
});
