import type { ResultOf } from "gql.tada";
import type { SELLER_GET_PURCHASE_CHAT } from "@/api/graphql/documents/chat";
import type { BUYER_GET_PURCHASE, SELLER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import type { PushMessage } from "@/platform/push/types";
import { makeUserScopedVar } from "@/session/signOut";
import type { Purchase } from "@/state/buying/checkout";

/** The `type` of push messages about a chat message. */
export const EnumNotificationChatType = { Chat: "CHAT" } as const;

interface OpenChat {
  /** The room's id: the ids of buyer, purchase and seller, joined by "-". */
  firebaseSourceId?: string;
  chatRoomIdx?: number;
  buyerId?: string;
  sellerId?: string;
  itemId?: string;
}

/** The chat room that was opened last. */
export const chatVar = makeUserScopedVar<OpenChat>({ itemId: "" });

export interface ChatNotification {
  id: string;
  image: string;
  name: string;
  nameOther: string;
  message: string;
  itemId: string;
  chatRoomId: string;
}

interface ChatNotifications {
  notifications: ChatNotification[];
  /** The `firebaseSourceId` of the visible room, whose messages need no banner. */
  activeChatRoomId?: string;
}

/** Messages that arrived while the app was in the foreground. The banner shows the newest. */
export const chatNotifications = makeUserScopedVar<ChatNotifications>({ notifications: [] });

export function handleChatVarUpdate(change: OpenChat) {
  chatVar({ ...chatVar(), ...change });
}

/** Returns a function that clears the active room, unless another room has become active. */
export function setActiveChatRoom(activeChatRoomId: string) {
  chatNotifications({ ...chatNotifications(), activeChatRoomId });
  return () => {
    const { activeChatRoomId: currentId, ...rest } = chatNotifications();
    if (currentId === activeChatRoomId) chatNotifications(rest);
  };
}

export function addChatNotification(notification: ChatNotification) {
  const { notifications, ...rest } = chatNotifications();
  chatNotifications({ ...rest, notifications: [...notifications, notification] });
}

/** Removes all notifications, because the user has handled or closed the banner. Does nothing without an id. */
export function removeChatNotification(shownId: string | undefined) {
  if (shownId) chatNotifications({ ...chatNotifications(), notifications: [] });
}

/** All other push messages that arrived while the app was in the foreground. */
export const notificationForeground = makeUserScopedVar<{ notifications: PushMessage[] }>({ notifications: [] });

export function addNotificationForeground(push: PushMessage) {
  notificationForeground({ notifications: [...notificationForeground().notifications, push] });
}

export function removeNotificationForeground() {
  notificationForeground({ notifications: [] });
}

type Bought = NonNullable<ResultOf<typeof BUYER_GET_PURCHASE>["buyerGetPurchase"]>;
type Sold = NonNullable<ResultOf<typeof SELLER_GET_PURCHASE>["sellerGetPurchase"]>;
type ChatCardPurchase = NonNullable<ResultOf<typeof SELLER_GET_PURCHASE_CHAT>["sellerGetPurchase"]>;
type MemberOf<Entity, Name> = Name extends keyof Entity ? Entity[Name] : never;
type AnyMemberOf<Name> =
  MemberOf<Bought, Name> | MemberOf<Sold, Name> | MemberOf<Purchase, Name> | MemberOf<ChatCardPurchase, Name>;

/** All fields are optional, because each screen that opens a room has different ones. The room fetches more. */
export type ChatPurchase = { [Name in Exclude<keyof Bought | keyof Sold, "penalty">]?: AnyMemberOf<Name> } & {
  /** The penalty, or only whether there is one. */
  penalty?: object | boolean | null;
};

/** The purchase of the open chat room, as seen by the buyer or the seller. */
export const chatPurchaseVar = makeUserScopedVar<ChatPurchase>({});

export function handleChatPurchase(change: ChatPurchase) {
  chatPurchaseVar({ ...chatPurchaseVar(), ...change });
}

export function handleChatPurchaseClear() {
  chatPurchaseVar({});
}
