import { StyleSheet, Text, View } from "react-native";
import { IconInfo14Gray } from "@/assets/icons/notices";
import { priceStyles } from "@/features/orders/cards/prices";
import { type CommissionData, commissionTexts } from "@/features/orders/seller/price/commissionTexts";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Tooltip } from "@/ui/tooltip/Tooltip";

export function DescCommissionPrice({ purchase }: { purchase: CommissionData }) {
  const { commission, isStruck, discount } = commissionTexts(purchase);
  const rate = purchase.item.sellerCommissionRate ?? 0;

  return (
    <View style={styles.lines}>
      <View style={priceStyles.row}>
        <View style={styles.label}>
          <Text style={priceStyles.label}>판매 수수료</Text>
          <Tooltip
            title={`거래 중개, 고객센터 운영 등 제반 서비스 이용에 따른 판매 수수료(${rate}%)가 부과됩니다. (VAT 별도)`}
            tooltipAlignment="start"
            reach={{ top: 15, right: 15, bottom: 15, left: 40 }}
          >
            <IconInfo14Gray />
          </Tooltip>
        </View>
        <Text style={[priceStyles.value, isStruck && priceStyles.struck]}>{commission}</Text>
      </View>
      {discount && (
        <View style={styles.discount}>
          <Text style={styles.badge}>{discount.badge}</Text>
          <Text style={priceStyles.label}>{discount.net}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 4, marginBottom: 8 },
  label: { flexDirection: "row", alignItems: "center", gap: 4 },
  discount: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 6 },
  badge: {
    ...fonts.body.m11,
    paddingHorizontal: 4,
    paddingVertical: 2,
    color: colors.red.red800,
    backgroundColor: colors.red.red100,
  },
});
