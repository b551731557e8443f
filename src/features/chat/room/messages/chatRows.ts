import { type ChatDto, ChatDto_ChatType } from "@/api/protocol/records/chat";
import { startOfDay } from "@/ui/format/time";

export interface ChatNoticeRecord {
  title: string;
  /** Without lines, the notice is a warning. */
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

function rowOf(chat: ChatDto, userId: string): ChatRow | undefined {
  const key = String(chat.idx);
  const isMine = chat.senderId === userId;
  if (chat.chatType === ChatDto_ChatType.TEXT || chat.chatType === ChatDto_ChatType.IMAGE) {
    return { key, kind: isMine ? "mine" : "theirs", chat };
  }
  if (chat.chatType !== ChatDto_ChatType.JSON || (chat.isChatHiddenKeyword && !isMine)) return undefined;
  const notice = readNotice(chat.jsonContent);
  return notice && { key, kind: "notice", notice };
}

const dayOf = ({ sentAt }: ChatDto) => startOfDay(sentAt);
const dateRow = (chat: ChatDto): ChatRow => ({ key: `day of ${chat.idx}`, kind: "timeline", time: chat.sentAt });

/**
 * What is drawn of the messages; like them, newest first. A date stands where the day changes, and above a
 * conversation of a single day.
 */
export function chatRows(chats: readonly ChatDto[], userId: string): ChatRow[] {
  const rows = chats.flatMap((chat, place) => {
    const older = chats[place + 1];
    const beginsDay = older !== undefined && dayOf(older) !== dayOf(chat);
    return [rowOf(chat, userId), beginsDay ? dateRow(chat) : undefined].filter((row) => row !== undefined);
  });
  const oldest = chats.at(-1);
  return oldest && !rows.some(({ kind }) => kind === "timeline") ? [...rows, dateRow(oldest)] : rows;
}
