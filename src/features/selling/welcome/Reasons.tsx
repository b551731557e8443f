import { useEffect, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  ImgCoins,
  ImgConversation,
  ImgGuarantee,
  ImgHandbag,
  ImgInspection,
  ImgParcel,
  ImgPayment,
} from "@/assets/images/illustrations";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenWidth } from "@/tokens/screenSize";
import { PagedScroll, type PagedScrollHandle } from "@/ui/carousel/PagedScroll";

const SHOWN_MS = 3000;
const WIDTH = screenWidth - 48;

const slides = [
  {
    Picture: ImgCoins,
    title: "다양한 결제 혜택",
    text: "쿠폰, 카드사 할인, 무이자 할부, 2개 이상 결제수단이 가능한 분할결제를 통해 보다 저렴한 구매가 가능합니다.",
  },
  {
    Picture: ImgInspection,
    title: "정품 검수거래 ",
    text: "10년 이상의 검수 전문가들로 구성된 VESK LAB에서 검수를 진행합니다.",
  },
  {
    Picture: ImgGuarantee,
    title: "정품 인증 서비스 ",
    text: "정품 검수거래 시, VESK 정품 인증 개런티 카드와 재판매시 사용 가능한 검수 리포트를 제공합니다.",
  },
  {
    Picture: ImgConversation,
    title: "베스크앱과 오라델 카페\n판매글 동시 업로드",
    text: "판매글 작성 완료 시, 동일한 판매글의 오라델 카페 업로드가 가능합니다.",
  },
  {
    Picture: ImgHandbag,
    title: "명품을 잘 아는 구매자들",
    text: "베스크앱의 주 고객은 명품을 사랑하고, 명품의 이해도가 높은 분들이 많습니다.",
  },
  {
    Picture: ImgPayment,
    title: "100% 안전결제 ",
    text: "베스크는 모든 결제는 구매자를 보호하는 100% 안전결제로 진행됩니다. ",
  },
  {
    Picture: ImgParcel,
    title: "다양한 거래 방법",
    text: "구매자는 일반거래, 정품 검수거래, 직거래 중 적합한 거래를 선택할 수 있습니다.",
  },
];

/** Slides with the reasons to sell here. They advance automatically and stop at the last one. */
export function Reasons() {
  const pages = useRef<PagedScrollHandle>(null);
  const [current, setCurrent] = useState(0);

  useEffect(() => {
    if (current === slides.length - 1) return;
    const timer = setTimeout(() => pages.current?.setPage(current + 1), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [current]);

  return (
    <>
      <PagedScroll ref={pages} width={WIDTH} style={styles.pages} onScrollEnd={setCurrent}>
        {slides.map(({ Picture, title, text }) => (
          <View key={title} style={styles.slide}>
            <Picture width={64} height={89} />
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </PagedScroll>
      <View style={styles.bars}>
        {slides.map(({ title }, index) => (
          <View key={title} style={[styles.bar, index === current && styles.currentBar]} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pages: { width: WIDTH, height: 145, flexGrow: 0, flexShrink: 0 },
  slide: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: designColors.Gray[40],
  },
  texts: { flex: 1, gap: 4 },
  title: { ...appFontStyle.Body["15_SemiBold"], color: designColors.Gray[90] },
  text: { ...appFontStyle.Body["13_Regular"], color: designColors.Gray[75] },
  bars: { flexDirection: "row", justifyContent: "center", gap: 4, marginTop: 12 },
  bar: { width: 12, height: 2, backgroundColor: designColors.Gray[50] },
  currentBar: { backgroundColor: designColors.Gray[90] },
});
