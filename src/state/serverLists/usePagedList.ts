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
  | "enabled"
  | "networkMode"
  | "staleTime"
  | "gcTime"
  | "placeholderData"
  | "retry"
  | "refetchOnMount"
  | "refetchOnWindowFocus"
  | "refetchOnReconnect"
>;

interface Paging<Page, Item, Cursor> {
  /** Holds all that the request depends on: each key is a list of its own, so a late answer has nowhere to land. */
  queryKey: QueryKey;
  /** Without a cursor, the first page. */
  fetchPage: (cursor?: Cursor) => Promise<Page>;
  /** Nothing ends the list. */
  nextCursor: (lastPage: NoInfer<Page>, pages: NoInfer<Page>[]) => NoInfer<Cursor> | null | undefined;
  itemsOf: (page: NoInfer<Page>) => readonly Item[];
  /** With it, an item that comes again on a later page is listed once. */
  idOf?: (item: NoInfer<Item>) => unknown;
}

interface Loaded<Page, Item> {
  pages: Page[];
  items: Item[];
}

export type PagedList<Item, Page = unknown> = ReturnType<typeof usePagedList<Page, Item, unknown>>;

const nothing: Loaded<never, never> = { pages: [], items: [] };

/** A list that the gateway or a GraphQL service gives page by page, kept in the cache of server lists. */
export function usePagedList<Page, Item, Cursor>(
  options: Paging<Page, Item, Cursor> & NoInfer<CacheOptions<Page, Item, Cursor>>,
) {
  const { fetchPage, nextCursor, itemsOf, idOf, ...cacheOptions } = options;
  const query = useInfiniteQuery<Page, Error, Loaded<Page, Item>, QueryKey, Cursor | undefined>({
    ...cacheOptions,
    // The library's type of the parameter does not resolve while `Cursor` is open.
    queryFn: ({ pageParam }) => fetchPage(pageParam as Cursor | undefined),
    initialPageParam: undefined,
    getNextPageParam: (lastPage, pages) => nextCursor(lastPage, pages),
    select: ({ pages }) => ({ pages, items: withoutRepeats(pages.flatMap(itemsOf), idOf) }),
  });
  const { hasNextPage, fetchNextPage, refetch } = query;
  const { pages, items }: Loaded<Page, Item> = query.data ?? nothing;

  const loadMore = useCallback(() => {
    if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
  }, [hasNextPage, fetchNextPage]);

  const client = useQueryClient();
  const queryHash = hashKey(options.queryKey);
  const reload = useCallback(async () => {
    client.setQueriesData<InfiniteData<Page>>({ predicate: (entry) => entry.queryHash === queryHash }, firstPageOf);
    await refetch();
  }, [client, queryHash, refetch]);
  const [refreshing, onRefresh] = useRefreshing(reload);

  return {
    items,
    pages,
    /** Nothing has come yet, and nothing has failed. */
    isLoading: query.isPending,
    isLoadingMore: query.isFetchingNextPage,
    /** Any request of the list is under way. */
    isFetching: query.isFetching,
    /** The server has said that there is nothing. */
    isEmpty: query.isSuccess && items.length === 0,
    /** There is nothing to show because a request failed. A list that has items keeps them. */
    hasFailed: query.isError && items.length === 0,
    error: query.error,
    hasMore: hasNextPage,
    /** Does nothing at the list's end and while a request is under way. */
    loadMore,
    /** Starts again from the first page; `onRefresh` does so under the indicator of a pull. */
    reload,
    refreshing,
    onRefresh,
  };
}

export function firstPageOf<Page>(list?: InfiniteData<Page>) {
  return list && { pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1) };
}

/** For `setQueryData`: a held list with each of its pages changed. */
export function everyPage<Page>(change: (page: Page) => Page) {
  return (list?: InfiniteData<Page>) => list && { ...list, pages: list.pages.map(change) };
}

function withoutRepeats<Item>(items: Item[], idOf?: (item: Item) => unknown) {
  if (!idOf) return items;
  const seen = new Set<unknown>();
  return items.filter((item) => !seen.has(idOf(item)) && seen.add(idOf(item)));
}
