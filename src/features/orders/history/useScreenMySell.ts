import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { useHistoryPages } from "@/features/orders/history/useHistoryPages";
import { typeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { isCountKnown } from "@/state/slices/pagedList";
import { onGetMoreSellingItemList, onSetMySellingItemList } from "@/state/slices/tradeHistories";
import {
  getDefaultAllMySellingItemsArgs,
  getDefaultPublishedMySellingItemsArgs,
} from "@/state/slices/tradeHistoryRequests";
import { selectMySellingItemList, useAppDispatch, useAppSelector } from "@/state/store";

export function useScreenMySell() {
  const [query, setQuery] = useState("");
  const [showAll, setShowAll] = useState(true);
  const list = useAppSelector(selectMySellingItemList());
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  useEffect(
    () => logEvent({ event_id: EnumBrazeEventIds.ViewMySell, screen: EnumAmplitudeReferral.MyMain }),
    [logEvent],
  );

  const requestFor = showAll ? getDefaultAllMySellingItemsArgs : getDefaultPublishedMySellingItemsArgs;
  const pages = useHistoryPages(
    list,
    useCallback(() => dispatch(onSetMySellingItemList(requestFor({ query }))), [dispatch, requestFor, query]),
    (nextToken) => dispatch(onGetMoreSellingItemList(requestFor({ query, nextToken }))),
  );

  function startSelling() {
    logEvent({ event_id: EnumBrazeEventIds.TapAddNewItem });
    if (navigation.canGoBack()) navigation.goBack();
    typeCastedNavigate(navigation)("StackSell");
  }

  const count = isCountKnown(list) ? Number(list.data.totalCount) || 0 : undefined;
  return { pages, count, query, setQuery, showAll, setShowAll, startSelling };
}
