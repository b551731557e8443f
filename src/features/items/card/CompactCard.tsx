import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import { CardCounters } from "@/features/items/card/CardCounters";
import { CardPress } from "@/features/items/card/CardPress";
import { DiscountRow } from "@/features/items/card/DiscountRow";
import { FollowHeart } from "@/features/items/card/FollowHeart";
import { ItemPicture, type ItemPictureProps } from "@/features/items/card/ItemPicture";
import type { FollowCallback } from "@/features/items/follow/useItemFollow";
import { isSoldWithItem } from "@/features/items/isSoldWithItem";
import { GradeBox } from "@/features/items/marks/ConditionBadge";
import { CornerMark } from "@/features/items/marks/CornerMark";
import { ItemStatusBadgeSmall } from "@/features/items/marks/ItemStatusBadgeSmall";
import { ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";
import { thumbnailDesignerName, thumbnailItemName, thumbnailWithFirstExtraImage } from "@/ui/format/image";
import { convertPriceNumberToKorean, transCompressionNumber } from "@/ui/format/number";
import { FittedText } from "@/ui/layout/FittedText";

export const compactCardWidth = (windowWidth: number) => (windowWidth - 24) / 3;

export interface CompactCardProps {
  item: ItemDto;
  followCallback?: FollowCallback;
  amplitudeReferral?: EventProperties["screen"];
  blockId?: string;
  campaign?: string;
  /** Lists tell it of the middle column; the card looks the same everywhere. */
  secondItem?: boolean;
}

/** How one of the two forms sets the card. */
export interface CompactLook {
  texts: ViewStyle;
  designer: TextStyle;
  name: TextStyle;
  price: TextStyle;
  priceRow: ViewStyle;
}

interface CompactCardDrawing extends CompactCardProps {
  look: CompactLook;
  style?: StyleProp<ViewStyle>;
  isFollowdProps?: boolean;
  additionalEventParams?: Partial<EventProperties>;
  /** Whether photographs from before the cards grew taller are drawn smaller. */
  knowsOldThumbnails?: boolean;
}

/** A card for three in a row: prices in Korean units, short counts. */
export function CompactCard({ item, look, ...props }: CompactCardDrawing) {
  const width = compactCardWidth(useWindowDimensions().width);

  return (
    <View style={[{ width }, props.style]}>
      <CardPress
        item={item}
        amplitudeReferral={props.amplitudeReferral}
        previousScreen={EnumScreenNames.SearchScreen}
        blockId={props.blockId}
        campaign={props.campaign}
        additionalEventParams={props.additionalEventParams}
      >
        <CompactFace item={item} look={look} width={width} knowsOldThumbnails={props.knowsOldThumbnails} />
      </CardPress>
      <FollowHeart
        item={item}
        amplitudeReferral={props.amplitudeReferral}
        blockId={props.blockId}
        followCallback={props.followCallback}
        isFollowdProps={props.isFollowdProps}
      />
    </View>
  );
}

interface CompactFaceProps extends Pick<CompactCardDrawing, "item" | "look" | "knowsOldThumbnails"> {
  width: number;
  /** In the place of the record's own. */
  picture?: Pick<ItemPictureProps, "address" | "resize">;
}

/** What such a card shows, without its heart and its tap. */
export function CompactFace({ item, look, width, knowsOldThumbnails, picture }: CompactFaceProps) {
  const isPartners = isExternalItemSeller(item.sellerId);
  const price = item.priceAmount?.amount;

  return (
    <>
      <ItemPicture
        itemId={item.id}
        address={picture?.address ?? thumbnailWithFirstExtraImage(item)}
        resize={picture?.resize}
        width={width}
        squareSide={knowsOldThumbnails && item.hasOldThumbnail ? width - 24 : undefined}
      >
        <CornerMark badgeImageUri={item.badges?.[0]?.image?.origin?.source} isConsignment={item.isConsignment} />
        <PartnerTag sellerId={item.sellerId} />
        {isSoldWithItem(item.status) && <ItemStatusBanner type="isSold" text="거래완료" />}
      </ItemPicture>
      <View style={look.texts}>
        <Text numberOfLines={1} style={[styles.designer, look.designer]}>
          {thumbnailDesignerName(item)}
        </Text>
        <Text numberOfLines={2} style={[styles.name, look.name]}>
          {thumbnailItemName(item)}
        </Text>
        <View style={[styles.priceRow, look.priceRow]}>
          {!isPartners && <GradeBox condition={item.condition} />}
          {price ? (
            <FittedText text={`${convertPriceNumberToKorean(price)}원`} style={[styles.price, look.price]} />
          ) : null}
        </View>
        {item.discountPercentage ? (
          <DiscountRow
            percentage={item.discountPercentage}
            before={convertPriceNumberToKorean(item.originPriceAmount?.amount)}
          />
        ) : null}
        <CardCounters item={item} isSmall write={transCompressionNumber} style={styles.counters} />
        <ItemStatusBadgeSmall
          marginTop={8}
          isSeeAndBuy={item.isSeeAndBuy}
          isDeliveryFromVesk={item.isDeliveryFromVesk}
          isInspected={item.isInspected}
          isNoBuyerCommission={item.isNoBuyerCommission}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  designer: { fontFamily: "Pretendard-Bold", marginTop: 6, color: colors.black },
  name: { fontFamily: "Pretendard-Regular", marginTop: 2, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 4 },
  price: { flexShrink: 1, fontFamily: "Pretendard-Bold", color: colors.gray.gray900 },
  counters: { columnGap: 3, marginTop: 6 },
});
