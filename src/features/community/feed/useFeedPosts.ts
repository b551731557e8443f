import { useReactiveVar } from "@apollo/client/react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { GET_MOMENT_POST_LIST } from "@/api/graphql/documents/posts";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { onOneLine } from "@/features/community/filter/chips";
import { type PostChoice, postSearchFilter } from "@/features/community/filter/postSearchFilter";
import { queryCommunity } from "@/features/community/service/requests";
import { useReloadOnRequest } from "@/features/community/sync/useReloadOnRequest";
import { useUpdateMomentHooksV2 } from "@/features/community/sync/useUpdateMomentHooksV2";
import { needPostsRefresh, PcPdCatergoryVar, PcPdDesignerVar, PcPdLineupsVar } from "@/state/messages/community";
import { queryKeys } from "@/state/serverLists/queryKeys";

/** The posts that match the feed's filter. Each filter has a list of its own, so a late page has nowhere to land. */
export function useFeedPosts() {
  const filter = useReactiveVar(postSearchFilter);
  const logEvent = useLogEvent();

  async function search(nextToken?: string) {
    const searchPostsArgs = { ...filter, statusList: [filter.statusList], nextToken };
    const page = (await queryCommunity(GET_MOMENT_POST_LIST, { searchPostsArgs }))?.userSearchPosts;
    return { posts: page?.posts ?? [], next: page?.nextToken || undefined, totalCount: page?.totalCount };
  }

  async function firstPage() {
    const page = await search();
    if (!needPostsRefresh()) logEvent(resultEvent(filter, page.totalCount));
    return page;
  }

  const nextPage = (nextToken: string) =>
    search(nextToken).catch((error: unknown) => {
      trackErrorBase({ error });
      throw error;
    });

  const list = useUpdateMomentHooksV2({
    queryKey: queryKeys.posts.feed(filter),
    fetchPage: (nextToken?: string) => (nextToken ? nextPage(nextToken) : firstPage()),
  });
  useReloadOnRequest(needPostsRefresh, list.reload);
  return list;
}

function resultEvent({ designerIds, categoryIds, lineupIds, orderType }: PostChoice, count?: number) {
  const nameOf = (entries: readonly { id: string; name: string }[], [chosen]: string[]) =>
    entries.find(({ id }) => id === chosen)?.name ?? null;
  const category = nameOf(PcPdCatergoryVar(), categoryIds);
  return {
    event_id: EnumBrazeEventIds.ViewMomentChangeResult,
    screen: EnumAmplitudeReferral.MomentHome,
    designer: nameOf(PcPdDesignerVar(), designerIds),
    category: category && onOneLine(category),
    lineup: nameOf(PcPdLineupsVar(), lineupIds),
    order: orderType,
    searched_post_count: count,
  };
}
