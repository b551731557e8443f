import { useReactiveVar } from "@apollo/client/react";
import { callGateway } from "@/api/gateway/client";
import type { NotificationItemListNotificationsRequest } from "@/api/protocol/notification";
import { ItemDto_Status } from "@/api/protocol/records/item";
import { NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { keywordListVar, selectedKeywordsVar } from "@/state/messages/notifications";
import type { CursorPageParam } from "@/state/serverLists/cursor";
import { getNextCursorPageParam } from "@/state/serverLists/cursor";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";

const { PUBLISHED, PAID, SOLD, SOLD_EXTERNAL } = ItemDto_Status;

function onGetNotificationItemList(request: NotificationItemListNotificationsRequest) {
  return callGateway("notificationItemListNotifications", request);
}

function useNotificationItemListQuery(request: NotificationItemListNotificationsRequest) {
  return usePagedList({
    queryKey: queryKeys.products.notificationItemList(request),
    fetchPage: (cursor?: CursorPageParam) => onGetNotificationItemList({ ...request, ...cursor }),
    nextCursor: getNextCursorPageParam,
    itemsOf: (page) => page.items,
    idOf: (item) => item.id,
  });
}

/** Returns the selected keywords, or all if none is selected. Ignores selected keywords that the user has deleted. */
export function getKeywordsToFetch(keywords: string[], selected: string[]) {
  const existing = selected.filter((keyword) => keywords.includes(keyword));
  return existing.length > 0 ? existing : keywords;
}

/** The items for the selected keywords, or for all of the user's keywords if none is selected. */
export function useKeywordFeed(showAll = false) {
  return useNotificationItemListQuery({
    viewType: NotificationDto_ViewType.KEYWORD,
    keywords: getKeywordsToFetch(useReactiveVar(keywordListVar), useReactiveVar(selectedKeywordsVar)),
    statuses: showAll ? [PUBLISHED, PAID, SOLD, SOLD_EXTERNAL] : [PUBLISHED],
  });
}

export function useOpenKeywordSetting() {
  const navigate = useTypeCastedNavigate();
  return () => navigate(EnumScreenNames.ScreenKeywordSetting, { listTitle: "키워드 알림 설정" });
}
