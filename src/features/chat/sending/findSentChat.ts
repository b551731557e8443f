import { askGateway } from "@/api/gateway/client";
import type { ChatDto } from "@/api/protocol/records/chat";
import { isRoomInFront } from "@/features/chat/roomInFront";
import type { SendAttempt } from "@/features/chat/sending/useUnsentChats";
import { userVar } from "@/state/person/session";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";

export interface RoomKeys {
  chatRoomId: string;
  chatRoomIdx: number;
  firebaseId: string;
}

type Arrival = "arrived" | "missing" | "unknown";

/** The messages that were found already: of two equal texts, each needs one of its own. */
const found = new Set<number>();

/** The server may cut white space around a text, and the signature off a photo's address. */
const withoutTrimmings = (content: string) => content.trim().replace(/^(https?:[^?]*)\?.*$/, "$1");

/** Looks in the room for a message whose answer was lost. The server does not recognise one that is sent again. */
export async function findSentChat(room: RoomKeys, { content, after }: SendAttempt): Promise<Arrival> {
  const isIt = (chat: ChatDto) =>
    chat.idx > after &&
    chat.senderId === userVar()?.id &&
    withoutTrimmings(chat.content) === withoutTrimmings(content) &&
    !found.has(chat.idx);

  let page: CursorPageParam | undefined;
  do {
    // Asking for the messages marks them as read.
    if (!isRoomInFront(room.firebaseId)) return "unknown";
    const request = { chatRoomIdx: room.chatRoomIdx, ...page };
    const answer = await askGateway("chattingListChats", request).catch(() => undefined);
    if (!answer) return "unknown";
    const sent = answer.chats.find(isIt);
    if (sent) {
      found.add(sent.idx);
      return "arrived";
    }
    page = answer.chats.some(({ idx }) => idx <= after) ? undefined : getNextCursorPageParam(answer);
  } while (page);
  return "missing";
}
