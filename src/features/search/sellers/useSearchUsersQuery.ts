import { askGateway } from "@/api/gateway/client";
import type { DiscoveryGetSellerRequest } from "@/api/protocol/discovery";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";

export const defaultSearchUsersRequestBody: DiscoveryGetSellerRequest = { keyword: "", limitSize: 30 };

function onGetSearchUsers(request: DiscoveryGetSellerRequest) {
  return askGateway("discoveryGetSeller", request);
}

/** The sellers whose names have the keyword in them, page by page. Each keyword has pages of its own. */
export function useSearchUsersQuery(request: DiscoveryGetSellerRequest) {
  return usePagedList({
    queryKey: queryKeys.users.searchUsers(request),
    fetchPage: (cursor?: CursorPageParam) => onGetSearchUsers({ ...request, ...cursor }),
    nextCursor: getNextCursorPageParam,
    itemsOf: (page) => page.sellers,
    enabled: request.keyword !== "",
  });
}
