import { newId } from "./ids";
import type { World } from "./world";

/** An entry of the notification centre. */
export interface Notice {
  id: string;
  userId: string;
  type: "ACTIVITY" | "TRANSACTION" | "KEYWORD" | "NOTICE";
  title: string;
  body: string;
  /** What it is about, for its picture. */
  itemId?: string;
  deepLink?: string;
  isRead: boolean;
  sentAt: number;
}

export function notify(world: World, notice: Omit<Notice, "id" | "isRead" | "sentAt">): Notice {
  return world.notices.add({ ...notice, id: newId("NO"), isRead: false, sentAt: Date.now() });
}
