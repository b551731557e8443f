import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { COUPON_POLICY } from "@/navigation/links/webPages";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const rules = [
  "쿠폰 적용 시 한 주문, 한 상품에 한해서만 적용됩니다. (복수발급 쿠폰 제외)",
  "각 쿠폰은 사용 기한이 정해져 있습니다.",
  "주문 후 반품/환불/취소의 경우 사용하신 쿠폰은 소멸됩니다.",
  "쿠폰 적용 품목이 한정된 쿠폰은 해당 품목에서만 사용 가능합니다.",
  "할인/적립(%) 쿠폰은 적립금 할인 등을 제외한 실제 결제 금액에 적용됩니다.",
  "해당 상품에 대한 쿠폰은 해당 상품 구매시에만 사용 가능합니다.",
];

interface ContentsProps {
  /** The style of each row. */
  titleStyle?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /** Runs before the policy page opens, so that a sheet with this guide can close. */
  onOpenPolicy?: () => void;
}

export function CouponUsageGuideContents({ titleStyle, descriptionStyle, onOpenPolicy }: ContentsProps) {
  const text = [styles.text, descriptionStyle];

  function openPolicy() {
    onOpenPolicy?.();
    handleOpenBottomWebview(COUPON_POLICY, "쿠폰 정책");
  }

  return (
    <View style={styles.lines}>
      {rules.map((rule) => (
        <View key={rule} style={[styles.line, titleStyle]}>
          <Text style={text}>{"· "}</Text>
          <Text style={[text, styles.rest]}>{rule}</Text>
        </View>
      ))}
      <PressArea
        role="link"
        label="자세한 쿠폰 정책 확인하러 가기"
        style={[styles.line, titleStyle]}
        onPress={openPolicy}
      >
        <Text style={text}>{"· "}</Text>
        <Text style={[text, styles.rest, styles.link]}>자세한 쿠폰 정책 확인하러 가기</Text>
      </PressArea>
    </View>
  );
}

export function CouponUsageGuideSection({
  containerStyle,
  ...lines
}: ContentsProps & { containerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.section, containerStyle]}>
      <Text role="heading" style={styles.heading}>
        쿠폰 사용 안내
      </Text>
      <CouponUsageGuideContents {...lines} />
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  section: { gap: 12, padding: 20, backgroundColor: gray.gray100 },
  heading: { ...fonts.label.semiBold14, color: gray.gray800 },
  lines: { gap: 6 },
  line: { flexDirection: "row" },
  text: { ...fonts.bodyText.regular13, color: gray.gray600 },
  rest: { flex: 1 },
  link: { textDecorationLine: "underline" },
});
