import { makeVar } from "@apollo/client/cache";
import { atom } from "jotai/vanilla";
import { makeUserScopedVar, onSessionContinued } from "@/session/signOut";
import { watchVar } from "@/state/watchVar";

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

/** All unread counts and flags of the user. */
export const notiVar = makeUserScopedVar<UnreadMarks & { messageType: EnumMessageType }>({
  messageType: EnumMessageType.Message,
  ...nothingUnread,
});

/** Follows `notiVar` while a component uses it. */
const notiVarAtom = atom(notiVar());
notiVarAtom.onMount = (setMarks) => {
  const update = () => setMarks(notiVar());
  update();
  return watchVar(notiVar, update);
};

/**
 * The counts of `notiVar` as a read-only atom. To change them, change `notiVar`. No component reads it yet.
 */
export const notiAtom = atom((get) => {
  const marks = get(notiVarAtom);
  return {
    unreadActivityNotificationCount: marks.unreadNotificationCount,
    unreadKewordNotificationCount: marks.unreadKeywordCount,
    unreadChatCount: marks.unreadChatCount,
    unreadAnnouncementCount: marks.unreadAnnouncementCount,
  };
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

/** The user's alarm keywords, newest first. */
export const keywordListVar = makeUserScopedVar<string[]>([]);

export function handleKeywordListVar(keywords: string[]) {
  keywordListVar(keywords);
}

/** The alarm keywords by which the liked page is filtered. */
export const selectedKeywordsVar = makeUserScopedVar<string[]>([]);

/** True when the my page must reload its counts. */
export const needUpdateMyPageCountVar = makeVar(false);
onSessionContinued(() => needUpdateMyPageCountVar(true));
