import { useQuery } from "@tanstack/react-query";
import { callGateway } from "@/api/gateway/client";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";

interface SellerRequest {
  sellerId: string;
}

function onGetSellingUser(request: SellerRequest) {
  return callGateway("sellingGetSeller", request);
}

/** A seller's public profile and counts. Components that show the same seller share one request. */
export function useSellingUserQuery(request: SellerRequest) {
  return useQuery({
    queryKey: queryKeys.users.sellingUser(request),
    queryFn: () => onGetSellingUser(request),
    enabled: request.sellerId !== "",
  });
}

export function refreshSellingUser(request: SellerRequest) {
  return queryClient.invalidateQueries({ queryKey: queryKeys.users.sellingUser(request), exact: true });
}
