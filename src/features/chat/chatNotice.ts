import type { ChatDto } from "@/api/protocol/records/chat";

export interface ChatNoticeRecord {
  title: string;
  /** A notice without lines is a warning. */
  description: string[];
}

/** Returns undefined for a notice that only its sender sees, and for one that cannot be read. */
export function readNotice(chat: ChatDto, isMine: boolean): ChatNoticeRecord | undefined {
  if (chat.isChatHiddenKeyword && !isMine) return undefined;
  try {
    const { title, description } = JSON.parse(chat.jsonContent);
    if (typeof title !== "string") return undefined;
    const lines: unknown[] = Array.isArray(description) ? description : [];
    return { title, description: lines.filter((line) => typeof line === "string") };
  } catch {
    return undefined;
  }
}
