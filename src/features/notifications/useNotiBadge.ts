import { useAtom } from "jotai";
import { useCallback } from "react";
import { Platform } from "react-native";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { removeFromTray } from "@/features/notifications/tray";
import { onGetUnreadNotificationCounts } from "@/features/notifications/unreadCounts";
import { setBadge } from "@/platform/push";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { notiAtom } from "@/state/messages/notifications";

const { ACTIVITY, KEYWORD, TRANSACTION, CHAT } = NotificationDto_ViewType;

/** Always asks the server; an answer that lacks a kind is none. */
async function fetchUnreadNotificationCountQuery() {
  const viewTypes = [ACTIVITY, KEYWORD, TRANSACTION, CHAT];
  const { notificationUnreadCounts } = await onGetUnreadNotificationCounts({ viewTypes });
  return viewTypes.map((viewType) => {
    const entry = notificationUnreadCounts.find((candidate) => candidate.viewType === viewType);
    if (!entry) throw new Error(`No unread count of kind ${viewType}`);
    return entry.count;
  });
}

/** How much is unread, and what brings the counts and the app icon's badge up to date. */
export function useNotiBadge() {
  const [counts, setCounts] = useAtom(notiAtom);

  const getNotiCount = useCallback(async () => {
    // A visitor has nothing to read, and the server would refuse to count it.
    if (!VeskStorage.getString(VeskStorageIds.AccessToken)) return clearBadge();
    try {
      const [activity = 0, keyword = 0, transaction = 0, chat = 0] = await fetchUnreadNotificationCountQuery();
      setCounts((before) => ({
        ...before,
        unreadActivityNotificationCount: activity,
        unreadKewordNotificationCount: keyword,
        unreadChatCount: chat,
      }));
      await setBadgeCountFunc(activity + keyword + transaction + chat);
    } catch (error) {
      await clearBadge();
      trackErrorBase({ error, message: "Noti Count Error" });
    }
  }, [setCounts]);

  return {
    unreadChatCount: counts.unreadChatCount,
    unreadNotificationCount: counts.unreadActivityNotificationCount,
    unreadKeywordCount: counts.unreadKewordNotificationCount,
    getNotiCount,
    setBadgeCountFunc,
  };
}

/** Android's launchers count what lies in the tray. */
async function clearBadge() {
  await setBadgeCountFunc(0);
  if (Platform.OS === "android") await removeFromTray(() => true);
}

/** A system may refuse a badge; the counts inside the app hold all the same. */
async function setBadgeCountFunc(count: number) {
  await setBadge(count).catch(() => undefined);
}
