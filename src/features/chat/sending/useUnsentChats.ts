import { useAtom } from "jotai";
import { useMemo } from "react";
import { ChatDto_ChatType } from "@/api/protocol/records/chat";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";

export interface UnsentChat {
  id: string;
  /** A text, or where a photograph lies on the phone. */
  content: string;
  chatType: ChatDto_ChatType;
  /** The picture that the bubble shows; empty for a text. */
  imageId: string;
}

export function unsentText(content: string): UnsentChat {
  return { id: new Date().toISOString(), content, chatType: ChatDto_ChatType.TEXT, imageId: "" };
}

export function unsentPhoto(uri: string, id = new Date().toISOString()): UnsentChat {
  return { id, content: uri, chatType: ChatDto_ChatType.IMAGE, imageId: uri };
}

/** What could not be sent, by room. It waits on the phone until it is sent again or its room is left. */
const unsentChatsAtom = atomWithVeskStorage<Record<string, UnsentChat[]>>(VeskStorageIds.UnSentMessages, {});

const keyOf = (chatRoomId: string) => `chat-${chatRoomId}`;
const none: UnsentChat[] = [];

/** Every change is made to the store as it is then, for photographs fail long after their screen has closed. */
export function useUnsentChats(chatRoomId: string) {
  const [rooms, setRooms] = useAtom(unsentChatsAtom);

  const changes = useMemo(() => {
    const key = keyOf(chatRoomId);
    const change = (next: (held: UnsentChat[]) => UnsentChat[]) =>
      setRooms((all) => ({ ...all, [key]: next(all[key] ?? []) }));
    return {
      setUnsentChats: (added: UnsentChat[]) => change((held) => [...held, ...added]),
      removeUnsentChats: ({ id }: Pick<UnsentChat, "id">) => change((held) => held.filter((chat) => chat.id !== id)),
      deleteChatRooms: () => setRooms(({ [key]: _left, ...others }) => others),
    };
  }, [chatRoomId, setRooms]);

  return { unsentChats: rooms[keyOf(chatRoomId)] ?? none, ...changes };
}
