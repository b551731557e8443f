import { onGetApiData, onGetApiDataSingle } from "@/api/gateway/client";
import type {
  SellingGetItemDetailRequest,
  SellingListAvailableCouponsRequest,
  SellingListRecommendItemsRequest,
  SellingUpsertExternalItemRequest,
  SellingViewCountExternalItemRequest,
} from "@/api/protocol/selling";

function onGetSellingItemDetail(sellingGetItemDetail: SellingGetItemDetailRequest) {
  return onGetApiData([{ sellingGetItemDetail }]);
}

export async function loadDetail(itemId: string) {
  const { data } = await onGetSellingItemDetail({ itemId });
  return data.results[0]?.sellingGetItemDetail?.item;
}

export function onGetSellingListRecommendItems(sellingListRecommendItems: SellingListRecommendItemsRequest) {
  return onGetApiData([{ sellingListRecommendItems }]);
}

export function onSellingViewCountExternalItems(sellingViewCountExternalItems: SellingViewCountExternalItemRequest) {
  return onGetApiData([{ sellingViewCountExternalItems }]);
}

export function onUpsertSellingExternalItemDetail(sellingUpsertExternalItems: SellingUpsertExternalItemRequest) {
  return onGetApiData([{ sellingUpsertExternalItems }]);
}

/** Throws if the server refuses the request. */
export async function onGetSellingListAvailableCouponsRequest(
  sellingListAvailableCoupons: SellingListAvailableCouponsRequest,
) {
  const result = await onGetApiDataSingle({ sellingListAvailableCoupons });
  return result?.sellingListAvailableCoupons ?? { userCoupons: [] };
}
