import { Platform } from "react-native";
import { buildSettings } from "@/config/appConfig";
import { notiLogEvent } from "@/features/notifications/push/notiLogEvent";
import { refreshChangedData } from "@/features/notifications/push/refreshes";
import { onReadNotification } from "@/features/notifications/readNotification";
import type { PushMessage } from "@/platform/push/types";
import {
  addChatNotification,
  addNotificationForeground,
  type ChatNotification,
  chatNotifications,
  EnumNotificationChatType,
} from "@/state/messages/chat";
import { isSignedIn } from "@/state/user/session";
import { startOfDay } from "@/ui/format/time";

export interface PushContext {
  routeDeepLink: (link: string, push?: PushMessage) => unknown;
  getNotiCount: () => unknown;
}

const isChat = ({ data }: PushMessage) => data.type === EnumNotificationChatType.Chat;

/** False for campaigns, which are also sent to visitors. */
const isPersonal = (push: PushMessage) => isChat(push) || /^(Buyer|Seller|User)/.test(push.data.action ?? "");

/** Shows a banner, because the system does not show pushes while the app is in the foreground. */
export function handleForegroundPush(push: PushMessage, { getNotiCount }: PushContext) {
  refreshChangedData(push);
  // The server may not know yet that the user has signed out.
  if (isPersonal(push) && !isSignedIn()) return;
  if (isChat(push)) {
    if (isForOpenRoom(push)) return;
    addChatNotification(createChatBanner(push));
  } else {
    if (isFromEarlierDay(push)) return;
    addNotificationForeground(push);
  }
  getNotiCount();
}

/** Handles a tap in the tray while the app was in the background. */
export function handleOpenedPush(push: PushMessage, context: PushContext) {
  openPushLink(push, context);
  if (isChat(push) || !push.data.deeplink) return;
  context.getNotiCount();
  notiLogEvent(push);
}

/** Handles the tap that started the app. Opens no link on iOS, which also calls `handleOpenedPush` for this tap. */
export function handleLaunchingPush(push: PushMessage, context: PushContext) {
  if (!isChat(push) && !push.data.deeplink) return;
  if (Platform.OS !== "ios") openPushLink(push, context);
  context.getNotiCount();
}

function openPushLink(push: PushMessage, { routeDeepLink, getNotiCount }: PushContext) {
  const { id, deeplink } = push.data;
  if (isChat(push)) {
    routeDeepLink("", push);
  } else if (deeplink) {
    void onReadNotification(id, getNotiCount);
    routeDeepLink(deeplink);
  }
}

function isForOpenRoom({ data }: PushMessage) {
  return Boolean(data.chatRoomId) && data.chatRoomId === chatNotifications().activeChatRoomId;
}

/** Returns false for a missing or invalid date. */
function isFromEarlierDay({ data }: PushMessage) {
  return Date.parse(data.createdAt ?? "") < startOfDay(Date.now());
}

function createChatBanner({ messageId, notification, data }: PushMessage): ChatNotification {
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
