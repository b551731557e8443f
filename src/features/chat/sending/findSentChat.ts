import type { ChatDto } from "@/api/protocol/records/chat";
import { fetchChats } from "@/features/chat/operations";
import { isRoomInFront } from "@/features/chat/roomInFront";
import type { SendAttempt } from "@/features/chat/sending/useUnsentChats";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { userVar } from "@/state/user/session";

export interface RoomKeys {
  chatRoomId: string;
  chatRoomIdx: number;
  firebaseId: string;
}

type Arrival = "arrived" | "missing" | "unknown";

/** Messages that were found already. If two texts are equal, each must match a message of its own. */
const matchedIdxs = new Set<number>();

/** The server may trim a text, and remove the signature from a photo's address. */
const normalizeContent = (content: string) => content.trim().replace(/^(https?:[^?]*)\?.*$/, "$1");

/** Whether the signed-in user has sent this message with this content. */
export const isOwnChat = (chat: ChatDto, content: string) =>
  chat.senderId === userVar()?.id && normalizeContent(chat.content) === normalizeContent(content);

/** Looks in the room for a message whose answer was lost, because the server does not detect duplicates. */
export async function findSentChat(room: RoomKeys, { content, after }: SendAttempt): Promise<Arrival> {
  const isSameChat = (chat: ChatDto) => chat.idx > after && isOwnChat(chat, content) && !matchedIdxs.has(chat.idx);

  let page: CursorPageParam | undefined;
  do {
    // Fetching the messages marks them as read.
    if (!isRoomInFront(room.firebaseId)) return "unknown";
    const answer = await fetchChats(room, page).catch(() => undefined);
    if (!answer) return "unknown";
    const sent = answer.chats.find(isSameChat);
    if (sent) {
      matchedIdxs.add(sent.idx);
      return "arrived";
    }
    page = answer.chats.some(({ idx }) => idx <= after) ? undefined : getNextCursorPageParam(answer);
  } while (page);
  return "missing";
}
