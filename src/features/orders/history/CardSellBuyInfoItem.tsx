import { StyleSheet, Text, View } from "react-native";
import { ItemDto } from "@/api/protocol/records/item";
import { ItemCounters } from "@/features/items/card/ItemCounters";
import { ItemDtoPicture } from "@/features/items/card/ItemDtoPicture";
import { GradeBox } from "@/features/items/marks/ConditionBadge";
import { ItemStatusBadgeSmall } from "@/features/items/marks/ItemStatusBadgeSmall";
import { ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { VeskInspectionCompletedBadge } from "@/features/items/marks/VeskInspectionCompletedBadge";
import { bannerOf, type HistoryEntry } from "@/features/orders/history/historyEntry";
import { useOpenEntry } from "@/features/orders/history/useOpenEntry";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { thumbnailDesignerName, thumbnailItemName } from "@/ui/format/image";
import { won } from "@/ui/format/number";
import { PressArea } from "@/ui/press/PressArea";

export const CARD_WIDTH = (screenWidth - 20) / 2;

/** One entry of the purchase or sales history. A banner on the item shows the status. */
export const CardSellBuyInfoItem = withErrorBoundary(function CardSellBuyInfoItem({
  item: entry,
}: {
  item: HistoryEntry;
}) {
  const open = useOpenEntry();
  const item = entry.item ?? ItemDto.create();
  const banner = bannerOf(entry);
  const price = item.priceAmount?.amount;

  return (
    <PressArea style={styles.card} onPress={() => open(entry)}>
      <ItemDtoPicture item={item} width={CARD_WIDTH}>
        <VeskInspectionCompletedBadge isInspected={item.isConsignment} />
        {banner && <ItemStatusBanner {...banner} />}
      </ItemDtoPicture>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.designer}>
          {thumbnailDesignerName(item)}
        </Text>
        <Text numberOfLines={2} style={styles.name}>
          {thumbnailItemName(item)}
        </Text>
        <View style={styles.priceRow}>
          <GradeBox condition={item.condition} />
          {price ? <Text style={styles.price}>{won(price)}</Text> : null}
        </View>
        <ItemCounters chats={item.chattingRoomCount} follows={item.followCount} views={item.viewCount} />
        <ItemStatusBadgeSmall
          marginTop={8}
          isSeeAndBuy={item.isSeeAndBuy}
          isDeliveryFromVesk={item.isDeliveryFromVesk}
          isInspected={item.isInspected}
          isNoBuyerCommission={item.isNoBuyerCommission}
        />
      </View>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, marginHorizontal: 2 },
  texts: { paddingTop: 10, paddingHorizontal: 4, paddingBottom: 28 },
  designer: { ...fonts.card.m13, color: colors.black },
  name: { ...fonts.card.l13, marginTop: 2, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, marginVertical: 8 },
  price: { ...fonts.card.b13, color: colors.gray.gray900 },
});
