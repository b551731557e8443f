import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { memo, type ReactNode, useRef, useState } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { dhm } from "@/features/product/buttons/countdown";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { transCommaNumber } from "@/ui/format/number";
import { HiddenText } from "@/ui/heading/Heading";
import { useKeepToastsAbove } from "@/ui/overlay/toast/coveredHeight";
import { PressArea } from "@/ui/press/PressArea";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";
import { measureInWindow } from "@/ui/tooltip/measureInWindow";
import type { Rectangle } from "@/ui/tooltip/placeBubble";
import { TooltipBubble } from "@/ui/tooltip/TooltipBubble";

/** Includes the gap below the tooltip. */
const BUBBLE_HEIGHT = 66;

interface FloatingButtonAnimatedTooltipProps {
  sellingGetItemDetail: SellingGetItemDetailResult_Item;
  isSuppressed?: boolean;
  /** The button below the tooltip. */
  children: ReactNode;
}

/** A tooltip above the buy button with the benefits of signing up or of a first purchase. */
export const FloatingButtonAnimatedTooltip = memo(function FloatingButtonAnimatedTooltip(
  props: FloatingButtonAnimatedTooltipProps,
) {
  const lines = useBenefitLines(props.sellingGetItemDetail);
  const [isHidden, setIsHidden] = useState(false);
  const [anchor, setAnchor] = useState<Rectangle>();
  const isFocused = useIsFocused();
  const button = useRef<View>(null);
  const measure = () => measureInWindow(button.current, setAnchor);
  const isShown = lines !== null && anchor !== undefined && !isHidden && !props.isSuppressed;
  const { height: windowHeight } = useWindowDimensions();
  useKeepToastsAbove(isShown && isFocused ? windowHeight - anchor.y + BUBBLE_HEIGHT : 0);

  return (
    <View ref={button} style={styles.button} onLayout={measure}>
      {props.children}
      {isShown && (
        <Animated.View
          pointerEvents="box-none"
          style={[styles.layer, motion.bob, { animationPlayState: isFocused ? "running" : "paused" }]}
        >
          <TooltipBubble anchor={anchor} layer={anchor} placement="top" alignment="center" margin={10}>
            <PressArea onPress={() => setIsHidden(true)}>
              {lines}
              <HiddenText>닫기</HiddenText>
            </PressArea>
          </TooltipBubble>
        </Animated.View>
      )}
    </View>
  );
});

function useBenefitLines(detail: SellingGetItemDetailResult_Item): ReactNode {
  const { signUpBenefit, firstPurchaseCommissionRemainingPeriodBenefit: firstPurchase } = detail;
  const [benefitEndsAt] = useState(() => Date.now() + (firstPurchase?.remainingPeriod?.value ?? 0));
  const remaining = useCurrentLeftTime(benefitEndsAt);

  // Checked here, too, because the user may have signed in after the page was loaded.
  const isVisitor = !useReactiveVar(userVar)?.id;

  const points = signUpBenefit?.priceKrwAmount?.value;
  if (points && isVisitor) {
    return (
      <>
        <BenefitLine before="지금 가입 시" highlight=" 수수료 0원 " after="+" />
        <BenefitLine before="즉시 사용 가능한 포인트" highlight={` ${transCommaNumber(points)}P `} after="혜택" />
      </>
    );
  }
  if (remaining <= 0) return null;
  const amount = transCommaNumber(firstPurchase?.priceKrwAmount?.value ?? 0);
  const countdown = dhm(remaining);
  return (
    <>
      <BenefitLine before="지금 구매 시 수수료" highlight={` ${amount}원 `} after="무료" />
      {countdown ? <Text style={[styles.line, styles.countdown]}>({countdown})</Text> : null}
    </>
  );
}

function BenefitLine({ before, highlight, after }: { before: string; highlight: string; after: string }) {
  return (
    <Text style={styles.line}>
      {before}
      <Text style={styles.highlight}>{highlight}</Text>
      {after}
    </Text>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill },
  line: { ...fonts.bodyText.medium13, textAlign: "center", color: colors.gray.gray300 },
  highlight: { ...fonts.label.semiBold13, color: colors.red.red600 },
  countdown: { color: colors.gray.gray500 },
});

const motion = css.create({
  bob: {
    animationName: {
      "0%": { transform: [{ translateY: 4 }] },
      "50%": { transform: [{ translateY: 0 }] },
      "100%": { transform: [{ translateY: 4 }] },
    },
    animationDuration: "1200ms",
    animationIterationCount: "infinite",
    animationTimingFunction: "ease-out",
  },
});
