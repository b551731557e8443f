import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue, useStore } from "jotai";
import { useMemo } from "react";
import { ChatDto_ChatType } from "@/api/protocol/records/chat";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";
import { userVar } from "@/state/user/session";

export interface SendAttempt {
  /** What the server received: the text, or the address of the uploaded photo. */
  content: string;
  /** The newest message in the room before the attempt. */
  after: number;
}

export interface UnsentChat {
  id: string;
  /** A text, or the path of a photo on the phone. */
  content: string;
  chatType: ChatDto_ChatType;
  /** Same as `content` for a photo, empty for a text. Stored, but not read yet. */
  imageId: string;
  /** Absent in messages that earlier versions stored. */
  senderId?: string;
  /** Present from the request until we know whether the server has the message. */
  attempt?: SendAttempt;
}

let lastIdAt = 0;

/** Returns the current time, made unique because several photos are stored within one millisecond. */
function newUnsentId() {
  lastIdAt = Math.max(Date.now(), lastIdAt + 1);
  return new Date(lastIdAt).toISOString();
}

export function unsentText(content: string): UnsentChat {
  return { id: newUnsentId(), content, chatType: ChatDto_ChatType.TEXT, imageId: "", senderId: userVar()?.id };
}

export function unsentPhoto(uri: string): UnsentChat {
  return { id: newUnsentId(), content: uri, chatType: ChatDto_ChatType.IMAGE, imageId: uri, senderId: userVar()?.id };
}

/** The messages that the server has not confirmed, by room. */
const unsentChatsAtom = atomWithVeskStorage<Record<string, UnsentChat[]>>(VeskStorageIds.UnSentMessages, {});

const keyOf = (chatRoomId: string) => `chat-${chatRoomId}`;

/** Buyer and seller may use the same phone, so each user only gets the messages that they wrote. */
const onlyWrittenBy = (userId: string | undefined, chats: UnsentChat[] = []) =>
  chats.filter(({ senderId = userId }) => senderId === userId);

/** Its functions read the current store, because photos are still sent after their screen has closed. */
export function useUnsentChats(chatRoomId: string) {
  const atoms = useStore();
  const userId = useReactiveVar(userVar)?.id;
  const stored = useAtomValue(unsentChatsAtom)[keyOf(chatRoomId)];
  const unsentChats = useMemo(() => onlyWrittenBy(userId, stored), [userId, stored]);

  const access = useMemo(() => {
    const key = keyOf(chatRoomId);
    const change = (next: (chats: UnsentChat[]) => UnsentChat[]) =>
      atoms.set(unsentChatsAtom, (all) => ({ ...all, [key]: next(all[key] ?? []) }));
    return {
      getUnsentChats: () => onlyWrittenBy(userVar()?.id, atoms.get(unsentChatsAtom)[key]),
      setUnsentChats: (added: UnsentChat[]) => change((chats) => [...chats, ...added]),
      saveAttempt: (id: string, attempt: SendAttempt | undefined) =>
        change((chats) => chats.map((chat) => (chat.id === id ? { ...chat, attempt } : chat))),
      removeUnsentChats: ({ id }: Pick<UnsentChat, "id">) => change((chats) => chats.filter((chat) => chat.id !== id)),
      deleteChatRooms: () => atoms.set(unsentChatsAtom, ({ [key]: _left, ...others }) => others),
    };
  }, [chatRoomId, atoms]);

  return { unsentChats, ...access };
}
