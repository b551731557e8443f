import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { AccordianItem } from "@/features/faq/AccordianItem";
import { FAQConstants } from "@/features/faq/FAQConstants";
import { FAQContentsBody } from "@/features/faq/FAQContentsBody";
import { appSelection } from "@/features/faq/faqModel";
import { colors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** The questions that sellers ask most. It keeps 24 points from both sides by itself. */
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
  return appSelection(FAQConstants).map(({ appContentNum, title, contents }) => (
    <AccordianItem
      key={appContentNum}
      Title={<Text style={styles.question}>{`Q.  ${title}`}</Text>}
      Body={<FAQContentsBody FAQContents={contents} />}
    />
  ));
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 24 },
  heading: { ...appFontStyle.Title["20_SemiBold"], marginBottom: 20, color: colors.Gray[90] },
  question: { ...appFontStyle.Body["15_SemiBold"], flex: 1, color: colors.Gray[90] },
});
