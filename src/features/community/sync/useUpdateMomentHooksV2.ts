import type { QueryKey } from "@tanstack/react-query";
import { useEffect, useId, useMemo, useState } from "react";
import type { MomentPost } from "@/api/graphql/documents/posts";
import { applyUpdateToList, type PostUpdate, subscribeToPostUpdates } from "@/features/community/sync/postUpdates";
import { uncachedQueryOptions } from "@/state/serverLists/queryClient";
import { usePagedList } from "@/state/serverLists/usePagedList";

interface PostPages<Cursor> {
  queryKey: QueryKey;
  /** `next` is undefined on the last page. */
  fetchPage: (cursor?: Cursor) => Promise<{ posts: MomentPost[]; next?: Cursor }>;
  enabled?: boolean;
}

export type PostList = ReturnType<typeof useUpdateMomentHooksV2>;

/** A paged list of posts that applies all later updates. Each screen has its own list in the cache. */
export function useUpdateMomentHooksV2<Cursor>({ queryKey, fetchPage, enabled }: PostPages<Cursor>) {
  const list = usePagedList({
    ...uncachedQueryOptions,
    queryKey: [...queryKey, useId()],
    fetchPage: async (cursor?: Cursor) => ({ requestedAt: performance.now(), ...(await fetchPage(cursor)) }),
    nextCursor: ({ next }) => next,
    itemsOf: ({ posts, requestedAt }) => posts.map((post) => ({ post, requestedAt })),
    idOf: ({ post }) => post.id,
    enabled,
  });

  // Stored separately, because the next page to arrive would overwrite changes to the cached pages.
  const [updates, setUpdates] = useState<(PostUpdate & { at: number })[]>([]);
  useEffect(
    () =>
      subscribeToPostUpdates((update) => {
        const at = performance.now();
        setUpdates((previous) => [...previous, { ...update, at }]);
      }),
    [],
  );

  const items = useMemo(
    () =>
      list.items.flatMap(({ post, requestedAt }) =>
        updates.filter(({ at }) => at > requestedAt).reduce<MomentPost[]>(applyUpdateToList, [post]),
      ),
    [list.items, updates],
  );

  return { ...list, items };
}
