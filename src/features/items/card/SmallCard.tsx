import { StyleSheet, Text, View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { DiscountRow } from "@/features/items/card/DiscountRow";
import { ItemPicture } from "@/features/items/card/ItemPicture";
import { isSoldWithItem } from "@/features/items/isSoldWithItem";
import { GradeBox } from "@/features/items/marks/ConditionBadge";
import { CornerBadge } from "@/features/items/marks/CornerBadge";
import { ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { isWide } from "@/tokens/screenSize";
import { thumbnailDesignerName, thumbnailImageUrl, thumbnailItemName } from "@/ui/format/image";
import { convertPriceNumberToKorean } from "@/ui/format/number";
import { FittedText } from "@/ui/layout/FittedText";

export const cardsInRow = (windowWidth: number) => (isWide(windowWidth) ? 5 : 3);

/** Leaves 20 at the window's edges and 8 between the cards. */
export function cardWidthIn(windowWidth: number): number {
  const count = cardsInRow(windowWidth);
  return Math.floor((windowWidth - 40 - 8 * (count - 1)) / count);
}

interface SmallCardContentProps {
  item: ItemDto;
  width: number;
  /** The deck that contains the card. Some decks add an event badge. */
  deckId?: string;
  designerLines?: number;
  nameLines?: number;
}

/** The content of a small card, without the heart and the tap. */
export function SmallCardContent({ item, width, deckId, designerLines = 1, nameLines = 1 }: SmallCardContentProps) {
  return (
    <>
      <ItemPicture
        itemId={item.id}
        url={thumbnailImageUrl(item)}
        width={width}
        squareSide={item.hasOldThumbnail ? width - 24 : undefined}
      >
        <PartnerTag sellerId={item.sellerId} />
        <CornerBadge
          deckId={deckId}
          badgeImageUri={item.badges[0]?.image?.origin?.source}
          isConsignment={item.isConsignment}
        />
        {isSoldWithItem(item.status) && <ItemStatusBanner type="isSold" text="거래완료" isLeftAligned />}
      </ItemPicture>
      <Text numberOfLines={designerLines} style={styles.designer}>
        {thumbnailDesignerName(item)}
      </Text>
      <Text numberOfLines={nameLines} style={styles.name}>
        {thumbnailItemName(item)}
      </Text>
      <View style={styles.priceRow}>
        {!isExternalItemSeller(item.sellerId) && <GradeBox condition={item.condition} />}
        <FittedText text={`${convertPriceNumberToKorean(item.priceAmount?.amount)}원`} style={styles.price} />
      </View>
      {item.discountPercentage !== 0 && (
        <DiscountRow
          percentage={Math.floor(item.discountPercentage)}
          before={convertPriceNumberToKorean(item.originPriceAmount?.amount)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  designer: { ...fonts.card.b11, marginTop: 6, color: colors.black },
  name: { fontFamily: "Pretendard-Regular", fontSize: 12, lineHeight: 16, marginTop: 2, color: colors.gray.gray800 },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 4, height: 16, marginTop: 4 },
  price: { ...fonts.card.b13, flexShrink: 1, color: colors.gray.gray900 },
});
