/*
 * Draws a brand page's bar in two layers whose balance follows the list's scroll position. The
 * white icons stay fully drawn at the bottom, while the black icons, the white ground and the
 * brand's name share one opacity above them. That opacity comes from `scroll`, which the page's
 * list must move, and from the same height rule that sizes the banner.
 */
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  BtnHeaderBackBlack,
  BtnHeaderBackWhite,
  BtnHeaderLikeBlackNormal,
  BtnHeaderLikeBlackSelected,
  BtnHeaderLikeWhiteNormal,
  BtnHeaderLikeWhiteSelected,
} from "@/assets/icons/header";
import { bannerHeight } from "@/features/brands/page/banner/bannerLayout";
import { useBrandHeart } from "@/features/brands/page/useBrandHeart";
import { hasNotch } from "@/platform/device";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { useGoBack } from "@/ui/header/useGoBack";
import { PressArea } from "@/ui/press/PressArea";

/**
 * Height of the bar below the top inset. The name fills it exactly: 22 of minimum height plus two
 * margins of 16.5 make 55.
 */
const BAR_HEIGHT = 55;

interface BrandEndHeaderProps {
  designerId: string;
  scroll: Animated.Value;
}

/** Transparent over the banner. Fades to a white bar while the banner scrolls off-screen. */
export function BrandEndHeader({ designerId, scroll }: BrandEndHeaderProps) {
  const { designerData, onPressHeart } = useBrandHeart(designerId);
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();

  // Reaches 1 just before the banner's lower edge meets the bar. With a width of 400, a picture
  // and an inset of 40, the range ends at 360 - 40 - 55 - 1 = 264, so a scroll of 132 gives 0.5.
  // `Math.max` keeps the range increasing when the banner is barely taller than the bar.
  const opacity = scroll.interpolate({
    inputRange: [0, Math.max(1, bannerHeight(width, designerData?.bannerImage?.urlW1XH1) - top - BAR_HEIGHT - 1)],
    outputRange: [0, 1],
    extrapolate: "clamp",
  });
  // On Android without a notch, the white ground starts below the inset and leaves the status
  // bar's strip uncovered.
  const coversStatusBar = hasNotch() || Platform.OS !== "android";
  const isFollowed = designerData?.isFollowed ?? false;

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Animated.View style={[styles.ground, { opacity, top: coversStatusBar ? 0 : top }]} />
      <PressArea kind="back" label="뒤로 가기" reach={12} onPress={goBack}>
        <BtnHeaderBackWhite />
        <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
          <BtnHeaderBackBlack />
        </Animated.View>
      </PressArea>
      <Animated.Text role="heading" numberOfLines={1} style={[styles.name, { opacity }]}>
        {designerData?.name}
      </Animated.Text>
      <PressArea role="switch" aria-checked={isFollowed} label="관심 브랜드" reach={10} onPress={onPressHeart}>
        {isFollowed ? <BtnHeaderLikeWhiteSelected /> : <BtnHeaderLikeWhiteNormal />}
        <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
          {isFollowed ? <BtnHeaderLikeBlackSelected /> : <BtnHeaderLikeBlackNormal />}
        </Animated.View>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: "absolute",
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 11,
    paddingRight: 20,
  },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  name: {
    ...fonts.label.bold16,
    flex: 1,
    minHeight: 22,
    marginVertical: (BAR_HEIGHT - 22) / 2,
    marginLeft: 25,
    marginRight: 16,
    textAlign: "center",
    color: colors.black,
  },
});
