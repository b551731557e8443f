/*
 * Draws an item card sized for three columns: picture with badges, names, price, counts and status
 * marks. The outer component measures the window, makes the content pressable and lays the follow
 * heart beside that area. The content is a component of its own that takes its width from outside,
 * so it can be drawn without tap or heart. Variants supply their own text styles, which are
 * applied over the shared ones.
 */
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
import { CornerBadge } from "@/features/items/marks/CornerBadge";
import { ItemStatusBadgeSmall } from "@/features/items/marks/ItemStatusBadgeSmall";
import { ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";
import { thumbnailDesignerName, thumbnailItemName, thumbnailWithFirstExtraImage } from "@/ui/format/image";
import { convertPriceNumberToKorean, transCompressionNumber } from "@/ui/format/number";
import { FittedText } from "@/ui/layout/FittedText";

/**
 * Three cards leave 24 of the window's width for the space around them: a window of 390 gives (390
 * - 24) / 3 = 122 for each.
 */
export const compactCardWidth = (windowWidth: number) => (windowWidth - 24) / 3;

export interface CompactCardProps {
  item: ItemDto;
  followCallback?: FollowCallback;
  amplitudeReferral?: EventProperties["screen"];
  blockId?: string;
  campaign?: string;
  /** True in the middle column. It has no effect. */
  secondItem?: boolean;
}

/** The styles in which the two variants of the card differ. */
export interface CompactCardTextStyles {
  /**
   * Styles the block that holds everything beneath the picture. It has no shared base style,
   * unlike the other four.
   */
  texts: ViewStyle;
  designer: TextStyle;
  name: TextStyle;
  price: TextStyle;
  priceRow: ViewStyle;
}

/**
 * Adds what a variant decides to the props its users pass. The text styles are required, because
 * the shared styles set no font sizes.
 */
interface CompactCardBaseProps extends CompactCardProps {
  textStyles: CompactCardTextStyles;
  style?: StyleProp<ViewStyle>;
  isFollowdProps?: boolean;
  additionalEventParams?: Partial<EventProperties>;
  /** Whether old square thumbnails are drawn smaller. */
  shrinksOldThumbnails?: boolean;
}

/** The base of the cards for three columns, with short prices and counts. */
export function CompactCard({ item, textStyles, ...props }: CompactCardBaseProps) {
  // The hook re-renders the card when the window changes size, so the width follows a rotation.
  const width = compactCardWidth(useWindowDimensions().width);

  // The heart is a sibling of the press area, not a child, so tapping it does not open the item.
  // The outer view carries the width, and a style from the props comes after it and can override
  // it.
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
        <CompactCardContent
          item={item}
          textStyles={textStyles}
          width={width}
          shrinksOldThumbnails={props.shrinksOldThumbnails}
        />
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

interface CompactCardContentProps extends Pick<CompactCardBaseProps, "item" | "textStyles" | "shrinksOldThumbnails"> {
  /**
   * Also the basis for the smaller square of old thumbnails, so it must be the width at which the
   * card is really laid out.
   */
  width: number;
  /** Replaces the item's own picture. */
  picture?: Pick<ItemPictureProps, "url" | "resize">;
}

/** The card's content, without the heart and the tap. */
export function CompactCardContent({
  item,
  textStyles,
  width,
  shrinksOldThumbnails,
  picture,
}: CompactCardContentProps) {
  // Items of external sellers show no grade box. Their price then stands alone in its row.
  const isPartners = isExternalItemSeller(item.sellerId);
  // May be undefined or 0, and in both cases no price is drawn. The check below yields null rather
  // than using &&, which would pass a bare 0 to a View, where React Native allows no text outside
  // a Text. The discount is checked in the same way.
  const price = item.priceAmount?.amount;

  // A given picture replaces the address and resize mode only; the badges, seller tag and sold
  // banner still come from the item. The square side is set only if the variant asks for it and
  // the item has an old thumbnail: a card 122 wide then gets a square of 98. Otherwise it stays
  // undefined.
  return (
    <>
      <ItemPicture
        itemId={item.id}
        url={picture?.url ?? thumbnailWithFirstExtraImage(item)}
        resize={picture?.resize}
        width={width}
        squareSide={shrinksOldThumbnails && item.hasOldThumbnail ? width - 24 : undefined}
      >
        <CornerBadge badgeImageUri={item.badges?.[0]?.image?.origin?.source} isConsignment={item.isConsignment} />
        <PartnerTag sellerId={item.sellerId} />
        {isSoldWithItem(item.status) && <ItemStatusBanner type="isSold" text="거래완료" />}
      </ItemPicture>
      <View style={textStyles.texts}>
        <Text numberOfLines={1} style={[styles.designer, textStyles.designer]}>
          {thumbnailDesignerName(item)}
        </Text>
        <Text numberOfLines={2} style={[styles.name, textStyles.name]}>
          {thumbnailItemName(item)}
        </Text>
        <View style={[styles.priceRow, textStyles.priceRow]}>
          {!isPartners && <GradeBox condition={item.condition} />}
          {price ? (
            <FittedText text={`${convertPriceNumberToKorean(price)}원`} style={[styles.price, textStyles.price]} />
          ) : null}
        </View>
        {item.discountPercentage ? (
          <DiscountRow
            percentage={item.discountPercentage}
            before={convertPriceNumberToKorean(item.originPriceAmount?.amount)}
          />
        ) : null}
        <CardCounters item={item} isSmall formatCount={transCompressionNumber} style={styles.counters} />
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

/**
 * Shared by all variants and placed before their styles in each array, so a variant wins where
 * both set a property. The price may shrink within its row, which leaves the grade box its room
 * when the amount is long.
 */
const styles = StyleSheet.create({
  designer: { fontFamily: "Pretendard-Bold", marginTop: 6, color: colors.black },
  name: { fontFamily: "Pretendard-Regular", marginTop: 2, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 4 },
  price: { flexShrink: 1, fontFamily: "Pretendard-Bold", color: colors.gray.gray900 },
  counters: { columnGap: 3, marginTop: 6 },
});
