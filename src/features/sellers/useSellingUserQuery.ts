import { useQuery } from "@tanstack/react-query";
import { findInGateway } from "@/api/gateway/client";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";

interface SellerRequest {
  sellerId: string;
}

/** Returns null if the seller does not exist. */
async function onGetSellingUser(request: SellerRequest) {
  return (await findInGateway("sellingGetSeller", request)) ?? null;
}

/** A seller's public profile and counts, or null. Components that show the same seller share one request. */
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
