import { Platform } from "react-native";
import { buildSettings } from "@/config/appConfig";
import { notiLogEvent } from "@/features/notifications/push/notiLogEvent";
import { refreshWhatItChanges } from "@/features/notifications/push/refreshes";
import { onReadNotification } from "@/features/notifications/readNotification";
import type { PushMessage } from "@/platform/push/types";
import {
  addChatNotification,
  addNotificationForeground,
  type ChatNotification,
  chatNotifications,
  EnumNotificationChatType,
} from "@/state/messages/chat";
import { startOfDay } from "@/ui/format/time";

export interface PushContext {
  routeDeepLink: (link: string, push?: PushMessage) => unknown;
  getNotiCount: () => unknown;
}

const isChat = ({ data }: PushMessage) => data.type === EnumNotificationChatType.Chat;

/** The system shows nothing for a push that finds the app in use: it becomes a banner, unless it is no news. */
export function handleForegroundPush(push: PushMessage, { getNotiCount }: PushContext) {
  refreshWhatItChanges(push);
  if (isChat(push) ? isOfOpenRoom(push) : isFromEarlierDay(push)) return;
  if (isChat(push)) addChatNotification(chatBannerOf(push));
  else addNotificationForeground(push);
  getNotiCount();
}

/** It was tapped in the tray while the app lay in the background. */
export function handleOpenedPush(push: PushMessage, context: PushContext) {
  follow(push, context);
  if (isChat(push) || !push.data.deeplink) return;
  context.getNotiCount();
  notiLogEvent(push);
}

/** Its tap started the app. iOS tells of that tap once more, as of any other. */
export function handleLaunchingPush(push: PushMessage, context: PushContext) {
  if (!isChat(push) && !push.data.deeplink) return;
  if (Platform.OS !== "ios") follow(push, context);
  context.getNotiCount();
}

function follow(push: PushMessage, { routeDeepLink, getNotiCount }: PushContext) {
  const { id, deeplink } = push.data;
  if (isChat(push)) {
    routeDeepLink("", push);
  } else if (deeplink) {
    void onReadNotification(id, getNotiCount);
    routeDeepLink(deeplink);
  }
}

function isOfOpenRoom({ data }: PushMessage) {
  return Boolean(data.chatRoomId) && data.chatRoomId === chatNotifications().activeChatRoomId;
}

/** A date that cannot be read counts as today's. */
function isFromEarlierDay({ data }: PushMessage) {
  return Date.parse(data.createdAt ?? "") < startOfDay(Date.now());
}

function chatBannerOf({ messageId, notification, data }: PushMessage): ChatNotification {
  return {
    id: messageId || "1234",
    image: data.thumbnailImage || buildSettings.chatBannerImage,
    name: data.myNickname || "VESK",
    nameOther: data.opponentNickname || "VESK",
    message: notification?.body ?? "",
    itemId: data.itemId ?? "",
    chatRoomId: data.chatRoomId ?? "",
  };
}
