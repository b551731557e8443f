import { StyleSheet, Text, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { DeliveryStatusStep } from "@/features/orders/progress/steps";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface CardDeliveryTooltipProps {
  item: DeliveryStatusStep;
  searchInvoice?: () => void;
}

/** Shown below a reached step: a tag, or a link that tracks the parcel. */
export function CardDeliveryTooltip({ item, searchInvoice }: CardDeliveryTooltipProps) {
  const { active, status, type, color = colors.blue.blue700 } = item;
  if (!active || !status) return null;

  if (type !== "tooltip") {
    return (
      <PressArea reach={{ top: 14, bottom: 14, right: 8 }} style={styles.link} onPress={searchInvoice}>
        <Text style={styles.linkText}>{status}</Text>
      </PressArea>
    );
  }
  return (
    <View style={styles.tag}>
      <Svg width={6} height={5} viewBox="0 0 6 5">
        <Path d="M0 0l6 5H0z" fill={color} />
      </Svg>
      <View style={[styles.box, { backgroundColor: color }]}>
        <Text style={styles.tagText}>{status}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { marginTop: 12 },
  linkText: { ...fonts.bodyText.medium12, color: colors.black, textDecorationLine: "underline" },
  tag: { marginTop: 4 },
  box: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 2, borderTopLeftRadius: 0 },
  tagText: { ...fonts.body.s11, color: colors.white },
});
