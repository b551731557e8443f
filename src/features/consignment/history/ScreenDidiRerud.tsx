/*
 * Lists the seller's requests and keeps them current. The screen logs the visit and loads the
 * carriers, while RequestList takes the requests from useRequestedItems and draws a card for each.
 * Gaining focus, the followed order and the cards themselves share refreshRequests, so they lead
 * to the same update.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useEffect } from "react";
import { FlatList, StyleSheet } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { ContentDidiRerud } from "@/features/consignment/history/ContentDidiRerud";
import { loadCarriers } from "@/features/consignment/service/carriers";
import { refreshRequests, useRequestedItems } from "@/features/consignment/service/useRequestedItems";
import { useFollowOrder } from "@/features/orders/useFollowOrder";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { Placeholder } from "@/ui/layout/Placeholder";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { pagedListProps } from "@/ui/list/pagedListProps";
import { Spinner } from "@/ui/loading/Spinner";

/** The seller's consignment and buyout requests. */
export function ScreenDidiRerud() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();

  useEffect(() => {
    logEvent({ event_id: EnumBrazeEventIds.view_consignment_page, screen: EnumAmplitudeReferral.ConsignmentListPage });
    // Not awaited, because the list can be drawn without the carriers; trackRequest looks them up
    // when it is called.
    void loadCarriers();
  }, [logEvent]);

  return (
    <VeskRootView>
      <HeaderCommon title="위탁 / 매입 내역" leftAction={() => navigate("StackMy")} />
      <RequestList />
    </VeskRootView>
  );
}

function RequestList() {
  const list = useRequestedItems();
  useFollowOrder("vesk-fifty-items", refreshRequests);
  // An imported function keeps its identity between renders, so it needs no useCallback here; an
  // inline one would run again after each render.
  useFocusEffect(refreshRequests);

  // The spinner is just for loading without items: during a later refresh, the cards stay on
  // screen and keep their state.
  if (list.isFetching && list.items.length === 0) return <Spinner button />;
  // Checked before the empty list, because a first load that failed has no items either and would
  // otherwise be shown as "no requests".
  if (list.hasFailed) return <FailureNotice message="내역을 불러오지 못했습니다." onRetry={list.reload} />;
  if (list.items.length === 0) return <Placeholder message="신청 내역이 없습니다." />;

  // A FlatList, because the cards have their own state and must not be recycled for another request.
  return (
    <FlatList
      {...pagedListProps(list)}
      role="list"
      initialNumToRender={3}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.list}
      renderItem={({ item, index }) => (
        <ContentDidiRerud requestedItem={item} refresh={refreshRequests} isFirstItem={index === 0} />
      )}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 60 } });
