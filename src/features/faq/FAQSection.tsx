import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { AccordianItem } from "@/features/faq/AccordianItem";
import { FAQConstants } from "@/features/faq/FAQConstants";
import { FAQContentsBody } from "@/features/faq/FAQContentsBody";
import { getAppEntries } from "@/features/faq/faqModel";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** The most frequent questions of sellers. Includes a horizontal padding of 24. */
export const FAQSection = memo(function FAQSection() {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        자주 묻는 질문
      </Text>
      <FAQBodySection />
    </View>
  );
});

function FAQBodySection() {
  return getAppEntries(FAQConstants).map(({ appContentNum, title, contents }) => (
    <AccordianItem
      key={appContentNum}
      Title={<Text style={styles.question}>{`Q.  ${title}`}</Text>}
      Body={<FAQContentsBody FAQContents={contents} />}
    />
  ));
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 24 },
  heading: { ...appFontStyle.Title["20_SemiBold"], marginBottom: 20, color: designColors.Gray[90] },
  question: { ...appFontStyle.Body["15_SemiBold"], flex: 1, color: designColors.Gray[90] },
});
