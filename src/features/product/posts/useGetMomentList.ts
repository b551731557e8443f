import { useQuery } from "@apollo/client/react";
import type { ResultOf, VariablesOf } from "gql.tada";
import { useMemo } from "react";
import { PRODUCT_DETAIL_MOMENT_LIST } from "@/api/graphql/documents/community";

const MAX_POSTS = 10;

type Post = ResultOf<typeof PRODUCT_DETAIL_MOMENT_LIST>["userSearchPosts"]["posts"][number];
type Search = VariablesOf<typeof PRODUCT_DETAIL_MOMENT_LIST>["searchPostsArgs"];

const relatedPosts: Search = {
  categoryIds: [],
  designerIds: [],
  lineupIds: [],
  engineType: "IN_HOUSE",
  isDesc: true,
  orderType: "ITEM_RELATED",
  statusList: ["PUBLISHED"],
};

function shuffled<T>(list: readonly T[]): T[] {
  return list
    .map((entry) => ({ entry, sortKey: Math.random() }))
    .sort((one, other) => one.sortKey - other.sortKey)
    .map(({ entry }) => entry);
}

/** Posts that are related to an item, in random order. The order changes only when the posts are loaded again. */
export function useGetMomentList(itemId?: string): { momentList: Post[] } {
  const { data } = useQuery(PRODUCT_DETAIL_MOMENT_LIST, {
    variables: { searchPostsArgs: { ...relatedPosts, itemIds: itemId ? [itemId] : [] } },
    context: { serviceName: "pc" },
    skip: !itemId,
  });
  const posts = data?.userSearchPosts.posts;
  const momentList = useMemo(() => shuffled(posts?.slice(0, MAX_POSTS) ?? []), [posts]);
  return { momentList };
}
