import type { QueryKey } from "@tanstack/react-query";
import { useEffect, useId, useMemo, useState } from "react";
import type { MomentPost } from "@/api/graphql/documents/posts";
import { onPostUpdate, type PostUpdate, updatedPosts } from "@/features/community/sync/postUpdates";
import { whileShown } from "@/state/serverLists/queryClient";
import { usePagedList } from "@/state/serverLists/usePagedList";

interface PostPages<Cursor> {
  queryKey: QueryKey;
  /** Without `next` the list ends. */
  fetchPage: (cursor?: Cursor) => Promise<{ posts: MomentPost[]; next?: Cursor }>;
  enabled?: boolean;
}

export type PostList = ReturnType<typeof useUpdateMomentHooksV2>;

/** A paged list of posts that lives as long as its screen, and follows what is announced of them. */
export function useUpdateMomentHooksV2<Cursor>({ queryKey, fetchPage, enabled }: PostPages<Cursor>) {
  const list = usePagedList({
    ...whileShown,
    queryKey: [...queryKey, useId()],
    fetchPage: async (cursor?: Cursor) => ({ askedAt: performance.now(), ...(await fetchPage(cursor)) }),
    nextCursor: ({ next }) => next,
    itemsOf: ({ posts, askedAt }) => posts.map((post) => ({ post, askedAt })),
    idOf: ({ post }) => post.id,
    enabled,
  });

  // Kept beside the pages, since a page that arrives would undo what was written into the others meanwhile.
  const [heard, setHeard] = useState<(PostUpdate & { at: number })[]>([]);
  useEffect(
    () =>
      onPostUpdate((update) => {
        const at = performance.now();
        setHeard((earlier) => [...earlier, { ...update, at }]);
      }),
    [],
  );

  const items = useMemo(
    () =>
      list.items.flatMap(({ post, askedAt }) =>
        heard.filter(({ at }) => at > askedAt).reduce<MomentPost[]>(updatedPosts, [post]),
      ),
    [list.items, heard],
  );

  return { ...list, items };
}
