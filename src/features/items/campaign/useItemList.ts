/*
 * Loads a campaign section page by page and hands the screen its heading, items and loading
 * states. The route names the section and the shared filter shapes the search, which is also the
 * query key. The section itself arrives with the first answer and feeds back into the filter,
 * because only its name tag tells whether it shows new arrivals. Leaving the screen resets the
 * filter, and view events are logged once the name tag is known.
 */
import { useInfiniteQuery } from "@tanstack/react-query";
import { useCallback, useEffect, useMemo, useState } from "react";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { clearEnterSpot } from "@/analytics/homeEnterSpot";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { CAMPAIGN_SECTION_LIST, type CampaignSection, type SectionSearch } from "@/features/items/campaign/documents";
import { resetCurationFilter } from "@/features/items/campaign/filter/filterCuration";
import { useFilter } from "@/features/items/campaign/filter/useFilter";
import { getTitleContents, isNewInSection, sectionInfoOf } from "@/features/items/campaign/sectionInfo";
import { useRouteParams } from "@/routes/useRouteParams";
import { queryKeys } from "@/state/serverLists/queryKeys";

async function fetchPage(search: SectionSearch) {
  const { data } = await graphqlClient.query({
    query: CAMPAIGN_SECTION_LIST,
    variables: { listItemsInCampaignSection: search },
    fetchPolicy: "no-cache",
  });
  // Throwing puts the query in its error state instead of passing a missing page on to the code
  // that reads the token and items.
  if (!data) throw new Error("The campaign section was answered without data");
  return data.userListItemsInCampaignSection;
}

/**
 * A campaign section with its items. Each choice in the filter starts a list of its own, with its own pages, so that
 * nothing of an older one is ever shown beneath newer chips.
 */
export function useItemList() {
  const { campaignId } = useRouteParams("ScreenItemList");
  const [section, setSection] = useState<CampaignSection>();
  // False until the first answer. With the basic order, a section of new arrivals is thus first
  // asked for by ACCURACY, then again by CREATED_AT once its tag is known.
  const isNewIn = isNewInSection(section?.nameTag);
  const filter = useFilter(isNewIn);

  const search = {
    campaignSectionId: campaignId,
    categoryIds: [],
    designerIds: filter.designerIds,
    isDesc: filter.isDesc,
    orderType: filter.sort,
    itemConditions: filter.conditionArray,
    ...filter.priceAmount,
    queries: [],
  };
  const { data, isPending, isFetching, isFetchingNextPage, hasNextPage, fetchNextPage } = useInfiniteQuery({
    queryKey: queryKeys.products.searchProducts(search),
    queryFn: ({ pageParam }) => fetchPage({ ...search, nextToken: pageParam }),
    initialPageParam: "",
    // A falsy token becomes undefined, which tells the query that there are no more pages.
    getNextPageParam: ({ nextToken }) => nextToken || undefined,
    gcTime: 0,
    retry: false,
    refetchOnWindowFocus: false,
    // When the connection returns, only a failed list is fetched again. A loaded one stays as it
    // is.
    refetchOnReconnect: (query) => query.state.status === "error",
  });

  // The heading stays while the items behind it change.
  const answered = data?.pages[0]?.campaignSection;
  // Setting state while rendering needs this comparison, or each render would cause the next.
  // While a new list is pending, answered is undefined and the previous section is kept.
  if (answered && answered !== section) setSection(answered);

  useViewEvents(section);
  // The empty dependency list makes this run on unmounting only. The filter is shared by all
  // sections, so without the reset the next one would open with these choices.
  useEffect(
    () => () => {
      clearEnterSpot();
      resetCurationFilter();
    },
    [],
  );

  return {
    loading: isPending,
    moreLoading: isFetchingNextPage,
    sectionInfo: useMemo(() => section && sectionInfoOf(section), [section]),
    isNewIn,
    itemList: useMemo(() => data?.pages.flatMap(({ items }) => items) ?? [], [data]),
    getMoreItem: useCallback(() => {
      // A call during any running fetch is ignored, so repeated scroll events do not ask for the
      // same page twice.
      if (hasNextPage && !isFetching) fetchNextPage();
    }, [hasNextPage, isFetching, fetchNextPage]),
  };
}

/** Tells of the section once it is known who it is. */
function useViewEvents(section?: CampaignSection) {
  const logEvent = useLogEvent();
  const logAttribution = useAppsFlyerLogEvent();
  const { id, nameTag } = section ?? {};
  const title = section && getTitleContents(section).content;

  // Depends on the section's values rather than the object, so a new answer with the same id, tag
  // and title is no reason to log again.
  useEffect(() => {
    if (!nameTag) return;
    logEvent({
      event_id: EnumBrazeEventIds.ViewCampaignPage,
      screen: EnumAmplitudeReferral.CampaignPage,
      campaign: nameTag,
    });
    logAttribution(EnumAppsFlyerEventIds.ViewItemList, {
      campaign_id: id,
      campaign_name: title,
      deck_id: null,
      deck_name: null,
    });
  }, [id, nameTag, title, logEvent, logAttribution]);
}
