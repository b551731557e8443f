import { type ChatDto, ChatDto_ChatType } from "@/api/protocol/records/chat";
import { readNotice } from "@/features/chat/chatNotice";
import { onUploadImageWithPresignedUrl } from "@/features/chat/sending/uploadPhoto";

interface SentMessage {
  content: string;
  imageId: string;
}

/** "hidden": the room does not show the message. */
export type MessageLook = "text" | "photo" | "notice" | "hidden";

interface MessageType {
  /** How the room shows it. */
  look: MessageLook;
  /** Its line in the list of rooms. */
  preview: (chat: ChatDto, isMine: boolean) => string;
  /** Returns what the server receives, or undefined if the upload failed. Absent if only the server sends this type. */
  prepare?: (content: string) => Promise<SentMessage | undefined>;
}

const previewOfPhoto = () => "사진을 보냈습니다.";

async function uploadPhoto(uri: string) {
  const uploaded = await onUploadImageWithPresignedUrl(uri);
  return uploaded && { content: uploaded.url, imageId: uploaded.imageId };
}

/** How each type of chat message is shown, previewed and sent. */
export const messageTypes: Record<ChatDto_ChatType, MessageType> = {
  [ChatDto_ChatType.TEXT]: {
    look: "text",
    preview: ({ content }) => content,
    prepare: async (content) => ({ content, imageId: "" }),
  },
  [ChatDto_ChatType.IMAGE]: { look: "photo", preview: previewOfPhoto, prepare: uploadPhoto },
  [ChatDto_ChatType.JSON]: {
    look: "notice",
    // A notice that this user must not see follows a message from the other one.
    preview: (chat, isMine) => readNotice(chat, isMine)?.title ?? "메시지를 보냈습니다.",
  },
  [ChatDto_ChatType.UNRECOGNIZED]: { look: "hidden", preview: previewOfPhoto },
};
