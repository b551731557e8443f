import {
  hashKey,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
  useQueryClient,
} from "@tanstack/react-query";
import { useCallback } from "react";
import { useRefreshing } from "@/state/serverLists/useRefreshing";

type CacheOptions<Page, Item, Cursor> = Pick<
  UseInfiniteQueryOptions<Page, Error, Loaded<Page, Item>, QueryKey, Cursor | undefined>,
  "enabled" | "meta" | "staleTime" | "gcTime" | "placeholderData" | "refetchOnMount" | "refetchOnWindowFocus"
>;

interface Paging<Page, Item, Cursor> {
  /** Must contain everything that the request depends on, so that a late response is not added to another list. */
  queryKey: QueryKey;
  /** Fetches the first page if there is no cursor. A GraphQL query needs `fetchPolicy: "no-cache"` to be refreshed. */
  fetchPage: (cursor?: Cursor) => Promise<Page>;
  /** Returns null or undefined after the last page. */
  nextCursor: (lastPage: NoInfer<Page>, pages: NoInfer<Page>[]) => NoInfer<Cursor> | null | undefined;
  itemsOf: (page: NoInfer<Page>) => readonly Item[];
  /** Removes items that appear on more than one page. */
  idOf?: (item: NoInfer<Item>) => unknown;
}

interface Loaded<Page, Item> {
  pages: Page[];
  items: Item[];
}

export type PagedList<Item, Page = unknown> = ReturnType<typeof usePagedList<Page, Item, unknown>>;

const noPages: Loaded<never, never> = { pages: [], items: [] };

/** Loads a list from the gateway or a GraphQL service page by page. */
export function usePagedList<Page, Item, Cursor>(
  options: Paging<Page, Item, Cursor> & NoInfer<CacheOptions<Page, Item, Cursor>>,
) {
  const { fetchPage, nextCursor, itemsOf, idOf, ...cacheOptions } = options;
  const query = useInfiniteQuery<Page, Error, Loaded<Page, Item>, QueryKey, Cursor | undefined>({
    ...cacheOptions,
    // The cast is needed because TypeScript cannot resolve the library's type for a generic `Cursor`.
    queryFn: ({ pageParam }) => fetchPage(pageParam as Cursor | undefined),
    initialPageParam: undefined,
    getNextPageParam: (lastPage, pages) => nextCursor(lastPage, pages),
    select: ({ pages }) => ({ pages, items: removeDuplicates(pages.flatMap(itemsOf), idOf) }),
  });
  const { hasNextPage, fetchNextPage, refetch } = query;
  const { pages, items }: Loaded<Page, Item> = query.data ?? noPages;

  const loadMore = useCallback(() => {
    if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
  }, [hasNextPage, fetchNextPage]);

  const client = useQueryClient();
  const queryHash = hashKey(options.queryKey);
  const reload = useCallback(async () => {
    client.setQueriesData<InfiniteData<Page>>({ predicate: (entry) => entry.queryHash === queryHash }, keepFirstPage);
    await refetch();
  }, [client, queryHash, refetch]);
  const [refreshing, onRefresh] = useRefreshing(reload);

  return {
    items,
    pages,
    /** True until the first response or failure. */
    isLoading: query.isPending,
    isLoadingMore: query.isFetchingNextPage,
    /** True when the next page failed. `loadMore` requests it again. */
    hasNextPageFailed: query.isFetchNextPageError,
    /** True during any request of the list. */
    isFetching: query.isFetching,
    /** True when the server has returned no items. */
    isEmpty: query.isSuccess && items.length === 0,
    /** True when a request failed and there are no items to show. */
    hasFailed: query.isError && items.length === 0,
    error: query.error,
    hasMore: hasNextPage,
    /** Does nothing after the last page or during a request. */
    loadMore,
    /** Reloads the list from the first page. `onRefresh` also sets `refreshing`, for pull-to-refresh. */
    reload,
    refreshing,
    onRefresh,
  };
}

export function keepFirstPage<Page>(list?: InfiniteData<Page>) {
  return list && { pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1) };
}

/** An updater for `setQueryData` that changes each page of a list. */
export function mapPages<Page>(change: (page: Page) => Page) {
  return (list?: InfiniteData<Page>) => list && { ...list, pages: list.pages.map(change) };
}

function removeDuplicates<Item>(items: Item[], idOf?: (item: Item) => unknown) {
  if (!idOf) return items;
  const ids = new Set<unknown>();
  return items.filter((item) => {
    const id = idOf(item);
    if (ids.has(id)) return false;
    ids.add(id);
    return true;
  });
}
