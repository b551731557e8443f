import { FlashList, type FlashListProps } from "@shopify/flash-list";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { MomentPost } from "@/api/graphql/documents/posts";
import { MomentItem } from "@/features/community/card/MomentItem";
import type { PostList } from "@/features/community/sync/useUpdateMomentHooksV2";
import { pagedListProps } from "@/ui/list/pagedListProps";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";

interface PostGridProps extends Omit<FlashListProps<MomentPost>, "data" | "renderItem"> {
  list: PostList;
  previousScreenName: EnumAmplitudeReferral;
  columnGap?: number;
}

/** Posts in two columns, filled alternately. The cards differ in height. */
export function PostGrid({ list, previousScreenName, columnGap = 12, contentContainerStyle, ...props }: PostGridProps) {
  return (
    <FlashList
      masonry
      numColumns={2}
      optimizeItemArrangement={false}
      maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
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
