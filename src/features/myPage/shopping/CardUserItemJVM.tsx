import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import { CardHeart } from "@/features/items/card/CardHeart";
import { ItemPicture } from "@/features/items/card/ItemPicture";
import { useIsFollowed } from "@/features/items/follow/useIsFollowed";
import { useItemFollow } from "@/features/items/follow/useItemFollow";
import { GradeBox } from "@/features/items/marks/ConditionBadge";
import { CornerBadge } from "@/features/items/marks/CornerBadge";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { itemProperties } from "@/features/items/opening/itemEvents";
import { useMoveToScreenProductDetail } from "@/features/items/opening/useMoveToScreenProductDetail";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { thumbnailDesignerName, thumbnailImageUrl, thumbnailItemName } from "@/ui/format/image";
import { convertPriceNumberToKorean } from "@/ui/format/number";
import { PressArea } from "@/ui/press/PressArea";

const screen = EnumAmplitudeReferral.MyMain;

function eventOf(item: ItemDto) {
  return {
    screen,
    item_id: item.id,
    designer: item.product?.designers[0]?.name ?? item.designer?.name,
    category: item.product?.categories[0]?.nameTag,
    condition: item.condition,
  };
}

/** The small item card in the page's horizontal lists. */
export const CardUserItemJVM = withErrorBoundary(function CardUserItemJVM({
  item,
  width,
}: {
  item: ItemDto;
  width: number;
}) {
  const openItem = useMoveToScreenProductDetail();
  const followItem = useItemFollow();
  const isFollowed = useIsFollowed(item.id, item.isFollowed);
  const isPartners = isExternalItemSeller(item.sellerId);
  const isOwn = useReactiveVar(userVar)?.id === item.sellerId;

  function open() {
    const amplitudeEvent = {
      event_id: EnumBrazeEventIds.TapItemThumbnail,
      ...itemProperties(item),
      ...eventOf(item),
      product_name: item.product?.name,
    };
    openItem({ itemId: item.id, itemDtoData: item, amplitudeReferral: screen, amplitudeEvent });
  }

  return (
    <View style={{ width }}>
      <PressArea onPress={open}>
        <ItemPicture itemId={item.id} url={thumbnailImageUrl(item)} width={width}>
          <PartnerTag sellerId={item.sellerId} />
          <CornerBadge badgeImageUri={item.badges?.[0]?.image?.origin?.source} isConsignment={item.isConsignment} />
        </ItemPicture>
        <Text numberOfLines={1} style={styles.designer}>
          {thumbnailDesignerName(item)}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {thumbnailItemName(item)}
        </Text>
        <View style={styles.priceRow}>
          {!isPartners && <GradeBox condition={item.condition} />}
          <Text numberOfLines={1} style={styles.price}>
            {convertPriceNumberToKorean(item.priceAmount?.amount)}원
          </Text>
        </View>
      </PressArea>
      {!isOwn && !isPartners && (
        <CardHeart
          key={item.id}
          name={thumbnailItemName(item)}
          isFollowed={isFollowed}
          onPress={() => followItem({ itemId: item.id, follow: !isFollowed, amplitudeEvent: eventOf(item) })}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  designer: { ...fonts.card.b12, marginTop: 8, color: colors.black },
  name: { ...fonts.card.l13, marginTop: 3, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 5 },
  price: { ...fonts.card.b13, flexShrink: 1, color: colors.gray.gray900 },
});
