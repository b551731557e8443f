import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { CardHeart } from "@/features/items/card/CardHeart";
import { CompactCardContent, compactCardWidth } from "@/features/items/card/CompactCard";
import { useFollow } from "@/features/items/follow/useFollow";
import { entityTapProperties, isProductPageInFront } from "@/features/items/opening/entityTap";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { toItemDto } from "@/features/items/opening/itemEntity";
import { useMoveToScreenProductDetailWithEntity } from "@/features/items/opening/useMoveToScreenProductDetailWithEntity";
import { threeColumnTextStyles } from "@/features/items/ThreeColumnCard";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { toExtraThumbnail } from "@/ui/format/image";
import { PressArea } from "@/ui/press/PressArea";

const screen = EnumAmplitudeReferral.MyLike;

/** The three-column card for an item from GraphQL. */
export const ThreeColumnCardItem = withErrorBoundary(function ThreeColumnCardItem({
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
      <PressArea onPress={open}>
        <CompactCardContent
          item={{ ...toItemDto(item), followCount, isConsignment: item.isConsignment }}
          picture={{ url: item.thumbnailImage?.urlW1XH1 ?? "", resize: toExtraThumbnail }}
          textStyles={threeColumnTextStyles}
          width={width}
        />
      </PressArea>
      <CardHeart key={item.id} name={item.name} isFollowed={isFollow} onPress={() => handleFollow({ screen })} />
    </View>
  );
});

const styles = StyleSheet.create({ card: { marginHorizontal: 2 } });
