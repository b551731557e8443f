import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  sellerReview_1,
  sellerReview_3,
  sellerReview_5,
  sellerReview_7,
} from "@/assets/images/consignment/sellerReviews";
import { ConsignmentSellBottomSheet } from "@/features/consignment/apply/ConsignmentSellBottomSheet";
import { BestSellReviewSection } from "@/features/consignment/landing/BestSellReviewSection";
import { Hero } from "@/features/consignment/landing/Hero";
import { InstructionSection } from "@/features/consignment/landing/InstructionSection";
import { QuickSaleReasonSection } from "@/features/consignment/landing/QuickSaleReasonSection";
import { QuickSaleStatsSection } from "@/features/consignment/landing/QuickSaleStatsSection";
import { SellerBenefits } from "@/features/consignment/landing/SellerBenefits";
import { FAQSection } from "@/features/faq/FAQSection";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { NOTION_FAQ } from "@/navigation/links/webPages";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { VeskHeader } from "@/ui/header/VeskHeader";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

const reviews = [sellerReview_1, sellerReview_3, sellerReview_5, sellerReview_7];

/** The scroll position from which the graph is visible. */
const GRAPH_OFFSET = 60;

/** Explains the consignment service and lets the seller apply for it. */
export function ScreenVeskCommission() {
  const navigation = useNavigation();
  const applicationSheet = useRef<SheetHandle>(null);
  const [showGraphAnimation, setShowGraphAnimation] = useState(false);

  return (
    <VeskRootView style={styles.toBottomEdge}>
      <VeskHeader type="screen" title="베스크위탁" />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          if (!showGraphAnimation && nativeEvent.contentOffset.y > GRAPH_OFFSET) setShowGraphAnimation(true);
        }}
      >
        <Hero />
        <QuickSaleStatsSection showGraphAnimation={showGraphAnimation} />
        <QuickSaleReasonSection />
        <SellerBenefits />
        <InstructionSection />
        <BestSellReviewSection
          reviewImages={reviews}
          titleViewStyle={styles.reviews}
          titleStyle={appFontStyle.Title["20_SemiBold"]}
        />
        <View style={styles.questions}>
          <FAQSection />
        </View>
        <View style={styles.allQuestions}>
          <VeskButton
            text="자주 묻는 질문 모두 보기"
            sizeType="XLarge"
            colorType="Gray"
            onPress={() => handleOpenBottomWebview(NOTION_FAQ, "자주 묻는 질문")}
          />
        </View>
      </ScrollView>
      <ApplyRow onPress={() => applicationSheet.current?.present()} />
      <ConsignmentSellBottomSheet bottomSheetRef={applicationSheet} onPressApplyButtonCallback={navigation.goBack} />
    </VeskRootView>
  );
}

function ApplyRow({ onPress }: { onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.apply, { bottom: 20 + bottom }]}>
      <VeskButton text="위탁판매 신청하기" sizeType="XXLarge" colorType="Black" onPress={onPress} />
      <View style={styles.badge}>
        <Text style={styles.badgeText}>EVENT</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  toBottomEdge: { paddingBottom: 0 },
  reviews: { marginTop: 40 },
  questions: { marginTop: 64 },
  allQuestions: { flexDirection: "row", marginTop: 24, marginHorizontal: 24, marginBottom: 180 },
  apply: { position: "absolute", left: 24, right: 24, flexDirection: "row", paddingTop: 18, pointerEvents: "box-none" },
  badge: {
    position: "absolute",
    top: 8,
    right: 20,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: designColors.Red[50],
    pointerEvents: "none",
  },
  badgeText: { ...appFontStyle.Caption["10_SemiBold"], color: designColors.BW[0] },
});
