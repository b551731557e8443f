import { StyleSheet, View } from "react-native";
import { PlainText, TextList } from "@/features/checkout/blocks";
import { colors } from "@/tokens/colors";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

const uses = [
  " • 제공받는 자 : 판매자, VESK",
  " • 제공 항목 : 개인통관고유부호",
  " • 제공 목적 : 해외직배송 상품 수입 신고",
];

const notes = [
  "관세법시행령[대통령령 제29530호, 2019.02.12]에 의거, 해외에서 상품을 직배송받는 모든 경우 개인통관고유부호를 입력하도록 되어있습니다.",
  "수령인(구매자) 명의가 아닌 개인통관고유부호를 입력하여 세관 심사가 지연되는 경우 모든 비용/책임은 구매자에게 있습니다.",
  "입력한 개인통관고유부호는 다음 주문 시 사용할 수 있도록 보관합니다.",
];

export function BottomContentPersonalCodeInfo() {
  return (
    <>
      <BottomSheetHeaderGeneral title="개인통관고유부호 수집 안내" />
      <View style={styles.body}>
        {uses.map((use) => (
          <PlainText key={use}>{use}</PlainText>
        ))}
        <View style={styles.rule} />
        <TextList mark="*" texts={notes} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 6, paddingHorizontal: 20, paddingBottom: 28 },
  rule: { height: 1, marginVertical: 10, backgroundColor: colors.gray.gray300 },
});
