import { isRecord } from "@/api/isRecord";
import { appConfig } from "@/config/appConfig";
import { readRealtimeValue } from "@/platform/realtime";
import { userVar } from "@/state/user/session";
import { notiVar } from "./notifications";

/** Reduces the count of unread chat rooms when the user opens a room with unread messages. */
export async function handleNotiVarDecreaseUnreadChatCount(roomSourceId: string) {
  const userId = userVar()?.id;
  if (!userId) return;
  const [buyerId] = roomSourceId.split("-");
  const side = userId === buyerId ? "buyerUnreadCount" : "sellerUnreadCount";
  const last = await readRealtimeValue(`${appConfig.FIREBASE.PATH_CHAT}/${roomSourceId}/last`).catch(() => undefined);
  const hasUnread = isRecord(last) && Number(last[side]) > 0;
  if (!hasUnread || userVar()?.id !== userId) return;
  const { unreadChatCount } = notiVar();
  notiVar({ ...notiVar(), unreadChatCount: Math.max(0, unreadChatCount - 1) });
}
