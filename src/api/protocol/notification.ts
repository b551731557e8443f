import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { bool, string, uint32 } from "@/api/gateway/kinds";
import { ItemDto, ItemDto_Status } from "./records/item";
import { KeywordNotificationDto, NotificationDto, NotificationDto_ViewType } from "./records/notification";
import { StringValue } from "./records/values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external.notification";

export const NotificationListNotificationsRequest = message("NotificationListNotificationsRequest", {
  viewType: [1, NotificationDto_ViewType],
  prevToken: [100, StringValue],
  nextToken: [101, StringValue],
});
export type NotificationListNotificationsRequest = RecordOf<typeof NotificationListNotificationsRequest>;

export const NotificationListNotificationsResult = message("NotificationListNotificationsResult", {
  notifications: [1, repeated(NotificationDto)],
  prevToken: [100, StringValue],
  nextToken: [101, StringValue],
});
export type NotificationListNotificationsResult = RecordOf<typeof NotificationListNotificationsResult>;

export const NotificationSetReadAllNotificationsRequest = message("NotificationSetReadAllNotificationsRequest", {
  viewType: [1, NotificationDto_ViewType],
});
export type NotificationSetReadAllNotificationsRequest = RecordOf<typeof NotificationSetReadAllNotificationsRequest>;

export const NotificationSetReadAllNotificationsResult = message("NotificationSetReadAllNotificationsResult", {});
export type NotificationSetReadAllNotificationsResult = RecordOf<typeof NotificationSetReadAllNotificationsResult>;

export const NotificationItemListNotificationsRequest = message("NotificationItemListNotificationsRequest", {
  viewType: [1, NotificationDto_ViewType],
  keywords: [2, repeated(string)],
  statuses: [3, repeated(ItemDto_Status)],
  nextToken: [100, StringValue],
});
export type NotificationItemListNotificationsRequest = RecordOf<typeof NotificationItemListNotificationsRequest>;

export const NotificationItemListNotificationsResult = message("NotificationItemListNotificationsResult", {
  items: [1, repeated(ItemDto)],
  totalCount: [98, uint32],
  hasNew: [99, bool],
  nextToken: [100, StringValue],
});
export type NotificationItemListNotificationsResult = RecordOf<typeof NotificationItemListNotificationsResult>;

export const NotificationIsNewRequest = message("NotificationIsNewRequest", {
  viewType: [1, NotificationDto_ViewType],
});
export type NotificationIsNewRequest = RecordOf<typeof NotificationIsNewRequest>;

export const NotificationIsNewResult = message("NotificationIsNewResult", {
  isNew: [1, bool],
});
export type NotificationIsNewResult = RecordOf<typeof NotificationIsNewResult>;

export const NotificationUnreadCountRequest = message("NotificationUnreadCountRequest", {
  userId: [1, string],
  viewType: [2, NotificationDto_ViewType],
});
export type NotificationUnreadCountRequest = RecordOf<typeof NotificationUnreadCountRequest>;

export const NotificationUnreadCountResult = message("NotificationUnreadCountResult", {
  count: [1, uint32],
});
export type NotificationUnreadCountResult = RecordOf<typeof NotificationUnreadCountResult>;

export const NotificationClearAllKeywordNotificationRequest = message(
  "NotificationClearAllKeywordNotificationRequest",
  {},
);
export type NotificationClearAllKeywordNotificationRequest = RecordOf<
  typeof NotificationClearAllKeywordNotificationRequest
>;

export const NotificationClearAllKeywordNotificationResult = message("NotificationClearAllKeywordNotificationResult", {
  keywordNotifications: [1, repeated(KeywordNotificationDto)],
});
export type NotificationClearAllKeywordNotificationResult = RecordOf<
  typeof NotificationClearAllKeywordNotificationResult
>;

export const NotificationListKeywordNotificationRequest = message("NotificationListKeywordNotificationRequest", {});
export type NotificationListKeywordNotificationRequest = RecordOf<typeof NotificationListKeywordNotificationRequest>;

export const NotificationListKeywordNotificationResult = message("NotificationListKeywordNotificationResult", {
  keywordNotifications: [1, repeated(KeywordNotificationDto)],
});
export type NotificationListKeywordNotificationResult = RecordOf<typeof NotificationListKeywordNotificationResult>;

export const NotificationRegisterKeywordNotificationRequest = message(
  "NotificationRegisterKeywordNotificationRequest",
  {
    keyword: [1, string],
  },
);
export type NotificationRegisterKeywordNotificationRequest = RecordOf<
  typeof NotificationRegisterKeywordNotificationRequest
>;

export const NotificationRegisterKeywordNotificationResult = message("NotificationRegisterKeywordNotificationResult", {
  id: [1, string],
  keyword: [2, string],
  isAlertEnabled: [3, bool],
});
export type NotificationRegisterKeywordNotificationResult = RecordOf<
  typeof NotificationRegisterKeywordNotificationResult
>;

export const NotificationToggleKeywordNotificationAlertEnableRequest = message(
  "NotificationToggleKeywordNotificationAlertEnableRequest",
  {
    id: [1, string],
  },
);
export type NotificationToggleKeywordNotificationAlertEnableRequest = RecordOf<
  typeof NotificationToggleKeywordNotificationAlertEnableRequest
>;

export const NotificationToggleKeywordNotificationAlertEnableResult = message(
  "NotificationToggleKeywordNotificationAlertEnableResult",
  {
    keywordNotification: [1, KeywordNotificationDto],
  },
);
export type NotificationToggleKeywordNotificationAlertEnableResult = RecordOf<
  typeof NotificationToggleKeywordNotificationAlertEnableResult
>;

export const NotificationUnregisterKeywordNotificationRequest = message(
  "NotificationUnregisterKeywordNotificationRequest",
  {
    id: [1, string],
  },
);
export type NotificationUnregisterKeywordNotificationRequest = RecordOf<
  typeof NotificationUnregisterKeywordNotificationRequest
>;

export const NotificationUnregisterKeywordNotificationResult = message(
  "NotificationUnregisterKeywordNotificationResult",
  {
    keywordNotification: [1, KeywordNotificationDto],
  },
);
export type NotificationUnregisterKeywordNotificationResult = RecordOf<
  typeof NotificationUnregisterKeywordNotificationResult
>;

export const NotificationListUnreadCountsRequest = message("NotificationListUnreadCountsRequest", {
  viewTypes: [1, repeated(NotificationDto_ViewType)],
});
export type NotificationListUnreadCountsRequest = RecordOf<typeof NotificationListUnreadCountsRequest>;

export const NotificationListUnreadCountsResult_NotificationUnreadCount = message(
  "NotificationListUnreadCountsResult_NotificationUnreadCount",
  {
    viewType: [1, NotificationDto_ViewType],
    count: [2, uint32],
  },
);
export type NotificationListUnreadCountsResult_NotificationUnreadCount = RecordOf<
  typeof NotificationListUnreadCountsResult_NotificationUnreadCount
>;

export const NotificationListUnreadCountsResult = message("NotificationListUnreadCountsResult", {
  notificationUnreadCounts: [1, repeated(NotificationListUnreadCountsResult_NotificationUnreadCount)],
});
export type NotificationListUnreadCountsResult = RecordOf<typeof NotificationListUnreadCountsResult>;
