import { useInfiniteQuery } from "@tanstack/react-query";
import { useCallback, useMemo } from "react";
import { onGetDiscoverySearchItems } from "@/api/gateway/client";
import type { StringValue } from "@/api/protocol/records/values";
import { queryKeys } from "@/state/queryKeys";

const PAGE_SIZE = 48;
const RETRY_MS = 3000;

async function fetchPage(nextToken?: StringValue) {
  const { data } = await onGetDiscoverySearchItems({ params: { limit: { value: PAGE_SIZE }, nextToken } });
  const result = data.results[0]?.discoverySearchItems?.result;
  if (!result) throw new Error("The item search was answered without a result");
  return result;
}

/** The items on Home. As long as the first page cannot be had, it is asked for again. */
export function useScreenHome() {
  const { data, isError, isPending, isFetchingNextPage, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    queryKey: queryKeys.products.searchProducts({ screen: "home" }),
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: undefined as StringValue | undefined,
    getNextPageParam: (page) => page.nextToken,
    retry: false,
    refetchInterval: (query) => (query.state.status === "error" ? RETRY_MS : false),
  });

  const items = useMemo(() => data?.pages.flatMap((page) => page.items) ?? [], [data]);
  const loadMore = useCallback(() => {
    if (hasNextPage && !isFetchingNextPage) fetchNextPage();
  }, [hasNextPage, isFetchingNextPage, fetchNextPage]);

  return { items, hasFailed: isError && items.length === 0, isLoading: isPending, loadMore, retry: refetch };
}
