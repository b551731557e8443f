import type { ChatDto } from "@/api/protocol/records/chat";
import { messageTypes } from "@/features/chat/messageTypes";
import { startOfDay } from "@/ui/format/time";

export interface ChatNoticeRecord {
  title: string;
  /** A notice without lines is a warning. */
  description: string[];
}

export type ChatRow = { key: string } & (
  | { kind: "timeline"; time: number }
  | { kind: "mine" | "theirs"; chat: ChatDto }
  | { kind: "notice"; notice: ChatNoticeRecord }
);

function readNotice(jsonContent: string): ChatNoticeRecord | undefined {
  try {
    const { title, description } = JSON.parse(jsonContent);
    if (typeof title !== "string") return undefined;
    const lines: unknown[] = Array.isArray(description) ? description : [];
    return { title, description: lines.filter((line) => typeof line === "string") };
  } catch {
    return undefined;
  }
}

function toRow(chat: ChatDto, userId: string): ChatRow | undefined {
  const key = String(chat.idx);
  const isMine = chat.senderId === userId;
  const { look } = messageTypes[chat.chatType];
  if (look === "text" || look === "photo") return { key, kind: isMine ? "mine" : "theirs", chat };
  if (look !== "notice" || (chat.isChatHiddenKeyword && !isMine)) return undefined;
  const notice = readNotice(chat.jsonContent);
  return notice && { key, kind: "notice", notice };
}

const dayOf = ({ sentAt }: ChatDto) => startOfDay(sentAt);
const dateRow = (chat: ChatDto): ChatRow => ({ key: `day of ${chat.idx}`, kind: "timeline", time: chat.sentAt });

/** Returns the rows of the room, newest first. There is a date above the first message of each day. */
export function chatRows(chats: readonly ChatDto[], userId: string): ChatRow[] {
  const rows = chats.flatMap((chat, place) => {
    const older = chats[place + 1];
    const beginsDay = older !== undefined && dayOf(older) !== dayOf(chat);
    return [toRow(chat, userId), beginsDay ? dateRow(chat) : undefined].filter((row) => row !== undefined);
  });
  const oldest = chats.at(-1);
  return oldest && !rows.some(({ kind }) => kind === "timeline") ? [...rows, dateRow(oldest)] : rows;
}
