import { EnumBrazeEventIds } from "@/analytics/events";
import type { MomentItemModel, MomentPostDetail } from "@/api/graphql/documents/posts";
import { EnumScreenNames } from "@/config/screenNames";
import { CategoryItemView, type WornItemInfo, WornRow } from "@/features/community/detail/WornRow";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { designerVar } from "@/state/search/searchSelection";
import { closeFilter, defaultFilterData } from "@/state/slices/filter";
import { setSearchItemListRequestQueriesAndCategories } from "@/state/slices/searchItemList";
import { useAppDispatch } from "@/state/store";
import { PressArea } from "@/ui/press/PressArea";

/** The post's worn items of one category. A press searches for the item's brand and model. */
export function MomentDetailCategoryList({ items, post }: { items: MomentItemModel; post: MomentPostDetail }) {
  const log = useLogPostEvent(post);
  const searchWornItem = useSearchWornItem();

  function openSearch(item: WornItemInfo) {
    const { designerName: designer, lineupName: lineup = null } = item;
    log(EnumBrazeEventIds.TapWearItem, { keyword: lineup, category: items.categoryName, designer, lineup });
    searchWornItem(item);
  }

  return (
    <WornRow categoryName={items.categoryName}>
      {items.designersAndLineups.map((item) => (
        <CategoryItem key={`${item.designerId} ${item.lineupId} ${item.lineupName}`} item={item} onPress={openSearch} />
      ))}
    </WornRow>
  );
}

function CategoryItem({ item, onPress }: { item: WornItemInfo; onPress: (item: WornItemInfo) => void }) {
  return (
    <PressArea onPress={() => onPress(item)}>
      <CategoryItemView item={item} />
    </PressArea>
  );
}

function useSearchWornItem() {
  const dispatch = useAppDispatch();
  const navigate = useTypeCastedNavigate();

  return ({ designerId, lineupName }: WornItemInfo) => {
    const brand = designerVar()?.find(({ id }) => id === designerId);
    if (brand?.name !== "") {
      const designers = brand?.name
        ? { buttonTitle: brand.name, selectedDesignerIds: [designerId] }
        : defaultFilterData.designers;
      dispatch(closeFilter({ filterType: "search", data: { designers } }));
    }
    const params = { queries: lineupName ? [lineupName] : [], categoryIds: [] };
    dispatch(setSearchItemListRequestQueriesAndCategories({ params }));
    navigate(EnumScreenNames.StackSearch, { screen: EnumScreenNames.SearchScreen });
  };
}
