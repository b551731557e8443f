/*
 * Answers the app's notification calls from the in-memory world, for the user held in the gateway
 * context. Notices pass from notificationsInTab, which picks and sorts them, through pageFor to
 * noticeRecord, while the badge calls share unreadCountOf. Marking a tab as read writes to the
 * same notice objects that those counts later read, so a count falls as soon as the tab is marked.
 * Keyword alarms are a separate list: a change to one goes through requireAlarm first, and
 * alarmRecord shapes most of the replies.
 */
import type { PartOf } from "@/api/gateway/codec";
import { toEnumName } from "@/api/gateway/enumeration";
import { ItemDto_Status } from "@/api/protocol/records/item";
import {
  type KeywordNotificationDto,
  type NotificationDto,
  NotificationDto_Status as Status,
  NotificationDto_ViewType as ViewType,
} from "@/api/protocol/records/notification";
import { unreadTotal } from "../world/chats";
import { newId } from "../world/ids";
import type { ItemStatus } from "../world/items";
import { alarmsOf, itemsForKeywords, type KeywordAlarm, MAX_ALARM_COUNT, requireAlarm } from "../world/keywordAlarms";
import { linkOf, type Notification, pictureOfItem } from "../world/notifications";
import { refusal } from "../world/refusal";
import type { GatewayContext, Operations } from "./context";
import { pageFor } from "./paging";
import { itemRecord } from "./records/items";
import { optional } from "./records/values";

/**
 * A notice's own label is finer than its tab: a TRANSACTION notice is labelled TRANSACTION here,
 * yet tabOf lists it under ACTIVITY.
 */
const VIEWS: Record<Notification["type"], ViewType> = {
  ACTIVITY: ViewType.ACTIVITY,
  NOTICE: ViewType.ACTIVITY,
  TRANSACTION: ViewType.TRANSACTION,
  KEYWORD: ViewType.KEYWORD,
};

/** The app's notification list has two tabs: keyword alarms, and everything else. */
const tabOf = ({ type }: Notification) => (type === "KEYWORD" ? ViewType.KEYWORD : ViewType.ACTIVITY);

/**
 * A viewType other than KEYWORD or ACTIVITY gives an empty list, because tabOf yields just those
 * two.
 */
function notificationsInTab(viewType: number, { world, user }: GatewayContext): Notification[] {
  // The filter makes a new array, so sorting newest first leaves the world's own order alone.
  return world.notifications.all
    .filter((notice) => notice.userId === user.id && tabOf(notice) === viewType)
    .sort((one, other) => other.sentAt - one.sentAt);
}

/**
 * Chats have their own unread total, so CHAT must branch off before the tab lookup, which would
 * find no notices for it and give 0.
 */
function unreadCountOf(viewType: number, context: GatewayContext): number {
  if (viewType === ViewType.CHAT) return unreadTotal(context.world, context.user);
  return notificationsInTab(viewType, context).filter(({ isRead }) => !isRead).length;
}

/**
 * One timestamp fills both time fields: sentAt wrapped in a value object, registeredAt as the bare
 * number.
 */
function noticeRecord(notice: Notification, { world }: GatewayContext): PartOf<NotificationDto> {
  const { id, type, action, title, body, itemId, isRead, sentAt } = notice;
  return {
    id,
    viewType: VIEWS[type],
    status: isRead ? Status.READ : Status.UNREAD,
    sentAt: { value: sentAt },
    registeredAt: sentAt,
    action,
    itemId,
    title,
    body,
    deepLink: optional(linkOf(notice)),
    imageUrl: pictureOfItem(world, itemId),
  };
}

const alarmRecord = ({ id, keyword, isAlertEnabled }: KeywordAlarm): PartOf<KeywordNotificationDto> => ({
  id,
  keyword,
  isAlertEnabled,
  isActive: true,
});

