import { useIsFocused } from "@react-navigation/native";
import { memo } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import type { ReviewPicture } from "@/assets/images/consignment/sellerReviews";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenWidth } from "@/tokens/screenSize";
import { SwipedPages } from "@/ui/carousel/SwipedPages";

interface BestSellReviewSectionProps {
  reviewImages: ReviewPicture[];
  titleViewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** False while another tab of the screen is shown. */
  isShown?: boolean;
}

const SIDE = 24;
const PICTURE = { width: 260, height: 320 };
const GAP = 8;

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
      <SwipedPages
        width={PICTURE.width + GAP}
        height={PICTURE.height}
        inset={SIDE}
        autoplayMs={isVisible ? 3000 : undefined}
        autoplaySlideMs={800}
        style={styles.strip}
      >
        {reviewImages.map(({ Picture, label }) => (
          <View key={label} accessible role="img" aria-label={label} style={PICTURE}>
            <Picture />
          </View>
        ))}
      </SwipedPages>
    </View>
  );
});

const styles = StyleSheet.create({
  titleView: { paddingTop: 24, paddingBottom: 20, paddingHorizontal: SIDE },
  title: { ...appFontStyle.Title["18_SemiBold"], color: designColors.Gray[90] },
  strip: { width: screenWidth },
});
