import { useQuery } from "@tanstack/react-query";
import { askGateway } from "@/api/gateway/client";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";

interface SellerRequest {
  sellerId: string;
}

function onGetSellingUser(request: SellerRequest) {
  return askGateway("sellingGetSeller", request);
}

/** A seller's public record and counts. Whoever asks for the same seller shares one request. */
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
