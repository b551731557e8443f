import { useEffect } from "react";
import { onGetApiData } from "@/api/gateway/client";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import {
  type DiscoveryListSortFilterRequest,
  DiscoveryListSortFilterRequest_DisplayType,
} from "@/api/protocol/discovery";
import { setFilterData } from "@/state/slices/filter";
import { setSearchFilterOption } from "@/state/slices/interface";
import { store } from "@/state/store";

export function onGetDiscoveryListSortFilter(discoveryListSortFilter: DiscoveryListSortFilterRequest) {
  return onGetApiData([{ discoveryListSortFilter }]);
}

async function load() {
  const { SEARCH_ITEM } = DiscoveryListSortFilterRequest_DisplayType;
  const { data } = await onGetDiscoveryListSortFilter({ displayType: SEARCH_ITEM });
  const orders = data.results[0]?.discoveryListSortFilter?.result ?? [];
  if (orders.length === 0) return;

  const standard = orders.findLast(({ isDefault }) => isDefault);
  if (standard) {
    const order = {
      buttonTitle: standard.title,
      selectedOrderType: standard.orderType,
      selectedOrderDesc: standard.orderDesc,
    };
    store.dispatch(setFilterData({ filterType: "search", filterDataType: { order } }));
  }
  const filterOptions = orders.map(({ title, orderDesc, orderType }) => ({ title, desc: orderDesc, orderType }));
  store.dispatch(setSearchFilterOption({ filterType: "search", filterOptionType: "order", filterOptions }));
}

/** Loads the orders in which a search can be sorted; until then the app's own are offered. */
export function useGetFilterSort() {
  useEffect(() => {
    load().catch(sendErrorExceptApollo);
  }, []);
}
