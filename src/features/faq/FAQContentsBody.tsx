import { Fragment, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ConsignmentSellCommissionTable } from "@/features/commission/ConsignmentSellCommissionTable";
import { EnumFAQContent, type FAQBlock } from "@/features/faq/faqModel";
import { colors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** Links, boxes and the inspection fees are drawn on the web alone. */
const drawings: Partial<Record<EnumFAQContent, (text: string, next?: FAQBlock) => ReactNode>> = {
  Text: (text) => <FAQContentText text={text} />,
  Title: (text) => <FAQContentTitle text={text} />,
  Bullet: (text, next) => <FAQContentBullet text={text} isLast={next?.type !== EnumFAQContent.Bullet} />,
  ConsignmentFeeTable: () => (
    <View style={styles.spaced}>
      <ConsignmentSellCommissionTable />
    </View>
  ),
};

export function FAQContentsBody({ FAQContents }: { FAQContents: readonly FAQBlock[] }) {
  const blocks = FAQContents.map(({ type, text }, place) => ({
    key: `${text}_${place}`,
    drawing: drawings[type]?.(text, FAQContents[place + 1]),
  }));
  return (
    <View style={styles.answer}>
      {blocks.map(({ key, drawing }) => (
        <Fragment key={key}>{drawing}</Fragment>
      ))}
    </View>
  );
}

function FAQContentText({ text }: { text: string }) {
  return <Text style={[styles.text, styles.spaced]}>{text}</Text>;
}

function FAQContentTitle({ text }: { text: string }) {
  return <Text style={[styles.title, styles.spaced]}>{text}</Text>;
}

function FAQContentBullet({ text, isLast }: { text: string; isLast: boolean }) {
  return (
    <View style={[styles.bullet, isLast && styles.spaced]}>
      <Text style={styles.text}>•</Text>
      <Text style={[styles.text, styles.bulletText]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { paddingBottom: 20 },
  spaced: { marginBottom: 20 },
  text: { ...appFontStyle.Body["14_Regular"], color: colors.Gray[75] },
  title: { ...appFontStyle.Body["14_SemiBold"], color: colors.Gray[80] },
  bullet: { flexDirection: "row", gap: 5 },
  bulletText: { flex: 1 },
});
