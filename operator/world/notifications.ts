import type { Account } from "./accounts";
import { newId } from "./ids";
import { imageAddress } from "./images";
import type { World } from "./world";

/** An entry of the notification list. */
export interface Notification {
  id: string;
  userId: string;
  type: "ACTIVITY" | "TRANSACTION" | "KEYWORD" | "NOTICE";
  /** A code such as "SellerPurchasePaid". */
  action?: string;
  title: string;
  body: string;
  /** Its picture is shown with the notification. */
  itemId?: string;
  deepLink?: string;
  isRead: boolean;
  sentAt: number;
}

/** Adds an entry to the notification list, and sends a push unless the user has switched off this type of alert. */
export function notify(
  world: World,
  contents: Omit<Notification, "id" | "isRead" | "sentAt">,
  alert: keyof Account["alerts"] = "purchase",
): Notification {
  const notice = world.notifications.add({ ...contents, id: newId("NO"), isRead: false, sentAt: Date.now() });
  const { id, userId, type, action = "", title, body, itemId, sentAt } = notice;
  const account = world.accounts.get(userId);
  if (!account?.pushToken || !account.alerts[alert]) return notice;

  const unread = world.notifications.all.filter((other) => other.userId === userId && !other.isRead);
  const data = {
    id,
    type,
    action,
    deeplink: linkOf(notice) ?? "",
    thumbnailImage: pictureOfItem(world, itemId) ?? "",
    createdAt: new Date(sentAt).toISOString(),
    notificationCount: String(unread.length),
  };
  world.outside.push({ device: account.pushToken, message: { notification: { title, body }, data } });
  return notice;
}

export const linkOf = ({ deepLink, itemId }: Notification) => deepLink ?? (itemId && `vesk://items/${itemId}`);

export function pictureOfItem(world: World, itemId?: string) {
  const thumbnail = world.items.get(itemId)?.thumbnail;
  return thumbnail && imageAddress(world.origin, thumbnail);
}
