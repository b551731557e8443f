import { EnumAmplitudeReferral } from "@/analytics/values";
import { ItemListHeader } from "@/features/itemLists/ItemListHeader";
import { ItemGrid } from "@/features/items/grid/ItemGrid";
import { firstPageOnly } from "@/features/items/grid/paging";
import { useItemSearch } from "@/features/items/grid/useItemSearch";
import { recentlyViewedParams } from "@/state/slices/recentlyViewed";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { SkeletonCardList } from "@/ui/loading/SkeletonCardList";

const params = { ...recentlyViewedParams, limit: { value: 50 } };

/** The recently viewed items that are stored on the server. */
export function ScreenRecentlyItemList() {
  const list = useItemSearch(params, { paging: firstPageOnly, keepsFollowCounts: true });

  return (
    <VeskRootView>
      <ItemListHeader title="최근 본 상품" />
      <ItemGrid
        list={list}
        layout="Spaced"
        amplitudeReferral={EnumAmplitudeReferral.LineUpSearch}
        previousScreen="ScreenLineup"
        loading={<SkeletonCardList />}
      />
    </VeskRootView>
  );
}
