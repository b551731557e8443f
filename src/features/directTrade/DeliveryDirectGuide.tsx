import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Heading } from "@/ui/heading/Heading";

interface DeliveryDirectGuideProps {
  title: string;
  /** The other person in the trade. */
  partner: "구매자" | "판매자";
}

/** Explains a direct trade in three steps. */
export function DeliveryDirectGuide({ title, partner }: DeliveryDirectGuideProps) {
  return (
    <View>
      <Heading style={styles.title}>{title}</Heading>
      <Step number={1} text="거래 약속 후 상품 결제" />
      <View style={styles.link} />
      <Step number={2} text={`${partner}와 만나 상품 부속품 및 상품 등급 확인`} />
      <View style={styles.link} />
      <Step number={3} text="현장에서 구매 확정 버튼을 눌러 거래 완료" />
      <Text style={styles.note}>구매 확정 후 거래 취소 불가</Text>
    </View>
  );
}

function Step({ number, text }: { number: number; text: string }) {
  return (
    <View style={styles.step}>
      <View style={styles.disc}>
        <Text style={styles.number}>{number}</Text>
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const DISC = 18;
const GAP = 8;

const styles = StyleSheet.create({
  title: { ...fonts.label.bold14, marginBottom: 12, color: colors.gray.gray900 },
  step: { flexDirection: "row", alignItems: "center", gap: GAP },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.gray.gray800,
  },
  number: { ...fonts.body.b11, color: colors.white },
  text: { ...fonts.bodyText.regular14, flex: 1, color: colors.gray.gray900 },
  link: { width: 1, height: 10, marginVertical: 2, marginLeft: DISC / 2, backgroundColor: colors.gray.gray400 },
  note: { ...fonts.bodyText.regular12, marginTop: 2, marginLeft: DISC + GAP, color: colors.gray.gray600 },
});
