import { makeVar } from "@apollo/client/cache";
import { atom } from "jotai/vanilla";
import { makePersonalVar, onSessionContinued, onSignOut } from "@/session/signOut";

const EnumMessageType = {
  Message: "Message",
  Notification: "Notification",
  Announcement: "Announcement",
} as const;
export type EnumMessageType = (typeof EnumMessageType)[keyof typeof EnumMessageType];

const nothingUnread = {
  unreadChatCount: 0,
  unreadNotificationCount: 0,
  unreadAnnouncementCount: 0,
  unreadKeywordCount: 0,
  isUnreadKeyword: false,
  isUnreadFollow: false,
};
type UnreadMarks = typeof nothingUnread;

export const notiVar = makePersonalVar<UnreadMarks & { messageType: EnumMessageType }>({
  messageType: EnumMessageType.Message,
  ...nothingUnread,
});

/**
 * Sets every count and mark; those not given become 0 and false.
 * @notUsedYet
 */
export function handleNotiVarUpdateCount(marks: Partial<UnreadMarks>) {
  notiVar({
    messageType: notiVar().messageType,
    unreadChatCount: marks.unreadChatCount ?? 0,
    unreadNotificationCount: marks.unreadNotificationCount ?? 0,
    unreadAnnouncementCount: marks.unreadAnnouncementCount ?? 0,
    unreadKeywordCount: marks.unreadKeywordCount ?? 0,
    isUnreadKeyword: marks.isUnreadKeyword ?? false,
    isUnreadFollow: marks.isUnreadFollow ?? false,
  });
}

export function handleNotiVarChangeIsUnreadFollow(isUnreadFollow: boolean) {
  notiVar({ ...notiVar(), isUnreadFollow });
}

export function handleNotiVarChangeIsUnreadKeyword(isUnreadKeyword: boolean) {
  notiVar({ ...notiVar(), isUnreadKeyword });
}

/** The words whose new items the user wants to hear of, the newest first. */
export const keywordListVar = makePersonalVar<string[]>([]);

export function handleKeywordListVar(keywords: string[]) {
  keywordListVar(keywords);
}

/** Those of the words by which the liked page is filtered. */
export const selectedKeywordsVar = makePersonalVar<string[]>([]);

/** Asks the my page to load its counts again. */
export const needUpdateMyPageCountVar = makeVar(false);
onSessionContinued(() => needUpdateMyPageCountVar(true));

const noUnreadNotifications = {
  unreadActivityNotificationCount: 0,
  unreadKewordNotificationCount: 0,
  unreadChatCount: 0,
  unreadAnnouncementCount: 0,
};

/** What the dots in the headers and in the tab bar count: as long as there is a tab bar, the atom is mounted. */
export const notiAtom = atom(noUnreadNotifications);

notiAtom.onMount = (setCounts) => onSignOut(() => setCounts(noUnreadNotifications));
