import { useInfiniteQuery } from "@tanstack/react-query";
import { onGetApiDataSingle, requireAnswer } from "@/api/gateway/client";
import type { DiscoveryGetSellerRequest, DiscoveryGetSellerResult } from "@/api/protocol/discovery";
import type { StringValue } from "@/api/protocol/records/values";
import { queryKeys } from "@/state/serverLists/queryKeys";

export const defaultSearchUsersRequestBody: DiscoveryGetSellerRequest = { keyword: "", limitSize: 30 };

const nobody: DiscoveryGetSellerResult = { sellers: [] };

export async function onGetSearchUsers(discoveryGetSeller: DiscoveryGetSellerRequest) {
  return requireAnswer(await onGetApiDataSingle({ discoveryGetSeller }), "discoveryGetSeller");
}

/** The sellers whose names have the keyword in them, page by page. Each keyword has pages of its own. */
export function useSearchUsersQuery(request: DiscoveryGetSellerRequest, options?: { enabled?: boolean }) {
  const first: StringValue | undefined = undefined;
  return useInfiniteQuery({
    queryKey: queryKeys.users.searchUsers(request),
    queryFn: ({ pageParam }: { pageParam?: StringValue }) =>
      request.keyword ? onGetSearchUsers({ ...request, nextToken: pageParam }) : nobody,
    initialPageParam: first,
    getNextPageParam: ({ nextToken }) => (nextToken?.value ? nextToken : undefined),
    ...options,
  });
}
