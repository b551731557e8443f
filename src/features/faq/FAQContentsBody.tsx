import { Fragment, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ConsignmentSellCommissionTable } from "@/features/commission/ConsignmentSellCommissionTable";
import { EnumFAQContent, type FAQBlock } from "@/features/faq/faqModel";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** The app shows no links, boxes or inspection fees. Only the web page does. */
const renderers: Partial<Record<EnumFAQContent, (text: string, next?: FAQBlock) => ReactNode>> = {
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
  const blocks = FAQContents.map(({ type, text }, index) => ({
    key: `${text}_${index}`,
    content: renderers[type]?.(text, FAQContents[index + 1]),
  }));
  return (
    <View style={styles.answer}>
      {blocks.map(({ key, content }) => (
        <Fragment key={key}>{content}</Fragment>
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
  text: { ...appFontStyle.Body["14_Regular"], color: designColors.Gray[75] },
  title: { ...appFontStyle.Body["14_SemiBold"], color: designColors.Gray[80] },
  bullet: { flexDirection: "row", gap: 5 },
  bulletText: { flex: 1 },
});
