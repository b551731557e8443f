import type { ChatDto } from "@/api/protocol/records/chat";
import { type ChatNoticeRecord, readNotice } from "@/features/chat/chatNotice";
import { type MessageLook, messageTypes } from "@/features/chat/messageTypes";
import { startOfDay } from "@/ui/format/time";

export type ChatRow = { key: string } & (
  | { kind: "timeline"; time: number }
  | { kind: "mine" | "theirs"; chat: ChatDto }
  | { kind: "notice"; notice: ChatNoticeRecord }
);

function bubbleRow(chat: ChatDto, isMine: boolean): ChatRow {
  return { key: String(chat.idx), kind: isMine ? "mine" : "theirs", chat };
}

function noticeRow(chat: ChatDto, isMine: boolean): ChatRow | undefined {
  const notice = readNotice(chat, isMine);
  return notice && { key: String(chat.idx), kind: "notice", notice };
}

const createRow: Record<MessageLook, (chat: ChatDto, isMine: boolean) => ChatRow | undefined> = {
  text: bubbleRow,
  photo: bubbleRow,
  notice: noticeRow,
  hidden: () => undefined,
};

const dayOf = ({ sentAt }: ChatDto) => startOfDay(sentAt);
const dateRow = (chat: ChatDto): ChatRow => ({ key: `day of ${chat.idx}`, kind: "timeline", time: chat.sentAt });

/**
 * Returns the rows of the room, newest first. A date is shown where the day changes. If all messages are from one day, it
 * is shown above the oldest.
 */
export function chatRows(chats: readonly ChatDto[], userId: string): ChatRow[] {
  const rows = chats.flatMap((chat, index) => {
    const older = chats[index + 1];
    const beginsDay = older !== undefined && dayOf(older) !== dayOf(chat);
    return [
      createRow[messageTypes[chat.chatType].look](chat, chat.senderId === userId),
      beginsDay ? dateRow(chat) : undefined,
    ].filter((row) => row !== undefined);
  });
  const oldest = chats.at(-1);
  return oldest && !rows.some(({ kind }) => kind === "timeline") ? [...rows, dateRow(oldest)] : rows;
}
