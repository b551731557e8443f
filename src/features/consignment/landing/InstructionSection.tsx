import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { PagedCards } from "@/features/consignment/landing/PagedCards";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenWidth } from "@/tokens/screenSize";

const steps = [
  { title: "1.\n위탁 신청", subtitle: "• 온라인 신청서를 통한 직접 신청\n• 오프라인 베스크쇼룸 방문을 통한 신청" },
  { title: "2.\n상품 발송", subtitle: "베스크 물류센터로 위탁 상품 발송 후, 앱에 운송장 번호 입력" },
  { title: "3.\n검수 및 견적", subtitle: "상품 검수 후 베스크에서 시세를 반영한 적정 위탁 판매가 제안 " },
  { title: "4.\n판매", subtitle: "360° 촬영를 활용한 감도높은 상품 촬영, 베스크 고객 대상 상품 홍보와 배송 대행" },
  { title: "5.\n정산", subtitle: "판매 완료 후 영업일 기준 3-5일 내 판매 대금 지급" },
];

const CARD = screenWidth - 110;

export const InstructionSection = memo(function InstructionSection() {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        이용방법
      </Text>
      <PagedCards cardWidth={CARD} gap={24} tail={86} dotsBelow={40}>
        {steps.map(({ title, subtitle }) => (
          <View key={title} style={styles.card}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.subtitle}>{subtitle}</Text>
          </View>
        ))}
      </PagedCards>
    </View>
  );
});

const white = designColors.BW[0];

const styles = StyleSheet.create({
  section: { paddingVertical: 64, backgroundColor: "#BCA989" },
  heading: { ...appFontStyle.Headline["26_SemiBold"], marginHorizontal: 24, marginBottom: 32, color: white },
  card: {
    width: CARD,
    gap: 16,
    paddingLeft: 24,
    paddingRight: 32,
    borderLeftWidth: 1,
    borderLeftColor: "rgba(255, 255, 255, 0.3)",
  },
  title: { ...appFontStyle.Title["20_SemiBold"], color: white },
  subtitle: { ...appFontStyle.Body["14_Medium"], lineHeight: 22, color: white },
});
