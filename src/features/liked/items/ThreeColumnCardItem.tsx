import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { useNavigation } from "@react-navigation/native";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { CardHeart } from "@/features/items/card/CardHeart";
import { CompactFace, compactCardWidth } from "@/features/items/card/CompactCard";
import { useFollow } from "@/features/items/follow/useFollow";
import { entityTapProperties, isProductPageInFront } from "@/features/items/opening/entityTap";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { toItemDto } from "@/features/items/opening/itemEntity";
import { useMoveToScreenProductDetailWithEntity } from "@/features/items/opening/useMoveToScreenProductDetailWithEntity";
import { threeColumnLook } from "@/features/items/ThreeColumnCard";
import { selfContained } from "@/ui/failure/selfContained";
import { toExtraThumbnail } from "@/ui/format/image";

const screen = EnumAmplitudeReferral.MyLike;

/** The three-column card of an item that came by GraphQL. */
export const ThreeColumnCardItem = selfContained(function ThreeColumnCardItem({
  originItem: item,
}: {
  originItem: ItemEntity;
}) {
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
        <CompactFace
          item={{ ...toItemDto(item), followCount, isConsignment: item.isConsignment }}
          picture={{ address: item.thumbnailImage?.urlW1XH1 ?? "", resize: toExtraThumbnail }}
          look={threeColumnLook}
          width={width}
        />
      </Pressable>
      <CardHeart key={item.id} name={item.name} isFollowed={isFollow} onPress={() => handleFollow({ screen })} />
    </View>
  );
});

const styles = StyleSheet.create({ card: { marginHorizontal: 2 } });
