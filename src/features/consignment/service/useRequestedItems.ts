import graphqlClient from "@/api/graphql/client";
import { GET_DIDIRERUD_LIST } from "@/api/graphql/documents/consignment";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";
import { consignmentOptions } from "@/features/consignment/service/requests";
import { queryClient, uncachedQueryOptions } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { mapPages, usePagedList } from "@/state/serverLists/usePagedList";

async function fetchPage(lastAt?: number) {
  const { data } = await graphqlClient.query({
    query: GET_DIDIRERUD_LIST,
    variables: { userGetRequestedItemsInput230228: { lastAt: lastAt ?? null } },
    ...consignmentOptions,
    // Otherwise, a refresh after a change returns the answer to a request that was sent before it.
    context: { ...consignmentOptions.context, queryDeduplication: false },
  });
  if (!data) throw new Error("The list of requests did not come");
  return data.userGetRequestedItems230228;
}

type Page = Awaited<ReturnType<typeof fetchPage>>;

/** The seller's requests, kept only while their screen is open. */
export function useRequestedItems() {
  return usePagedList({
    ...uncachedQueryOptions,
    queryKey: queryKeys.consignments.requests(),
    fetchPage,
    nextCursor: ({ isLimit, lastAt }) => (isLimit ? undefined : lastAt),
    itemsOf: ({ requestedItems }) => requestedItems,
    idOf: ({ id }) => id,
  });
}

/** Fetches all loaded requests again, while the list stays where the user has scrolled it. */
export const refreshRequests = () => void queryClient.refetchQueries({ queryKey: queryKeys.consignments.requests() });

/** Fetches the current state of a request. Searches page by page, from `lastAt`. */
export async function findRequest(id: string, lastAt?: number): Promise<RequestedItem | undefined> {
  const page = await fetchPage(lastAt);
  const found = page.requestedItems.find((request) => request.id === id);
  return found || page.isLimit || !page.lastAt ? found : findRequest(id, page.lastAt);
}

/** Resolves to the request if the server has applied a decision whose answer was lost. */
export async function findDecided(id: string, isDecided: (request: RequestedItem) => boolean) {
  const request = await findRequest(id);
  return request && isDecided(request) ? request : undefined;
}

/** Merges the changed request into the loaded list. */
export function updateOneOfRequestedItemList(changed?: Partial<RequestedItem>) {
  if (!changed) return;
  const withChange = (page: Page) => ({
    ...page,
    requestedItems: page.requestedItems.map((request) =>
      request.id === changed.id ? { ...request, ...changed } : request,
    ),
  });
  queryClient.setQueryData(queryKeys.consignments.requests(), mapPages(withChange));
}
