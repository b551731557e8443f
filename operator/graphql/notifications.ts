/*
 * Handles a user's notices, unread chat count, alert switches and marketing consents. Notices of
 * all users sit in one list in the world, so they are narrowed to the caller by `notificationsOf`
 * or an ownership check. Switches and consents belong to `context.account`. Changes are made in
 * place on these shared objects.
 */
import type { Account } from "../world/accounts";
import { roomsOf, unreadTotal } from "../world/chats";
import { deleteRoom } from "../world/chatting";
import type { Notification } from "../world/notifications";
import { refusal } from "../world/refusal";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { userRecord } from "./records/users";

const noticeRecord = ({ id, type, isRead }: Notification) => ({ id, type, status: isRead ? "READ" : "UNREAD" });

/**
 * Returns a new array holding the stored notices themselves, so changing a result changes the
 * world. A missing or empty `types` matches each type.
 */
const notificationsOf = ({ world, user }: GraphqlContext, types?: readonly string[] | null) =>
  world.notifications.all.filter(({ userId, type }) => userId === user.id && (!types?.length || types.includes(type)));

/**
 * The `keyof` type admits only existing switch names. The user record is built after the switch is
 * set.
 */
function setAlert(alert: keyof Account["alerts"], isOn: boolean, context: GraphqlContext) {
  context.account.alerts[alert] = isOn;
  return userRecord(context.user, context);
}

function consentToPersonalInfoUse(isGiven: boolean, { account }: GraphqlContext) {
  // Replaces the whole entry, so `at` is the time of the latest answer, whether consent was given
  // or withdrawn.
  account.personalInfoUse = { isGiven, at: Date.now() };
}

type PersonalInfoArgs = {
  upsertMarketingConsentInput: Input<"UserUpsertMarketingConsentUseUserPersonalInfoInput">;
};

/**
 * Two operation names share this one count. The arguments are `unknown` because neither needs
 * them.
 */
const unreadChats = (_args: unknown, { world, user }: GraphqlContext) => unreadTotal(world, user);

export const notificationOperations = {
  unreadChatCount: unreadChats,
  firebaseGetTotalChatUnreadCountWithUser: unreadChats,
  firebaseExitEntireChatRoomWithUser(_args, { world, user }) {
    for (const room of roomsOf(world, user)) deleteRoom(world, room, user);
    return true;
  },
  // An empty or missing `typeIn` counts unread notices of every type.
  userCountUnreadNotifications: ({ countUnreadNotificationsArgs }, context) =>
    notificationsOf(context, countUnreadNotificationsArgs.typeIn).filter(({ isRead }) => !isRead).length,

  userReadNotification({ readNotificationInput }, { world, user }) {
    const notice = world.notifications.getOrThrow(readNotificationInput.notificationId);
    // The lookup by id searches the notices of all users, so ownership has to be checked before
    // the notice is marked.
    if (notice.userId !== user.id) throw refusal("Forbidden resource");
    notice.isRead = true;
    return noticeRecord(notice);
  },

  userReadAllNotifications({ readAllNotificationsInput }, context) {
    // This reaches the stored notices because `notificationsOf` doesn't copy them. The answer is
    // true even when none matched.
    for (const notice of notificationsOf(context, readAllNotificationsInput.typeIn)) notice.isRead = true;
    return true;
  },

  userUpsertChattingNotificationEnabled: (args, context) =>
    setAlert("chatting", args.upsertChattingNotificationEnabled, context),
  userUpsertPurchaseNotificationEnabled: (args, context) =>
    setAlert("purchase", args.upsertPurchaseNotificationEnabled, context),
  userUpsertCommunityNotificationEnabled: (args, context) =>
    setAlert("community", args.upsertCommunityNotificationEnabled, context),
  // Flips the switch instead of setting it, so a repeated call undoes the first. It returns the
  // new value, not a user record as the `setAlert` operations do.
  userToggleKeywordNotificationEnable(_args, { account: { alerts } }) {
    alerts.keyword = !alerts.keyword;
    return alerts.keyword;
  },

  userUpsertMarketingAcceptance({ upsertUserMarketingAcceptance: wanted }, context) {
    const { marketing } = context.account;
    // Taken once, so channels answered in the same request carry the same time.
    const at = Date.now();
    // The test against null lets false through, since a refusal must be recorded too. A channel
    // left out keeps its earlier answer and time: sending only `isEmailEnabled: false` changes
    // `email` alone.
    if (wanted.isNotificationEnabled != null) marketing.notification = { isGiven: wanted.isNotificationEnabled, at };
    if (wanted.isEmailEnabled != null) marketing.email = { isGiven: wanted.isEmailEnabled, at };
    if (wanted.isSmsEnabled != null) marketing.sms = { isGiven: wanted.isSmsEnabled, at };
    return userRecord(context.user, context);
  },

  userUpsertMarketingConsent({ upsertMarketingConsentInput: { isAgreement } }: PersonalInfoArgs, context) {
    consentToPersonalInfoUse(isAgreement, context);
    return userRecord(context.user, context);
  },
  // Stores the same consent as `userUpsertMarketingConsent`, but answers with the choice instead
  // of the user record.
  userMarketingConsentPersonalInfo({ upsertMarketingConsentInput: { isAgreement } }: PersonalInfoArgs, context) {
    consentToPersonalInfoUse(isAgreement, context);
    return { isAgreement };
  },
} satisfies Operations<"pd">;
