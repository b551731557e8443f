import type { ResultOf } from "gql.tada";
import type { SELLER_GET_PURCHASE_CHAT } from "@/api/graphql/documents/chat";
import type { BUYER_GET_PURCHASE, SELLER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import type { PushMessage } from "@/platform/push/types";
import { makePersonalVar } from "@/session/signOut";
import type { Purchase } from "@/state/buying/checkout";

/** The `type` of the pushes that tell of a chat message. */
export const EnumNotificationChatType = { Chat: "CHAT" } as const;

interface OpenChat {
  /** Names the room everywhere: the ids of buyer, purchase and seller, joined by "-". */
  firebaseSourceId?: string;
  chatRoomIdx?: number;
  buyerId?: string;
  sellerId?: string;
  itemId?: string;
}

/** The room that was opened last. */
export const chatVar = makePersonalVar<OpenChat>({ itemId: "" });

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
  /** The source id of the room that is in front: its messages need no banner. */
  activeChatRoomId?: string;
}

/** Messages that came while the app was in use, for the banner that shows the newest. */
export const chatNotifications = makePersonalVar<ChatNotifications>({ notifications: [] });

export function handleChatVarUpdate(change: OpenChat) {
  chatVar({ ...chatVar(), ...change });
}

/** Gives the way to take it back, which leaves alone a room that has come to the front since. */
export function setActiveChatRoom(activeChatRoomId: string) {
  chatNotifications({ ...chatNotifications(), activeChatRoomId });
  return () => {
    const { activeChatRoomId: present, ...rest } = chatNotifications();
    if (present === activeChatRoomId) chatNotifications(rest);
  };
}

export function addChatNotification(notification: ChatNotification) {
  const { notifications, ...rest } = chatNotifications();
  chatNotifications({ ...rest, notifications: [...notifications, notification] });
}

/** Empties the queue once one of its banners, told by its id, has been dealt with. */
export function removeChatNotification(shownId: string | undefined) {
  if (shownId) chatNotifications({ ...chatNotifications(), notifications: [] });
}

/** All other pushes that came while the app was in use. */
export const notificationForeground = makePersonalVar<{ notifications: PushMessage[] }>({ notifications: [] });

export function addNotificationForeground(push: PushMessage) {
  notificationForeground({ notifications: [...notificationForeground().notifications, push] });
}

export function removeNotificationForeground() {
  notificationForeground({ notifications: [] });
}

type Bought = NonNullable<ResultOf<typeof BUYER_GET_PURCHASE>["buyerGetPurchase"]>;
type Sold = NonNullable<ResultOf<typeof SELLER_GET_PURCHASE>["sellerGetPurchase"]>;
type OnCard = NonNullable<ResultOf<typeof SELLER_GET_PURCHASE_CHAT>["sellerGetPurchase"]>;
type MemberOf<Entity, Name> = Name extends keyof Entity ? Entity[Name] : never;
type AnyMemberOf<Name> =
  MemberOf<Bought, Name> | MemberOf<Sold, Name> | MemberOf<Purchase, Name> | MemberOf<OnCard, Name>;

/** Each way into a room knows another part of its purchase, and the room's own questions add to it. */
export type ChatPurchase = { [Name in Exclude<keyof Bought | keyof Sold, "penalty">]?: AnyMemberOf<Name> } & {
  /** Its record, or only whether there is one. */
  penalty?: object | boolean | null;
};

/** The purchase that the open room is about, as its buyer or its seller sees it. */
export const chatPurchaseVar = makePersonalVar<ChatPurchase>({});

export function handleChatPurchase(change: ChatPurchase) {
  chatPurchaseVar({ ...chatPurchaseVar(), ...change });
}

export function handleChatPurchaseClear() {
  chatPurchaseVar({});
}
