/*
 * Composes the selling page from the sell buttons, reviews and FAQ, with the sheets as siblings of
 * the scroll view so that they do not scroll with it. Consignment is handled here by presenting a
 * sheet through its ref, whereas direct sale is left to the parent. The page also returns to its
 * top whenever it goes out of view.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import * as reviews from "@/assets/images/consignment/sellerReviews";
import { EnumScreenNames } from "@/config/screenNames";
import { ConsignmentSellBottomSheet } from "@/features/consignment/apply/ConsignmentSellBottomSheet";
import { BestSellReviewSection } from "@/features/consignment/landing/BestSellReviewSection";
import { FAQSection } from "@/features/faq/FAQSection";
import { SellButtonSection } from "@/features/selling/tab/SellButtonSection";
import { useSellMainScroll } from "@/features/selling/tab/useSellMainScroll";
import { WelcomeSheet } from "@/features/selling/welcome/WelcomeSheet";
import { THE_FAQ } from "@/navigation/links/webPages";
import { linkNavigator } from "@/routes/linkNavigator";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { VeskButton } from "@/ui/button/VeskButton";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

const reviewImages = [
  reviews.sellerReview_1,
  reviews.sellerReview_2,
  reviews.sellerReview_3,
  reviews.sellerReview_4,
  reviews.sellerReview_5,
  reviews.sellerReview_6,
  reviews.sellerReview_7,
  reviews.sellerReview_8,
];

/** The page with the two ways of selling, reviews and the FAQ. */
export function SellTab({ isShown, onPressDirect }: { isShown: boolean; onPressDirect: () => void }) {
  const { push } = linkNavigator(useFrontNavigation());
  const page = useRef<ScrollView>(null);
  const consignmentSheet = useRef<SheetHandle>(null);
  // Both conditions are needed: isShown stays true when another screen takes the focus, and the
  // screen stays focused when the seller switches to the drafts.
  const isVisible = useIsFocused() && isShown;

  // This scroll to the top is animated, unlike the one in the effect below, because the seller is
  // meant to see it.
  useSellMainScroll(() => page.current?.scrollTo({ y: 0 }), isShown);
  // The page stays mounted while hidden and would otherwise keep its position. Resetting it on the
  // way out, without animation, means that it is already at the top when the seller comes back.
  useEffect(() => {
    if (!isVisible) page.current?.scrollTo({ y: 0, animated: false });
  }, [isVisible]);

  return (
    <>
      <ScrollView ref={page} showsVerticalScrollIndicator={false}>
        <SellButtonSection
          onPressConsignment={() => consignmentSheet.current?.present()}
          onPressDirect={onPressDirect}
        />
        <View style={styles.reviews}>
          <BestSellReviewSection reviewImages={reviewImages} isShown={isShown} />
        </View>
        <FAQSection />
        <View style={styles.more}>
          <VeskButton
            text="자주 묻는 질문 모두 보기"
            sizeType="XLarge"
            colorType="Gray"
            onPress={() => push(EnumScreenNames.ScreenCommonWebView, { path: THE_FAQ })}
          />
        </View>
      </ScrollView>
      <ConsignmentSellBottomSheet bottomSheetRef={consignmentSheet} />
      <WelcomeSheet />
    </>
  );
}

const styles = StyleSheet.create({
  reviews: { paddingBottom: 48 },
  more: { flexDirection: "row", paddingTop: 24, paddingHorizontal: 24, paddingBottom: 80 },
});
