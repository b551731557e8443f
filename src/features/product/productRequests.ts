import { callGateway, findInGateway, onGetApiData } from "@/api/gateway/client";
import type {
  SellingGetItemDetailRequest,
  SellingListAvailableCouponsRequest,
  SellingListRecommendItemsRequest,
  SellingUpsertExternalItemRequest,
  SellingViewCountExternalItemRequest,
} from "@/api/protocol/selling";

function onGetSellingItemDetail(request: SellingGetItemDetailRequest) {
  return findInGateway("sellingGetItemDetail", request);
}

/** Returns undefined if the item does not exist. Throws if the server did not answer. */
export async function loadDetail(itemId: string) {
  return itemId ? (await onGetSellingItemDetail({ itemId }))?.item : undefined;
}

export function onGetSellingListRecommendItems(request: SellingListRecommendItemsRequest) {
  return callGateway("sellingListRecommendItems", request);
}

export function onSellingViewCountExternalItems(sellingViewCountExternalItems: SellingViewCountExternalItemRequest) {
  return onGetApiData([{ sellingViewCountExternalItems }]);
}

export function onUpsertSellingExternalItemDetail(sellingUpsertExternalItems: SellingUpsertExternalItemRequest) {
  return onGetApiData([{ sellingUpsertExternalItems }]);
}

export function onGetSellingListAvailableCouponsRequest(request: SellingListAvailableCouponsRequest) {
  return callGateway("sellingListAvailableCoupons", request);
}
