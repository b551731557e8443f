import { useCallback, useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { useHistoryPages } from "@/features/orders/history/useHistoryPages";
import { onGetMoreBuyingItemList, onSetMyBuyingItemList } from "@/state/slices/tradeHistories";
import { getDefaultAllMyBuyingItemsArgs } from "@/state/slices/tradeHistoryRequests";
import { selectMyBuyingItemList, useAppDispatch, useAppSelector } from "@/state/store";

export function useScreenMyBuy() {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  useEffect(
    () => logEvent({ event_id: EnumBrazeEventIds.ViewMyOrder, screen: EnumAmplitudeReferral.MyMain }),
    [logEvent],
  );

  return useHistoryPages(
    useAppSelector(selectMyBuyingItemList()),
    useCallback(() => dispatch(onSetMyBuyingItemList(getDefaultAllMyBuyingItemsArgs({ query: "" }))), [dispatch]),
    (nextToken) => dispatch(onGetMoreBuyingItemList(getDefaultAllMyBuyingItemsArgs({ query: "", nextToken }))),
  );
}
