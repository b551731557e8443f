import { memo, type PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { ImgConsignmentTop } from "@/assets/images/consignment/landing";
import { useEntrance } from "@/features/consignment/landing/useEntrance";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenWidth } from "@/tokens/screenSize";

export const Hero = memo(function Hero() {
  return (
    <View>
      <ImgConsignmentTop width={screenWidth} height={520} />
      <View style={styles.words}>
        <FadeInUp delay={200}>
          <Text role="heading" style={styles.title}>
            {"베스크위탁은\n가장 빠른 판매를\n약속합니다."}
          </Text>
        </FadeInUp>
        <FadeInUp delay={600}>
          <Text style={styles.subtitle}>
            {
              "베스크 위탁은 상품 등록부터 배송까지\n모든 판매 절차를 대신해 드리는 서비스입니다.\n빠르고 안전하게, 베스크의 각 전문가들이 책임지고\n명품 판매를 도와드립니다."
            }
          </Text>
        </FadeInUp>
      </View>
    </View>
  );
});

function FadeInUp({ delay, children }: PropsWithChildren<{ delay: number }>) {
  const progress = useEntrance(true, delay, 400);
  const fadeInStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: 10 - 20 * progress.get() }],
  }));
  return <Animated.View style={fadeInStyle}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  words: { position: "absolute", top: 50, left: 24, right: 8, gap: 30 },
  title: { ...appFontStyle.Headline["32_SemiBoid"], color: designColors.BW[0] },
  subtitle: { ...appFontStyle.Body["15(Reading)_Regular"], color: designColors.BW[0] },
});
