import { StyleSheet, Text, View } from "react-native";
import { nameLineOf } from "@/features/reviews/form/reviewedItem";
import type { ReviewedItem } from "@/state/writing/reviewPost";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { getDesignerName } from "@/ui/format/designer";
import { ServerImage } from "@/ui/picture/ServerImage";

export function ReviewItemCard({ item }: { item: ReviewedItem }) {
  return (
    <View style={styles.card}>
      <View style={styles.box}>
        <ServerImage source={item.thumbnailImage?.url} style={styles.thumbnail} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.brand}>
          {getDesignerName(item.product?.designers ?? item.designers)}
        </Text>
        <Text style={styles.name}>{nameLineOf(item)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.gray300,
  },
  box: { width: 56, height: 56, alignItems: "center", justifyContent: "center", backgroundColor: colors.gray.gray200 },
  thumbnail: { width: 40.7, height: 40.7 },
  texts: { flex: 1, gap: 2 },
  brand: { ...fonts.body.b14, color: colors.gray.gray900 },
  name: { ...fonts.body.l14, color: colors.gray.gray700 },
});
