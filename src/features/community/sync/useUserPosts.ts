/*
 * Loads one user's posts in pages, each requested with the `idx` of the last post before it, and
 * passes them to the list that applies later updates.
 */
import { SELLER_MOMENT_LIST } from "@/api/graphql/documents/posts";
import { queryCommunity } from "@/features/community/service/requests";
import { useUpdateMomentHooksV2 } from "@/features/community/sync/useUpdateMomentHooksV2";
import { queryKeys } from "@/state/serverLists/queryKeys";

const PAGE_SIZE = 20;

/** A user's posts, newest first. */
export function useUserPosts(userId: string | undefined) {
  return useUpdateMomentHooksV2({
    queryKey: queryKeys.posts.ofUser(userId),
    enabled: Boolean(userId),
    async fetchPage(lastIdx?: number) {
      const userListPostArgs = { userId: userId ?? "", lastIdx: lastIdx ?? null };
      const answer = await queryCommunity(SELLER_MOMENT_LIST, { userListPostArgs });
      const posts = answer?.userListPosts?.posts ?? [];
      // Exactly 20 posts lead to one more request; an empty or missing answer ends the list.
      return { posts, next: posts.length < PAGE_SIZE ? undefined : posts.at(-1)?.idx };
    },
  });
}
