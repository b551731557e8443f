import { Image } from "expo-image";
import { memo } from "react";
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/navigation/screenNames";
import { useTypeCastedNavigate } from "@/navigation/useTypeCastedNavigate";
import { thumbnailDesignerName, thumbnailItemName, thumbnailWithFirstExtraImage, toThumbnail } from "@/ui/format/image";
import { transCommaNumber } from "@/ui/format/number";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

const PICTURE_RATIO = 1.2;

interface Props {
  item: ItemDto;
  size?: number;
}

/** The item card of every two-column list. */
export const CardItemDto = memo(function CardItemDto({ item, size }: Props) {
  const navigate = useTypeCastedNavigate();
  const { width: windowWidth } = useWindowDimensions();
  const width = size ?? (windowWidth - 20) / 2 - 2;
  const designerName = thumbnailDesignerName(item);
  const itemName = thumbnailItemName(item);
  const price = item.priceAmount?.amount;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${designerName} ${itemName}`}
      onPress={() => navigate(EnumScreenNames.ScreenProductDetail, { id: item.id, itemDtoData: item })}
      style={{ width }}
    >
      <Image
        source={toThumbnail(thumbnailWithFirstExtraImage(item), { w: 600, h: 600, q: 100, f: "webp" })}
        recyclingKey={item.id}
        style={{ width, height: width * PICTURE_RATIO }}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.designer}>
          {designerName}
        </Text>
        <Text numberOfLines={2} style={styles.name}>
          {itemName}
        </Text>
        {price ? <Text style={styles.price}>{transCommaNumber(price)}원</Text> : null}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  texts: { paddingTop: 10, paddingHorizontal: 4, paddingBottom: 32 },
  designer: { ...fonts.body.b13, color: colors.black },
  name: { ...fonts.body.l13, color: colors.gray.gray800, marginTop: 2, marginBottom: 8 },
  price: { ...fonts.body.b15, color: colors.black },
});
