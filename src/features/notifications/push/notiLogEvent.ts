import { EnumBrazeEventIds } from "@/analytics/events";
import { logCompletedEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumNotificationActionType } from "@/features/notifications/actionTypes";
import type { PushMessage } from "@/platform/push/types";
import { extractProductName } from "@/ui/format/text";

export function notiLogEvent({ data, notification }: PushMessage) {
  const { action, designer = "", category = "", condition = "" } = data;
  if (!action) return;
  const isOfKeyword = action === EnumNotificationActionType.UserItemKeywordNotification;
  logCompletedEvent({
    event_id: EnumBrazeEventIds.TapNotificationOpen,
    screen: EnumAmplitudeReferral.InApp,
    action,
    designer,
    category,
    condition,
    ...(isOfKeyword && { keyword: extractProductName(notification?.title ?? "") }),
  });
}
