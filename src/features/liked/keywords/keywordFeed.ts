import { useReactiveVar } from "@apollo/client/react";
import { askGateway } from "@/api/gateway/client";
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
  return askGateway("notificationItemListNotifications", request);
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

/** A chosen keyword that was deleted since has no chip to take the choice back, and so does not count. */
export function keywordsToAsk(own: string[], chosen: string[]) {
  const stillOwn = chosen.filter((keyword) => own.includes(keyword));
  return stillOwn.length > 0 ? stillOwn : own;
}

/** The items of the keywords whose chips are chosen, else of all the person's keywords. */
export function useKeywordFeed(showAll = false) {
  return useNotificationItemListQuery({
    viewType: NotificationDto_ViewType.KEYWORD,
    keywords: keywordsToAsk(useReactiveVar(keywordListVar), useReactiveVar(selectedKeywordsVar)),
    statuses: showAll ? [PUBLISHED, PAID, SOLD, SOLD_EXTERNAL] : [PUBLISHED],
  });
}

export function useOpenKeywordSetting() {
  const navigate = useTypeCastedNavigate();
  return () => navigate(EnumScreenNames.ScreenKeywordSetting, { listTitle: "키워드 알림 설정" });
}
