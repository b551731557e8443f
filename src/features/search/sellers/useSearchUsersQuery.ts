import { callGateway } from "@/api/gateway/client";
import type { DiscoveryGetSellerRequest } from "@/api/protocol/discovery";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";

export const defaultSearchUsersRequestBody: DiscoveryGetSellerRequest = { keyword: "", limitSize: 30 };

function onGetSearchUsers(request: DiscoveryGetSellerRequest) {
  return callGateway("discoveryGetSeller", request);
}

/** A paged list of the sellers whose names contain the keyword. */
export function useSearchUsersQuery(request: DiscoveryGetSellerRequest) {
  return usePagedList({
    queryKey: queryKeys.users.searchUsers(request),
    fetchPage: (cursor?: CursorPageParam) => onGetSearchUsers({ ...request, ...cursor }),
    nextCursor: getNextCursorPageParam,
    itemsOf: (page) => page.sellers,
    enabled: request.keyword !== "",
  });
}
