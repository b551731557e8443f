import { isRecord } from "@/api/isRecord";
import { appConfig } from "@/config/appConfig";
import { readRealtimeValue } from "@/platform/realtime";
import { userVar } from "@/state/person/session";
import { notiVar } from "./notifications";

/** Takes an opened chat room off the count of unread ones, if the user had something unread in it. */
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
