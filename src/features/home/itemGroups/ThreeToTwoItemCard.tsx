import { StyleSheet, Text, View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { CardPress } from "@/features/items/card/CardPress";
import { DiscountRow } from "@/features/items/card/DiscountRow";
import { FollowHeart } from "@/features/items/card/FollowHeart";
import { GradeBox } from "@/features/items/card/GradeBox";
import { ItemPicture } from "@/features/items/card/ItemPicture";
import { useChosenFollow } from "@/features/items/follow/useIsFollowed";
import { isSoldWithItem } from "@/features/items/isSoldWithItem";
import { CornerMark } from "@/features/items/marks/CornerMark";
import { ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { thumbnailDesignerName, thumbnailImageUrl, thumbnailItemName } from "@/ui/format/image";
import { convertPriceNumberToKorean } from "@/ui/format/number";

interface ThreeToTwoItemCardProps extends Omit<GridItemsProps, "itemGroup" | "refreshing"> {
  item: ItemDto;
  width: number;
}

/** The small card of the carousel that shows three items in each of two rows. */
export function ThreeToTwoItemCard({
  item,
  width,
  deckId,
  blockId,
  campaign,
  amplitudeReferral,
}: ThreeToTwoItemCardProps) {
  const chosen = useChosenFollow(item.id);

  return (
    <View style={{ width }}>
      <CardPress
        item={item}
        amplitudeReferral={amplitudeReferral}
        previousScreen={EnumScreenNames.ScreenHome}
        blockId={blockId}
        campaign={campaign ?? blockId}
      >
        <ItemPicture
          itemId={item.id}
          address={thumbnailImageUrl(item)}
          width={width}
          squareSide={item.hasOldThumbnail ? Math.floor(width - 24) : undefined}
        >
          <PartnerTag sellerId={item.sellerId} />
          <CornerMark
            deckId={deckId}
            badgeImageUri={item.badges[0]?.image?.origin?.source}
            isConsignment={item.isConsignment}
          />
          {isSoldWithItem(item.status) && <ItemStatusBanner type="isSold" text="거래완료" />}
        </ItemPicture>
        <Text numberOfLines={2} style={styles.designer}>
          {thumbnailDesignerName(item)}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {thumbnailItemName(item)}
        </Text>
        <View style={styles.priceRow}>
          {!isExternalItemSeller(item.sellerId) && <GradeBox condition={item.condition} />}
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.price}>
            {convertPriceNumberToKorean(item.priceAmount?.amount)}원
          </Text>
        </View>
        {item.discountPercentage !== 0 && (
          <DiscountRow
            percentage={Math.floor(item.discountPercentage)}
            before={convertPriceNumberToKorean(item.originPriceAmount?.amount)}
          />
        )}
      </CardPress>
      <FollowHeart item={item} isFollowdProps={chosen} amplitudeReferral={amplitudeReferral} blockId={blockId} />
    </View>
  );
}

const styles = StyleSheet.create({
  designer: { ...fonts.card.b11, marginTop: 6, color: colors.black },
  name: { fontFamily: "Pretendard-Regular", fontSize: 12, lineHeight: 16, marginTop: 2, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, height: 16, marginTop: 4 },
  price: { ...fonts.card.b13, flexShrink: 1, color: colors.gray.gray900 },
});
