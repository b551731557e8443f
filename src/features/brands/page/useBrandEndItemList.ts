import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_DESIGNER, USER_LIST_LINEUP_BY_DESIGNER_ID } from "@/api/graphql/documents/designer";
import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import { useBrandViewEvent, useScreenBrandEndSearch } from "@/features/brands/page/brandEvents";
import { brandFilter } from "@/features/brands/page/brandFilter";
import { useBrandSelection } from "@/features/brands/page/useBrandSelection";
import { useRecommendedItems } from "@/features/brands/page/useRecommendedItems";
import { usePageFilter } from "@/features/filters/usePageFilter";
import { otherColumn } from "@/features/items/grid/layouts";
import { useItemSearch } from "@/features/items/grid/useItemSearch";
import { hideKeyboard } from "@/platform/keyboard";
import { defaultSearchParams, getDiscoverySearchShowAll } from "@/state/search/searchParams";
import { onSelectViewColumn } from "@/state/slices/viewColumn";
import { selectViewColumn, useAppDispatch, useAppSelector } from "@/state/store";

/** Recommendations are shown below a keyword's results if there are at most this many. */
const FEW_RESULTS = 50;

const viewColumn = selectViewColumn();

/** Retries the banner, the heart and the lineups, which have no retry button. */
function reloadFailedSections() {
  graphqlClient
    .refetchQueries({
      include: [USER_GET_DESIGNER, USER_LIST_LINEUP_BY_DESIGNER_ID],
      onQueryUpdated: (query) => query.getCurrentResult().error !== undefined,
    })
    .catch(() => undefined);
}

/** The state and items of a brand's page. Only the column setting is kept when the page closes. */
export function useBrandEndItemList(designerId: string) {
  const selection = useBrandSelection();
  const { filterType, sections } = usePageFilter("brandEnd");
  const [isShowAll, setIsShowAll] = useState(false);
  const { column } = useAppSelector(viewColumn).value.brandend;
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();

  const { keyword, category } = selection;
  const params: SearchItemParams = {
    ...defaultSearchParams,
    ...brandFilter(sections),
    ...getDiscoverySearchShowAll({ showAll: isShowAll }),
    designerIds: [designerId],
    queries: keyword ? [keyword] : [],
    categoryIds: category ? [category.id] : [],
    limit: { value: 21 },
  };
  const list = useItemSearch(params);
  const { refetch: refetchRecommended, ...recommended } = useRecommendedItems(params);

  useBrandViewEvent(designerId, column);
  useScreenBrandEndSearch({ params, sections, list, column });

  function onRefresh() {
    if (list.pages[0]?.nextToken) void refetchRecommended();
    reloadFailedSections();
    void list.onRefresh();
  }

  function onPressShowAll() {
    hideKeyboard();
    setIsShowAll(!isShowAll);
  }

  function onPressColumnChange() {
    const other = otherColumn[column];
    logEvent({
      event_id: EnumBrazeEventIds.TapColumnFilter,
      screen: EnumAmplitudeReferral.DesignerEndPage,
      column: other,
    });
    void dispatch(onSelectViewColumn({ type: "brandend", column: other }));
  }

  const hasFewResults = keyword !== "" && list.hasEnded && list.items.length <= FEW_RESULTS;
  return {
    selection,
    filterType,
    request: { params },
    list,
    onRefresh,
    recommended: hasFewResults ? recommended : undefined,
    soldAndCount: { column, totalCount: list.totalCount, isShowAll, onPressShowAll, onPressColumnChange },
  };
}
