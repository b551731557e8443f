import { FlashList, type FlashListProps } from "@shopify/flash-list";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { MomentPost } from "@/api/graphql/documents/posts";
import { MomentItem } from "@/features/community/card/MomentItem";
import type { PostList } from "@/features/community/sync/useUpdateMomentHooksV2";
import { pagedListProps } from "@/ui/list/pagedListProps";
import { STAY_AT_TOP } from "@/ui/list/stayAtTop";

interface PostGridProps extends Omit<FlashListProps<MomentPost>, "data" | "renderItem"> {
  list: PostList;
  previousScreenName: EnumAmplitudeReferral;
  columnGap?: number;
}

/** Posts by turns in two columns, each card as high as it needs. It pages and refreshes by itself. */
export function PostGrid({ list, previousScreenName, columnGap = 12, contentContainerStyle, ...props }: PostGridProps) {
  return (
    <FlashList
      masonry
      numColumns={2}
      optimizeItemArrangement={false}
      maintainVisibleContentPosition={STAY_AT_TOP}
      keyExtractor={({ id }) => id}
      {...pagedListProps(list)}
      {...props}
      contentContainerStyle={[{ paddingHorizontal: 16 }, contentContainerStyle]}
      renderItem={({ item, index }) => (
        <MomentItem
          item={item}
          previousScreenName={previousScreenName}
          paddingLeft={index % 2 === 0 ? 0 : columnGap / 2}
          paddingRight={index % 2 === 0 ? columnGap / 2 : 0}
        />
      )}
    />
  );
}
