import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { DefaultShortListBottomSheetHeader } from "@/ui/overlay/sheet/header";

/** The services that the safe-purchase fee pays for. */
export const safePurchaseServices = [
  "안전거래를 위한 5단계 판매자 인증 서비스",
  "100% 안전결제 제공",
  "빠르고 정확한 검수를 위한 시스템 고도화",
  "안전한 배송을 위한 물류 시스템 개선",
  "사기 피해시 최대 300% 보상 및 소송 대응 지원",
  "안전거래를 위한 고객센터 운영 강화",
];

const inspectionServices = [
  "베스크 물류센터에 안전한 보관",
  "총 4단계에 걸쳐 컨디션 확인과 정품 검수 진행",
  "베스크가 보증하는 정품 개런티 카드 제공",
];

export function SafePurchaseFeeModalContents({ feePercentage }: { feePercentage: string }) {
  return (
    <FeeExplanation
      title="안심구매 수수료"
      subtitle="안심구매 수수료를 통해 안전하게 거래할 수 있는 서비스를 만들어갑니다."
      services={safePurchaseServices}
      fee={`안심구매 수수료 : ${feePercentage}% (VAT 별도)`}
    />
  );
}

export function QualityInspectionFeeModalContents({ qualityInspectionFee }: { qualityInspectionFee: string }) {
  return (
    <FeeExplanation
      title="정품 검수비"
      subtitle="10년 이상 경력의 명품 전문 검수자들이 등급별 컨디션 확인부터 정가품 감정까지, 오랜 노하우와 기술을 통해 엄격한 검수를 진행합니다."
      services={inspectionServices}
      fee={`정품검수비 : ${qualityInspectionFee}원 (VAT 별도)`}
    />
  );
}

interface FeeExplanationProps {
  title: string;
  subtitle: string;
  services: string[];
  fee: string;
}

function FeeExplanation({ title, subtitle, services, fee }: FeeExplanationProps) {
  return (
    <>
      <DefaultShortListBottomSheetHeader title={title} subtitle={subtitle} />
      <View style={styles.rows}>
        {services.map((service) => (
          <Text key={service} style={styles.row}>
            • {service}
          </Text>
        ))}
        <View style={styles.rule} />
        <Text style={styles.row}>• {fee}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 6 },
  row: { ...fonts.bodyText.regular14, color: colors.gray.gray800 },
  rule: { height: 1, marginVertical: 10, backgroundColor: colors.gray.gray300 },
});
