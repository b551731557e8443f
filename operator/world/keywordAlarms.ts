import { findItems } from "./itemSearch";
import type { Item, ItemStatus } from "./items";
import { notify } from "./notices";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** Words that a person waits for: new items that match them are collected. */
export interface KeywordAlarm {
  id: string;
  userId: string;
  keyword: string;
  isAlertEnabled: boolean;
  createdAt: number;
}

export const HIGHEST_ALARM_COUNT = 30;

export function alarmsOf({ keywordAlarms }: World, user: User): KeywordAlarm[] {
  return keywordAlarms.all.filter(({ userId }) => userId === user.id).reverse();
}

export function needAlarm({ keywordAlarms }: World, user: User, id: string): KeywordAlarm {
  const alarm = keywordAlarms.need(id);
  if (alarm.userId === user.id) return alarm;
  throw refusal("Forbidden resource");
}

/** Latest first. Without any word there is nothing to wait for. */
export function itemsForKeywords(world: World, keywords: readonly string[], statuses: readonly ItemStatus[]): Item[] {
  if (keywords.length === 0) return [];
  return findItems(world, { keywords, statuses }).sort((one, other) => other.createdAt - one.createdAt);
}

/** Tells everybody who waits for a word of a new item, once each. */
export function announceItem(world: World, item: Item): void {
  const told = new Set([item.sellerId]);
  for (const { userId, keyword, isAlertEnabled } of world.keywordAlarms.all) {
    if (!isAlertEnabled || told.has(userId) || !itemsForKeywords(world, [keyword], []).includes(item)) continue;
    told.add(userId);
    const title = `[${keyword}] 새 상품이 등록되었어요`;
    const action = "UserItemKeywordNotification";
    notify(world, { userId, type: "KEYWORD", action, title, body: item.name, itemId: item.id }, "keyword");
  }
}
