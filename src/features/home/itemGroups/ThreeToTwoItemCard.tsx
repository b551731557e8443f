import { View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { CardPress } from "@/features/items/card/CardPress";
import { FollowHeart } from "@/features/items/card/FollowHeart";
import { SmallCardContent } from "@/features/items/card/SmallCard";
import { useChosenFollow } from "@/features/items/follow/useIsFollowed";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";

interface ThreeToTwoItemCardProps extends Omit<GridItemsProps, "itemGroup" | "refreshing"> {
  item: ItemDto;
  width: number;
}

/** The small card of `HomeGridItemsThreeToTwo`. */
export const ThreeToTwoItemCard = withErrorBoundary(function ThreeToTwoItemCard({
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
        <SmallCardContent item={item} width={width} deckId={deckId} designerLines={2} />
      </CardPress>
      <FollowHeart item={item} isFollowdProps={chosen} amplitudeReferral={amplitudeReferral} blockId={blockId} />
    </View>
  );
});
