import { StyleSheet, Text, View } from "react-native";
import { ImageItemInfo } from "@/features/orders/cards/ImageItemInfo";
import type { Order } from "@/features/orders/order";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { thumbnailItemName } from "@/ui/format/image";
import { formatPrice } from "@/ui/format/number";
import { DesignersNameText } from "@/ui/payment/DesignersNameText";
import { Conditions } from "@/ui/picture/Conditions";

export function OrderedItem({ item, isCancelled }: { item: Order["item"]; isCancelled?: boolean }) {
  return (
    <View style={styles.row}>
      <ImageItemInfo source={item.thumbnailImage?.urlW1XH1} isCancelled={isCancelled} />
      <View style={styles.texts}>
        <DesignersNameText designers={item.product?.designers ?? item.designers} textSize="small" />
        <Text numberOfLines={2} style={styles.name}>
          {thumbnailItemName({ name: item.name, subName: item.subName ?? "" })}
        </Text>
        <View style={styles.priceRow}>
          <Conditions condition={item.condition} />
          <Text style={styles.price}>{formatPrice(item.price)}원</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  texts: { flex: 1, justifyContent: "center" },
  name: { ...fonts.body.l14, color: colors.gray.gray700 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 6 },
  price: { ...fonts.label.bold15, color: colors.gray.gray900 },
});
