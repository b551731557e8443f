import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import type { ScreenName } from "@/config/screenNames";
import { CardCounters } from "@/features/items/card/CardCounters";
import { CardPress } from "@/features/items/card/CardPress";
import { DiscountRow } from "@/features/items/card/DiscountRow";
import { FollowHeart } from "@/features/items/card/FollowHeart";
import { ItemDtoPicture } from "@/features/items/card/ItemDtoPicture";
import type { FollowCallback } from "@/features/items/follow/useItemFollow";
import { isSoldWithItem } from "@/features/items/isSoldWithItem";
import { GradeBox } from "@/features/items/marks/ConditionBadge";
import { CornerBadge } from "@/features/items/marks/CornerBadge";
import { ItemStatusBadgeSmall } from "@/features/items/marks/ItemStatusBadgeSmall";
import { ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { thumbnailDesignerName, thumbnailItemName } from "@/ui/format/image";
import { transCommaNumber, won } from "@/ui/format/number";
import { parseMargin, parsePadding } from "@/ui/layout/boxSides";

export interface DetailedCardProps {
  item: ItemDto;
  /** The screen of the card, for analytics and for the page that it opens. */
  amplitudeReferral?: EventProperties["screen"];
  previousScreen?: ScreenName;
  blockId?: string;
  campaign?: string;
  /** Runs after a follow or unfollow, for lists that keep their own copy of the items. */
  followCallback?: FollowCallback;
  /** The card's width. */
  size?: number;
  /** Such as "0px 2px 0px 8px;". */
  cardMargin?: string;
  cardItemPadding?: string;
  /** Whether the counts and the badges are shown. */
  visibleBadge?: boolean;
}

interface Layout {
  nameLines: number;
  belowName: number;
  aboveCounters: number;
}

interface DetailedCardBaseProps extends DetailedCardProps {
  layout: Layout;
  cardItemPadding: string;
  deckId?: string;
  additionalEventParams?: Partial<EventProperties>;
}

/** The base of the cards with full prices and counts. `layout` holds the differences between its two variants. */
export function DetailedCard({ item, layout, visibleBadge = true, ...props }: DetailedCardBaseProps) {
  const window = useWindowDimensions();
  const width = props.size ?? window.width / 2 - 15;
  const isPartners = isExternalItemSeller(item.sellerId);
  const price = item.priceAmount?.amount;

  return (
    <View style={[{ width }, parseMargin(props.cardMargin)]}>
      <CardPress
        item={item}
        amplitudeReferral={props.amplitudeReferral}
        previousScreen={props.previousScreen}
        blockId={props.blockId}
        campaign={props.campaign}
        additionalEventParams={props.additionalEventParams}
      >
        <ItemDtoPicture item={item} width={width}>
          <CornerBadge
            deckId={props.deckId}
            badgeImageUri={item.badges?.[0]?.image?.origin?.source}
            isConsignment={item.isConsignment}
          />
          {isSoldWithItem(item.status) && <ItemStatusBanner type="isSold" text="거래완료" />}
        </ItemDtoPicture>
        <View style={parsePadding(props.cardItemPadding)}>
          <Text numberOfLines={1} style={styles.designer}>
            {thumbnailDesignerName(item)}
          </Text>
          <Text numberOfLines={layout.nameLines} style={[styles.name, { marginBottom: layout.belowName }]}>
            {thumbnailItemName(item)}
          </Text>
          <View style={styles.priceRow}>
            {!isPartners && <GradeBox condition={item.condition} />}
            {price ? <Text style={styles.price}>{won(price)}</Text> : null}
          </View>
          {item.originPriceAmount && item.discountPercentage ? (
            <DiscountRow
              percentage={item.discountPercentage}
              before={transCommaNumber(item.originPriceAmount.amount ?? 0)}
            />
          ) : null}
          {visibleBadge && (
            <>
              <CardCounters item={item} style={{ marginTop: layout.aboveCounters }} />
              <ItemStatusBadgeSmall
                marginTop={8}
                isSeeAndBuy={item.isSeeAndBuy}
                isDeliveryFromVesk={item.isDeliveryFromVesk}
                isInspected={item.isInspected}
                isNoBuyerCommission={item.isNoBuyerCommission}
              />
            </>
          )}
        </View>
      </CardPress>
      <FollowHeart
        item={item}
        amplitudeReferral={props.amplitudeReferral}
        blockId={props.blockId}
        followCallback={props.followCallback}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  designer: { ...fonts.card.m13, color: colors.black },
  name: { ...fonts.card.l13, color: colors.gray.gray800, marginTop: 2 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 16 },
  price: { ...fonts.card.b13, color: colors.gray.gray900 },
});
