import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  ImgConsignmentBenefit01,
  ImgConsignmentBenefit02,
  ImgConsignmentBenefit03,
  ImgConsignmentBenefit05,
  ImgConsignmentBenefit06,
} from "@/assets/images/consignment/landing";
import { PagedCards } from "@/features/consignment/landing/PagedCards";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenWidth } from "@/tokens/screenSize";

const benefits = [
  {
    Picture: ImgConsignmentBenefit01,
    title: "1.\n업계 내 가장 저렴한\n위탁 수수료",
    subtitle: "타사 대비 가장 저렴한 최저 위탁 수수료를 약속합니다.",
  },
  {
    Picture: ImgConsignmentBenefit02,
    title: "2.\n번거로운\n모든 판매 절차 대행",
    subtitle: "상품 촬영 및 정보를 앱에 등록해 드리고, 상품/판매자 등급에 따른 프리미엄 컨시어지 서비스를 제공합니다.",
  },
  {
    Picture: ImgConsignmentBenefit03,
    title: "3.\n베스크쇼룸에서\n위탁 방문접수 가능",
    subtitle: "베스크쇼룸에 직접 방문하시면 전문 컨설턴트와 함께 위탁 상담 및 접수가 가능합니다.",
  },
  {
    Picture: ImgConsignmentBenefit05,
    title: "4.\n베스크랩\n정품 검수 무료",
    subtitle: "위탁된 모든 상품은 10년 이상 경력의 명품 전문 검수자의 검수를 무료로 진행해드립니다.",
  },
  {
    Picture: ImgConsignmentBenefit06,
    title: "5.\n베스크랩\n명품 안심 보관",
    subtitle: "상품은 VESK 검수센터 VESK LAB에 안전하게 보관되며, 판매 시 구매자에게 바로 배송됩니다.",
  },
];

const CARD = screenWidth - 68;
const INSET = 28;

export const SellerBenefits = memo(function SellerBenefits() {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        {"판매자를 위한\n베네핏"}
      </Text>
      <PagedCards cardWidth={CARD} gap={16} tail={44} dotsBelow={32}>
        {benefits.map(({ Picture, title, subtitle }) => (
          <View key={title} style={styles.card}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.subtitle}>{subtitle}</Text>
            <Picture width={CARD - 2 * INSET} />
          </View>
        ))}
      </PagedCards>
    </View>
  );
});

const { Gray, BW } = designColors;

const styles = StyleSheet.create({
  section: { paddingVertical: 64, backgroundColor: Gray[90] },
  heading: { ...appFontStyle.Headline["26_SemiBold"], marginHorizontal: 24, marginBottom: 32, color: BW[0] },
  card: { width: CARD, height: 400, padding: INSET, paddingTop: 40, backgroundColor: BW[0] },
  title: { ...appFontStyle.Title["20_SemiBold"], color: Gray[90] },
  subtitle: { ...appFontStyle.Body["14_Regular"], flex: 1, marginTop: 12, color: Gray[75] },
});