/** Ignores unknown statuses, which the app also sends. */
function itemStatuses(statuses: readonly number[]): ItemStatus[] {
  return statuses.flatMap((status) => {
    const name = toEnumName(ItemDto_Status, status);
    // An empty array drops the status and a one-element array keeps it, so three statuses with one
    // unknown give two names.
    return name === "UNRECOGNIZED" ? [] : [name];
  });
}

export const notificationOperations = {
  notificationListNotifications({ viewType, nextToken }, context) {
    const page = pageFor({ nextToken }, notificationsInTab(viewType, context));
    return {
      notifications: page.entries.map((notice) => noticeRecord(notice, context)),
      nextToken: page.nextToken,
    };
  },

  // Reading a tab covers all of its notices, not just the page last fetched.
  notificationSetReadAllNotifications({ viewType }, context) {
    for (const notice of notificationsInTab(viewType, context)) notice.isRead = true;
    return {};
  },

  // The keywords and statuses choose the items, while viewType affects hasNew alone.
  notificationItemListNotifications({ viewType, keywords, statuses, nextToken }, context) {
    const items = itemsForKeywords(context.world, keywords, itemStatuses(statuses));
    const page = pageFor({ nextToken }, items);
    // The total is taken before paging: 45 matches give a first page of 20 with a totalCount of
    // 45.
    return {
      items: page.entries.map((item) => itemRecord(item, context)),
      totalCount: items.length,
      hasNew: unreadCountOf(viewType, context) > 0,
      nextToken: page.nextToken,
    };
  },

  notificationIsNew: ({ viewType }, context) => ({ isNew: unreadCountOf(viewType, context) > 0 }),

  notificationUnreadCount({ userId, viewType }, context) {
    // The request names a user, but the count comes from the context, so a differing id is refused
    // instead of being answered with another user's number.
    if (userId !== context.user.id) throw refusal("Forbidden resource");
    return { count: unreadCountOf(viewType, context) };
  },

  // Replies keep the order of the requested view types, and a repeated type is counted again.
  notificationListUnreadCounts: ({ viewTypes }, context) => ({
    notificationUnreadCounts: viewTypes.map((viewType) => ({ viewType, count: unreadCountOf(viewType, context) })),
  }),

  notificationListKeywordNotification: (_request, { world, user }) => ({
    keywordNotifications: alarmsOf(world, user).map(alarmRecord),
  }),

  notificationRegisterKeywordNotification({ keyword }, { world, user }) {
    const alarms = alarmsOf(world, user);
    // Trimming serves the blank test alone; the keyword is compared and stored as it was sent.
    if (!keyword.trim()) throw refusal("키워드를 입력해 주세요.");
    const existing = alarms.find((alarm) => alarm.keyword === keyword);
    // This comes before the limit check, so registering a known keyword again succeeds even with a
    // full list.
    if (existing) return existing;
    if (alarms.length >= MAX_ALARM_COUNT) throw refusal("키워드를 더 등록할 수 없습니다.");
    return world.keywordAlarms.add({
      id: newId("KA"),
      userId: user.id,
      keyword,
      isAlertEnabled: true,
      createdAt: Date.now(),
    });
  },

  // Each call flips the flag, so a repeated request undoes the first.
  notificationToggleKeywordNotificationAlertEnable({ id }, { world, user }) {
    const alarm = requireAlarm(world, user, id);
    alarm.isAlertEnabled = !alarm.isAlertEnabled;
    return { keywordNotification: alarmRecord(alarm) };
  },

  notificationUnregisterKeywordNotification({ id }, { world, user }) {
    // The alarm is fetched before its removal because the reply still describes it.
    const alarm = requireAlarm(world, user, id);
    world.keywordAlarms.remove(id);
    return { keywordNotification: alarmRecord(alarm) };
  },

  notificationClearAllKeywordNotification(_request, { world, user }) {
    const alarms = alarmsOf(world, user);
    for (const { id } of alarms) world.keywordAlarms.remove(id);
    // The reply lists the alarms that were just removed, from the list taken before the loop.
    return { keywordNotifications: alarms.map(alarmRecord) };
  },
} satisfies Operations;
