import { View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { CardPress } from "@/features/items/card/CardPress";
import { FollowHeart } from "@/features/items/card/FollowHeart";
import { SmallCardFace } from "@/features/items/card/SmallCard";
import { useChosenFollow } from "@/features/items/follow/useIsFollowed";
import { selfContained } from "@/ui/failure/selfContained";

interface ThreeToTwoItemCardProps extends Omit<GridItemsProps, "itemGroup" | "refreshing"> {
  item: ItemDto;
  width: number;
}

/** The small card of the carousel that shows three items in each of two rows. */
export const ThreeToTwoItemCard = selfContained(function ThreeToTwoItemCard({
  item,
  width,
  deckId,
  blockId,
  campaign,
  amplitudeReferral,
}: ThreeToTwoItemCardProps) {
  const chosen = useChosenFollow(item.id);

  return (
    <View style={{ width }}>
      <CardPress
        item={item}
        amplitudeReferral={amplitudeReferral}
        previousScreen={EnumScreenNames.ScreenHome}
        blockId={blockId}
        campaign={campaign ?? blockId}
      >
        <SmallCardFace item={item} width={width} deckId={deckId} designerLines={2} />
      </CardPress>
      <FollowHeart item={item} isFollowdProps={chosen} amplitudeReferral={amplitudeReferral} blockId={blockId} />
    </View>
  );
});
