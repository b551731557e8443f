import { useSetAtom } from "jotai";
import { useCallback } from "react";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";

/** What could not be sent, by room. It waits on the phone until it is sent again or its room is left. */
const unsentChatsAtom = atomWithVeskStorage<Record<string, unknown[]>>(VeskStorageIds.UnSentMessages, {});

const keyOf = (chatRoomId: string) => `chat-${chatRoomId}`;

export function useUnsentChats() {
  const setRooms = useSetAtom(unsentChatsAtom);

  const deleteChatRooms = useCallback(
    (chatRoomId: string) => setRooms(({ [keyOf(chatRoomId)]: _left, ...others }) => others),
    [setRooms],
  );

  return { deleteChatRooms };
}
