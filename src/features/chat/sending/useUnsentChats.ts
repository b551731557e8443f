import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue, useStore } from "jotai";
import { useMemo } from "react";
import { ChatDto_ChatType } from "@/api/protocol/records/chat";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";
import { userVar } from "@/state/person/session";

export interface SendAttempt {
  /** What the server was given: the text, or where the uploaded photo lies. */
  content: string;
  /** The newest message that the room showed before. */
  after: number;
}

export interface UnsentChat {
  id: string;
  /** A text, or where a photograph lies on the phone. */
  content: string;
  chatType: ChatDto_ChatType;
  /** The picture that the bubble shows; empty for a text. */
  imageId: string;
  /** Absent in what earlier versions stored. */
  senderId?: string;
  /** Present from the request until it is known whether the server has the message. */
  attempt?: SendAttempt;
}

let lastIdAt = 0;

/** The current time, made unique: several photos are stored within one millisecond. */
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

/** By room, what the server has not confirmed yet. */
const unsentChatsAtom = atomWithVeskStorage<Record<string, UnsentChat[]>>(VeskStorageIds.UnSentMessages, {});

const keyOf = (chatRoomId: string) => `chat-${chatRoomId}`;

/** Buyer and seller may use the same phone: neither sees or sends what the other has written. */
const writtenBy = (userId: string | undefined, chats: UnsentChat[] = []) =>
  chats.filter(({ senderId = userId }) => senderId === userId);

/** Reads and changes the store as it is at that moment, because photos are sent long after their screen has closed. */
export function useUnsentChats(chatRoomId: string) {
  const atoms = useStore();
  const userId = useReactiveVar(userVar)?.id;
  const held = useAtomValue(unsentChatsAtom)[keyOf(chatRoomId)];
  const unsentChats = useMemo(() => writtenBy(userId, held), [userId, held]);

  const access = useMemo(() => {
    const key = keyOf(chatRoomId);
    const change = (next: (chats: UnsentChat[]) => UnsentChat[]) =>
      atoms.set(unsentChatsAtom, (all) => ({ ...all, [key]: next(all[key] ?? []) }));
    return {
      getUnsentChats: () => writtenBy(userVar()?.id, atoms.get(unsentChatsAtom)[key]),
      setUnsentChats: (added: UnsentChat[]) => change((chats) => [...chats, ...added]),
      noteAttempt: (id: string, attempt: SendAttempt | undefined) =>
        change((chats) => chats.map((chat) => (chat.id === id ? { ...chat, attempt } : chat))),
      removeUnsentChats: ({ id }: Pick<UnsentChat, "id">) => change((chats) => chats.filter((chat) => chat.id !== id)),
      deleteChatRooms: () => atoms.set(unsentChatsAtom, ({ [key]: _left, ...others }) => others),
    };
  }, [chatRoomId, atoms]);

  return { unsentChats, ...access };
}
