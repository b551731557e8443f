/*
 * Stores nothing itself: it reads the alarms kept in the world, checks their owner, and matches
 * new items against them. Matching goes through findItems, so an alarm follows the same rules as a
 * keyword search. Whether a match also becomes a push is decided in notify, by the user's
 * "keyword" switch.
 */
import { findItems } from "./itemSearch";
import type { Item, ItemStatus } from "./items";
import { notify } from "./notifications";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** Notifies a user of new items that match a keyword. */
export interface KeywordAlarm {
  id: string;
  userId: string;
  keyword: string;
  isAlertEnabled: boolean;
  createdAt: number;
}

export const MAX_ALARM_COUNT = 30;

export function alarmsOf({ keywordAlarms }: World, user: User): KeywordAlarm[] {
  return keywordAlarms.all.filter(({ userId }) => userId === user.id).reverse();
}

export function requireAlarm({ keywordAlarms }: World, user: User, id: string): KeywordAlarm {
  const alarm = keywordAlarms.getOrThrow(id);
  if (alarm.userId === user.id) return alarm;
  throw refusal("Forbidden resource");
}

/** Newest first. Empty without keywords. */
export function itemsForKeywords(world: World, keywords: readonly string[], statuses: readonly ItemStatus[]): Item[] {
  // findItems takes an empty list as no restriction and would return the whole shop.
  if (keywords.length === 0) return [];
  return findItems(world, { keywords, statuses }).sort((one, other) => other.createdAt - one.createdAt);
}

/** Notifies each user with a matching keyword once. */
export function notifyKeywordMatches(world: World, item: Item): void {
  // Starting with the seller keeps sellers from being notified of their own items.
  const notifiedIds = new Set([item.sellerId]);
  for (const { userId, keyword, isAlertEnabled } of world.keywordAlarms.all) {
    // The empty status list stands for the public statuses, so a draft notifies nobody. The item
    // must be the very object held in world.items, because includes does not recognise a copy.
    if (!isAlertEnabled || notifiedIds.has(userId) || !itemsForKeywords(world, [keyword], []).includes(item)) continue;
    notifiedIds.add(userId);
    const title = `[${keyword}] 새 상품이 등록되었어요`;
    const action = "UserItemKeywordNotification";
    notify(world, { userId, type: "KEYWORD", action, title, body: item.name, itemId: item.id }, "keyword");
  }
}
