import { StyleSheet, Text, View } from "react-native";
import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";
import { ConditionBadge } from "@/features/items/marks/ConditionBadge";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { transCommaNumber, won } from "@/ui/format/number";

const { CANCELED, FAKE, PAID, SOLD, SOLD_EXTERNAL } = ItemDto_Status;
const unavailableStatuses: readonly number[] = [CANCELED, FAKE, PAID, SOLD, SOLD_EXTERNAL];

/** The condition, the price and the discount. */
export function ItemPrice({ item }: { item: ItemDto }) {
  const { discountPercentage, originPriceAmount } = item;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {!isExternalItemSeller(item.sellerId) && (
          <View style={styles.grade}>
            <ConditionBadge condition={item.condition} size="medium" />
          </View>
        )}
        <Text style={[styles.price, unavailableStatuses.includes(item.status) && styles.struck]}>
          {transCommaNumber(item.priceAmount?.amount ?? 0)}
        </Text>
        <Text style={styles.unit}>원</Text>
      </View>
      {discountPercentage !== 0 && (
        <View style={styles.row}>
          <Text style={styles.discount}>{discountPercentage}%</Text>
          {originPriceAmount && <Text style={styles.before}>{won(originPriceAmount.amount)}</Text>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1, gap: 2 },
  row: { flexDirection: "row", alignItems: "center" },
  grade: { marginRight: 6, borderRadius: 2, backgroundColor: colors.gray.gray200 },
  price: { ...fonts.label.bold20, color: colors.gray.gray900 },
  struck: { textDecorationLine: "line-through" },
  unit: { ...fonts.bodyText.medium16, marginLeft: 1, color: colors.gray.gray900 },
  discount: { ...fonts.label.bold14, marginRight: 6, color: colors.red.red800 },
  before: { ...fonts.bodyText.regular14, color: colors.gray.gray600, textDecorationLine: "line-through" },
});
