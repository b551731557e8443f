import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { CardHeart } from "@/features/items/card/CardHeart";
import { DiscountRow } from "@/features/items/card/DiscountRow";
import { EntityPicture } from "@/features/items/card/EntityPicture";
import { ItemCounters } from "@/features/items/card/ItemCounters";
import { useFollow } from "@/features/items/follow/useFollow";
import { ItemStatusBadgeSmall } from "@/features/items/marks/ItemStatusBadgeSmall";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { entityDesignerName, entityTapProperties, isProductPageInFront } from "@/features/items/opening/entityTap";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import type { TapEvent } from "@/features/items/opening/useMoveToScreenProductDetail";
import { useMoveToScreenProductDetailWithEntity } from "@/features/items/opening/useMoveToScreenProductDetailWithEntity";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { transCommaNumber, won } from "@/ui/format/number";
import { Conditions } from "@/ui/picture/Conditions";
import { PressArea } from "@/ui/press/PressArea";

interface CardItemProps {
  item: ItemEntity;
  /** The width of the picture and of the texts. */
  size: number;
  /** The padding beside the content, such as "10px". */
  paddingLeft?: string;
  paddingRight?: string;
  /** Whether the heart and the counts are shown. */
  wish?: boolean;
  /** Extra properties for the card's analytics events. */
  amplitudeEvent?: TapEvent;
}

/** The two-column card for items from GraphQL. `CardItemDto` is for items from the gateway. */
export const CardItem = withErrorBoundary(function CardItem({
  item,
  size,
  wish = false,
  amplitudeEvent,
  ...insets
}: CardItemProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const openItem = useMoveToScreenProductDetailWithEntity();
  const { isFollow, followCount, handleFollow } = useFollow(item);
  const isPartners = isExternalItemSeller(item.seller?.id);
  const name = [item.name, item.subName].filter(Boolean).join(" ");

  function open() {
    if (isProductPageInFront(navigation)) return;
    openItem({
      itemId: item.id,
      itemEntity: item,
      amplitudeEvent: { ...entityTapProperties(item, isFollow), ...amplitudeEvent },
      amplitudeReferral: amplitudeEvent?.screen,
    });
  }

  return (
    <View
      style={[
        styles.card,
        { paddingLeft: parsePixels(insets.paddingLeft), paddingRight: parsePixels(insets.paddingRight) },
      ]}
    >
      <View style={{ width: size }}>
        <PressArea onPress={open}>
          <EntityPicture item={item} width={size} />
          <Text numberOfLines={1} style={styles.designer}>
            {entityDesignerName(item)}
          </Text>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <View style={styles.priceRow}>
            {!isPartners && (
              <View style={styles.grade}>
                <Conditions condition={item.condition} />
              </View>
            )}
            <Text style={styles.price}>{won(item.price)}</Text>
          </View>
          {item.originPrice ? (
            <DiscountRow percentage={item.discountPercentage} before={transCommaNumber(item.originPrice)} />
          ) : null}
          {wish && (
            <ItemCounters
              chats={item.occuredChatCount}
              follows={followCount}
              views={item.viewCount}
              style={styles.counters}
            />
          )}
          <ItemStatusBadgeSmall
            marginTop={8}
            isDeliveryFromVesk={item.isDeliveryFromVesk}
            isInspected={item.isInspected}
            isNoBuyerCommission={item.isNoBuyerCommission}
          />
        </PressArea>
        {wish && !isPartners && (
          <CardHeart key={item.id} name={name} isFollowed={isFollow} onPress={() => handleFollow(amplitudeEvent)} />
        )}
      </View>
    </View>
  );
});

function parsePixels(length?: string) {
  return Number.parseFloat(length ?? "0");
}

const styles = StyleSheet.create({
  card: { paddingTop: 10, paddingBottom: 16 },
  designer: { ...fonts.card.m13, marginTop: 10, color: colors.black },
  name: { ...fonts.card.l13, marginTop: 2, marginBottom: 8, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 6 },
  grade: {
    width: 16,
    height: 16,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: colors.gray.gray200,
  },
  price: { ...fonts.card.b13, color: colors.gray.gray900 },
  counters: { marginTop: 10 },
});
