/*
 * Shows a sample line in each font family of a table, to see on a device whether the fonts work.
 * The sample mixes Latin letters, Hangul and punctuation, so gaps in a font show up too.
 */
import { Fragment } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { HeaderDismissModal } from "@/ui/overlay/modalStack/HeaderDismissModal";

/**
 * The left side is the label and the React key. The right side goes to `fontFamily` unchanged, so
 * it must match the name under which the platform knows the font.
 */
const families = {
  "Pretendard Bold": "Pretendard-Bold",
  "Pretendard Light": "Pretendard-Light",
  "Pretendard Medium": "Pretendard-Medium",
  "Pretendard Regular": "Pretendard-Regular",
  "Pretendard Semi Bold": "Pretendard-SemiBold",
  "AddingtonCF-DemiBold": "AddingtonCF-DemiBold",
};

/** A font that is missing in the build is shown in the system font. */
export function ScreenFontCheck({ cancel }: StackedSheetProps) {
  // The labels set no font family and stay in the default font, so each sample can be compared
  // with the line above it.
  return (
    <>
      <HeaderDismissModal title="Font Check" cancel={cancel} />
      <ScrollView contentContainerStyle={styles.page}>
        {Object.entries(families).map(([label, fontFamily]) => (
          <Fragment key={label}>
            <Text style={[styles.line, styles.label]}>{label}</Text>
            <Text style={[styles.line, { fontFamily }]}>AaBbCcIi가나다라마바ㅎㅋ?!</Text>
          </Fragment>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: 116 },
  line: { fontSize: 24, lineHeight: 42, color: colors.gray.gray900 },
  label: { color: colors.blue.blue700 },
});
