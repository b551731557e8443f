import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";

interface ItemStatusBadgeSmallProps {
  isInspected?: boolean | null;
  isNoBuyerCommission?: boolean | null;
  isSeeAndBuy?: boolean | null;
  isDeliveryFromVesk?: boolean | null;
  largeBadge?: boolean;
  marginTop?: number;
  marginBottom?: number;
}

/** Shows at most one badge for inspection or fee and one for delivery. */
export const ItemStatusBadgeSmall = memo(function ItemStatusBadgeSmall(props: ItemStatusBadgeSmallProps) {
  const { marginTop, marginBottom, largeBadge = false } = props;
  const assurance = (props.isInspected && "검수완료") || (props.isNoBuyerCommission && "수수료 무료");
  const delivery = props.isDeliveryFromVesk && "오늘출발";

  return (
    <View style={[styles.row, { marginTop, marginBottom }]}>
      {assurance ? <Chip text={assurance} isLarge={largeBadge} /> : null}
      {props.isSeeAndBuy ? <Chip text="바로배송" isLarge={largeBadge} isRed /> : null}
      {delivery && !props.isSeeAndBuy ? <Chip text={delivery} isLarge={largeBadge} /> : null}
    </View>
  );
});

function Chip({ text, isLarge, isRed = false }: { text: string; isLarge: boolean; isRed?: boolean }) {
  return (
    <Text style={[styles.chip, isLarge && styles.largeChip, isRed && styles.redChip]} numberOfLines={1}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 4 },
  chip: {
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 2,
    overflow: "hidden",
    fontFamily: "Pretendard-Medium",
    fontSize: 11,
    lineHeight: 14,
    textAlign: "center",
    color: colors.gray.gray900,
    backgroundColor: colors.gray.gray200,
  },
  largeChip: { fontSize: 12, lineHeight: 16 },
  redChip: { color: colors.red.red800, backgroundColor: colors.red.red100 },
});
