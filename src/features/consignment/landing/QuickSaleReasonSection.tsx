import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { Picture } from "@/assets/images/consignment/createPicture";
import {
  ImgConsignmentWhy01,
  ImgConsignmentWhy02,
  ImgConsignmentWhy03,
  ImgConsignmentWhy04,
  ImgConsignmentWhy05,
  ImgConsignmentWhy06,
} from "@/assets/images/consignment/landing";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

interface Reason {
  Picture: Picture;
  title: string;
  subtitle: string;
}

const reasons: Reason[] = [
  {
    Picture: ImgConsignmentWhy01,
    title: "다중 플랫폼 동시 판매",
    subtitle: "VESK / VESK 스마트스토어 / 제휴몰 ORADEL 총 200만명 이상 회원수를 보유한 플랫폼에서 동시 판매됩니다.",
  },
  {
    Picture: ImgConsignmentWhy02,
    title: "AI 적정 판매가 제안",
    subtitle: "자사 명품 시세조회 Ai 시스템인 VESK Tag를 통해 판매를 위한 최적의 가격을 제안해 드립니다.",
  },
  {
    Picture: ImgConsignmentWhy03,
    title: "실물 확인 후 구매",
    subtitle: "베스크 오프라인 샵 베스크쇼룸에서 구매자가 상품을 직접 보고 구매를 결정 할 수 있습니다.",
  },
  {
    Picture: ImgConsignmentWhy04,
    title: "다양한 결제 혜택",
    subtitle:
      "쿠폰, 카드사 할인, 무이자 할부, 2개 이상 결제수단이 가능한 분할결제를 통해 보다 저렴한 구매가 가능합니다.",
  },
  {
    Picture: ImgConsignmentWhy05,
    title: "전문가의 문의 응대 ",
    subtitle: "상품에 대한 구매문의는 베스크의 명품 전문 상담사가 신속하고 전문적으로 응대합니다.",
  },
  {
    Picture: ImgConsignmentWhy06,
    title: "360° 상품뷰 제공",
    subtitle: "제품 이미지 촬영에 최적화 된 360° 촬영을 통해 감도 높은 상품 촬영과 360° 상품뷰를 제공합니다.",
  },
];

export const QuickSaleReasonSection = memo(function QuickSaleReasonSection() {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        {"베스크위탁 왜\n빠르게 판매될까요?"}
      </Text>
      {reasons.map((reason) => (
        <QuickSaleReasonComponent key={reason.title} item={reason} />
      ))}
    </View>
  );
});

function QuickSaleReasonComponent({ item: { Picture, title, subtitle } }: { item: Reason }) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <Picture />
    </View>
  );
}

const { Gray } = designColors;

const styles = StyleSheet.create({
  section: { paddingVertical: 64, paddingHorizontal: 24, backgroundColor: Gray[10] },
  heading: { ...appFontStyle.Headline["26_SemiBold"], color: Gray[90] },
  row: {
    height: 180,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Gray[40],
  },
  words: { width: 222, flexShrink: 1, gap: 8 },
  title: { ...appFontStyle.Title["18_SemiBold"], color: Gray[90] },
  subtitle: { ...appFontStyle.Body["14_Regular"], lineHeight: 22, color: Gray[75] },
});
