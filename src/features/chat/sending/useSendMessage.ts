import { atom, useSetAtom } from "jotai";
import { askGateway } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { ChatDto_ChatType } from "@/api/protocol/records/chat";
import { UploaderCreatePreSignedUrlRequest_ImageTargetResourceType as Target } from "@/api/protocol/uploader";
import { useSendChatMutation } from "@/features/chat/operations";
import { type UnsentChat, unsentPhoto, useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { getFileObjV2 } from "@/features/photos/upload/imageFiles";
import { putFile } from "@/features/photos/upload/transfer";

function getPresignedURL(imageTargetResourceType: Target = Target.CHAT) {
  return askGateway("uploaderCreatePreSignedUrl", { imageTargetResourceType });
}

/** Gives where the photograph now lies; nothing when it did not get there. */
export async function onUploadImageWithPresignedUrl(imageUrl: string) {
  try {
    const { preSignedUrl, imageId } = await getPresignedURL();
    const { file } = await getFileObjV2(imageUrl, "JPEG");
    const { status } = await putFile(preSignedUrl, file);
    return imageId && status >= 200 && status < 300 ? { imageId, url: preSignedUrl } : undefined;
  } catch {
    return undefined;
  }
}

const runningBatchesAtom = atom(0);
export const chatImageUploadLoadingAtom = atom((get) => get(runningBatchesAtom) > 0);

type Outcome = "sent" | "not uploaded" | "not sent";

export interface RoomKeys {
  chatRoomId: string;
  chatRoomIdx: number;
}

/** A message that was sent comes back by the room's signal, like any other. */
export function useSendMessage({ chatRoomId, chatRoomIdx }: RoomKeys) {
  const { mutateAsync: sendChat } = useSendChatMutation();
  const { setUnsentChats } = useUnsentChats(chatRoomId);
  const setRunningBatches = useSetAtom(runningBatchesAtom);

  async function send(chatType: ChatDto_ChatType, content: string, imageId: string): Promise<Outcome> {
    try {
      await sendChat({ chatRoomIdx, chatType, content, imageId });
      return "sent";
    } catch (error) {
      trackErrorBase({ error });
      return "not sent";
    }
  }

  const sendText = (text: string) => send(ChatDto_ChatType.TEXT, text, "");

  async function sendPhoto(uri: string): Promise<Outcome> {
    const uploaded = await onUploadImageWithPresignedUrl(uri);
    return uploaded ? send(ChatDto_ChatType.IMAGE, uploaded.url, uploaded.imageId) : "not uploaded";
  }

  /** One after the other, in the order given. Those that fail are kept as unsent. */
  async function sendPhotos(uris: readonly string[]) {
    setRunningBatches((count) => count + 1);
    const failed: UnsentChat[] = [];
    for (const uri of uris) {
      const outcome = await sendPhoto(uri);
      if (outcome !== "sent") failed.push(outcome === "not uploaded" ? unsentPhoto(uri, uri) : unsentPhoto(uri));
    }
    if (failed.length > 0) setUnsentChats(failed);
    setRunningBatches((count) => count - 1);
  }

  return { sendText, sendPhoto, sendPhotos };
}
