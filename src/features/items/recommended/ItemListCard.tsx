import { memo } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import { DiscountRow } from "@/features/items/card/DiscountRow";
import { FollowHeart } from "@/features/items/card/FollowHeart";
import { GradeBox } from "@/features/items/card/GradeBox";
import { ItemPicture } from "@/features/items/card/ItemPicture";
import { useChosenFollow } from "@/features/items/follow/useIsFollowed";
import { isSoldWithItem } from "@/features/items/isSoldWithItem";
import { CornerMark } from "@/features/items/marks/CornerMark";
import { ItemStatusBadgeSmall } from "@/features/items/marks/ItemStatusBadgeSmall";
import { ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { tapItemThumBrazeParams } from "@/features/items/opening/itemEvents";
import { useMoveToScreenProductDetail } from "@/features/items/opening/useMoveToScreenProductDetail";
import { cardWidth } from "@/features/items/recommended/cardsInRow";
import { colors } from "@/tokens/colors";
import { thumbnailDesignerName, thumbnailImageUrl, thumbnailItemName } from "@/ui/format/image";
import { convertPriceNumberToKorean } from "@/ui/format/number";

const OLD_THUMBNAIL = cardWidth - 24;

interface ItemListCardProps {
  item: ItemDto;
  /** Of the block in which the card stands. */
  title: string;
  listType: "basic" | "pagination";
  amplitudeReferral?: EventProperties["screen"];
  blockId?: string;
  campaign?: string;
}

/** The small card of recommended items. One without a photograph leaves its place empty. */
export const ItemListCard = memo(function ItemListCard(props: ItemListCardProps) {
  const { item } = props;
  const chosen = useChosenFollow(item.id);
  return (
    <View style={styles.cell}>
      {item.image?.origin?.source ? (
        <>
          <Card {...props} />
          <FollowHeart
            item={item}
            isFollowdProps={chosen}
            amplitudeReferral={props.amplitudeReferral}
            blockId={props.blockId}
          />
        </>
      ) : null}
    </View>
  );
});

function Card({ item, title, listType, amplitudeReferral, blockId, campaign = blockId }: ItemListCardProps) {
  const openItem = useMoveToScreenProductDetail();
  const isBasic = listType === "basic";

  function open() {
    const event = tapItemThumBrazeParams({ item, section: title, screen: EnumAmplitudeReferral.ItemPage, blockId });
    openItem({
      itemId: item.id,
      itemDtoData: item,
      previousScreen: EnumScreenNames.ScreenProductDetail,
      amplitudeEvent: { ...event, campaign },
      amplitudeReferral,
      section: title,
    });
  }

  return (
    <Pressable role="button" onPress={open}>
      <ItemPicture
        itemId={item.id}
        address={thumbnailImageUrl(item)}
        width={cardWidth}
        squareSide={item.hasOldThumbnail ? OLD_THUMBNAIL : undefined}
      >
        <PartnerTag sellerId={item.sellerId} />
        <CornerMark badgeImageUri={item.badges[0]?.image?.origin?.source} isConsignment={item.isConsignment} />
        {isSoldWithItem(item.status) && <ItemStatusBanner type="isSold" text="거래완료" />}
      </ItemPicture>
      <Text numberOfLines={1} style={styles.designer}>
        {thumbnailDesignerName(item)}
      </Text>
      <Text numberOfLines={isBasic ? 2 : 1} style={styles.name}>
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
      {isBasic && (
        <ItemStatusBadgeSmall
          marginTop={6}
          isSeeAndBuy={item.isSeeAndBuy}
          isInspected={item.isInspected}
          isDeliveryFromVesk={item.isDeliveryFromVesk}
          isNoBuyerCommission={item.isNoBuyerCommission}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { width: cardWidth + 7, paddingHorizontal: 3.5, paddingBottom: 20 },
  designer: { fontFamily: "Pretendard-Bold", fontSize: 11, lineHeight: 14, marginTop: 6, color: colors.black },
  name: { fontFamily: "Pretendard-Regular", fontSize: 12, lineHeight: 16, marginTop: 2, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, height: 16, marginTop: 4 },
  price: {
    flexShrink: 1,
    fontFamily: "Pretendard-Bold",
    fontSize: 13,
    lineHeight: 16,
    color: colors.gray.gray900,
  },
});
