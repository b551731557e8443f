import { useIsFocused } from "@react-navigation/native";
import { memo } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { Carousel } from "react-native-reanimated-carousel";
import type { ReviewPicture } from "@/assets/images/consignment/sellerReviews";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenWidth } from "@/tokens/screenSize";
import { allowVerticalScrolling } from "@/ui/carousel/allowVerticalScrolling";

interface BestSellReviewSectionProps {
  reviewImages: ReviewPicture[];
  titleViewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** False while another tab of the screen is shown. */
  isShown?: boolean;
}

const slide = { type: "timing", duration: 800 } as const;

/** Seller reviews in a carousel that plays automatically. */
export const BestSellReviewSection = memo(function BestSellReviewSection(props: BestSellReviewSectionProps) {
  const { reviewImages, titleViewStyle, titleStyle, isShown = true } = props;
  const isVisible = useIsFocused() && isShown;
  return (
    <View>
      <View style={[styles.titleView, titleViewStyle]}>
        <Text role="heading" style={[styles.title, titleStyle]}>
          판매자 후기
        </Text>
      </View>
      <GestureHandlerRootView style={styles.strip}>
        <Carousel
          data={reviewImages}
          itemSize={268}
          loop
          autoplay={isVisible}
          autoplayInterval={3000}
          animation={slide}
          renderWindowSize={reviewImages.length}
          onConfigurePanGesture={allowVerticalScrolling}
          style={styles.strip}
          renderItem={({ item: { Picture, label } }) => (
            <View accessible role="img" aria-label={label} style={styles.picture}>
              <Picture />
            </View>
          )}
        />
      </GestureHandlerRootView>
    </View>
  );
});

const styles = StyleSheet.create({
  titleView: { paddingTop: 24, paddingBottom: 20, paddingHorizontal: 24 },
  title: { ...appFontStyle.Title["18_SemiBold"], color: designColors.Gray[90] },
  strip: { width: screenWidth, height: 320 },
  picture: { width: 260, marginLeft: 24 },
});
