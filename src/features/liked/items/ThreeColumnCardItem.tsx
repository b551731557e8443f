import { EnumAmplitudeReferral } from "@/analytics/values";
import { memo } from "react";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { useNavigation } from "@react-navigation/native";
import type { NavigationProp } from "@react-navigation/native";
import type { ParamListBase } from "@react-navigation/native";
import { useMoveToScreenProductDetailWithEntity } from "@/features/items/opening/useMoveToScreenProductDetailWithEntity";
import { useFollow } from "@/features/items/follow/useFollow";
import { compactCardWidth } from "@/features/items/card/CompactCard";
import { useWindowDimensions } from "react-native";
import { isProductPageInFront } from "@/features/items/opening/entityTap";
import { entityTapProperties } from "@/features/items/opening/entityTap";
import { View } from "react-native";
import { Pressable } from "react-native";
import { CompactFace } from "@/features/items/card/CompactCard";
import { toItemDto } from "@/features/items/opening/itemEntity";
import { threeColumnLook } from "@/features/items/ThreeColumnCard";
import { CardHeart } from "@/features/items/card/CardHeart";
import { StyleSheet } from "react-native";

const screen = EnumAmplitudeReferral.MyLike;

/** The three-column card of an item that came by GraphQL. */
export const ThreeColumnCardItem = memo(function ThreeColumnCardItem({ originItem: item }: { originItem: ItemEntity }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const openItem = useMoveToScreenProductDetailWithEntity();
  const { isFollow, followCount, handleFollow } = useFollow(item);
  const width = compactCardWidth(useWindowDimensions().width);

  function open() {
    if (isProductPageInFront(navigation)) return;
    const amplitudeEvent = { ...entityTapProperties(item, isFollow), screen };
    openItem({ itemId: item.id, itemEntity: item, amplitudeEvent, amplitudeReferral: screen });
  }

  return (
    <View style={[styles.card, { width }]}>
      <Pressable role="button" onPress={open}>
        <CompactFace item={{ ...toItemDto(item), followCount, isConsignment: item.isConsignment }} look={threeColumnLook} width={width} />
      </Pressable>
      <CardHeart isFollowed={isFollow} onPress={() => handleFollow({ screen })} />
    </View>
  );
});

const styles = StyleSheet.create({ card: { marginHorizontal: 2 } });
