import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { GrayBoxContainer } from "@/features/consignment/cards/blocks";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { CONSIGNMENT_CONSTRACT } from "@/navigation/links/webPages";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { Heading } from "@/ui/heading/Heading";

const CONTRACT = "위탁 계약서";

const terms: { lead: string; bold?: string; link?: string; tail?: string }[] = [
  { lead: "위탁 계약이 체결되면 ", bold: "확정 견적의 50%", tail: "를 먼저 정산해 드립니다." },
  { lead: "위탁 수수료는 ", bold: "최종 판매가의 10%", tail: "입니다." },
  { lead: "빠른 판매를 위해 베스크는 최초 판매가에서 ", bold: "매주 2%씩", tail: " 할인할 수 있습니다." },
  { lead: "계약 기간은 3개월이며, 기간 만료 전 반환을 요청하시면 위약금이 발생합니다." },
  { lead: "계약의 전체 내용은 ", link: CONTRACT, tail: "에서 확인하실 수 있습니다." },
];

const openContract = () => handleOpenBottomWebview(CONSIGNMENT_CONSTRACT, CONTRACT);

interface CardDidiRerudTermsProps {
  isChecked: boolean;
  setIsChecked: (isChecked: boolean) => void;
}

export const CardDidiRerudTerms = memo(function CardDidiRerudTerms({
  isChecked,
  setIsChecked,
}: CardDidiRerudTermsProps) {
  return (
    <View style={styles.section}>
      <Heading style={styles.title}>주요 계약 및 약관 내용</Heading>
      <GrayBoxContainer>
        <Text style={styles.subtitle}>주요 계약 사항</Text>
        {terms.map(({ lead, bold, link, tail }) => (
          <View key={lead} style={styles.term}>
            <Text style={styles.text}>•</Text>
            <Text style={[styles.text, styles.termText]}>
              {lead}
              <Text style={styles.bold}>{bold}</Text>
              {link && (
                <Text role="link" style={styles.link} onPress={openContract}>
                  {link}
                </Text>
              )}
              {tail}
            </Text>
          </View>
        ))}
      </GrayBoxContainer>
      <Text style={styles.note}>
        {"판매 여부는 확정 견적을 받으신 뒤에 결정하시면 됩니다.\n판매하지 않으셔도 비용은 발생하지 않습니다."}
      </Text>
      <CheckBox
        label="모든 약관 내용을 확인하고 동의합니다."
        size="large"
        markAt="end"
        reach={10}
        checked={isChecked}
        onPress={() => setIsChecked(!isChecked)}
      />
    </View>
  );
});

const { Gray, Blue } = designColors;

const styles = StyleSheet.create({
  section: { gap: 16, marginTop: -1, padding: 20, paddingBottom: 32, borderTopWidth: 8, borderColor: Gray[20] },
  title: { ...appFontStyle.Body["17_SemiBold"], color: Gray[90] },
  subtitle: { ...appFontStyle.Body["14_SemiBold"], color: Gray[90] },
  term: { flexDirection: "row", gap: 5 },
  text: { ...appFontStyle.Body["13_Regular"], color: Gray[75] },
  termText: { flex: 1 },
  bold: { ...appFontStyle.Body["13_SemiBold"], color: Gray[90] },
  link: { color: Blue[70], textDecorationLine: "underline" },
  note: { ...appFontStyle.Caption["12_Regular"], color: Gray[70] },
});
