import { atom, useSetAtom } from "jotai";
import { askGateway, mayHaveTakenEffect } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { ChatDto_ChatType } from "@/api/protocol/records/chat";
import { UploaderCreatePreSignedUrlRequest_ImageTargetResourceType as Target } from "@/api/protocol/uploader";
import { useSendChatMutation } from "@/features/chat/operations";
import { findSentChat, type RoomKeys } from "@/features/chat/sending/findSentChat";
import { readNewestChat, whenNewerShown } from "@/features/chat/sending/newestChats";
import { type UnsentChat, unsentPhoto, useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { getFileObjV2 } from "@/features/photos/upload/imageFiles";
import { putFile } from "@/features/photos/upload/transfer";
import { makePersonalVar } from "@/session/signOut";
import { useStableCallback } from "@/ui/timing/useStableCallback";

function getPresignedURL(imageTargetResourceType: Target = Target.CHAT) {
  return askGateway("uploaderCreatePreSignedUrl", { imageTargetResourceType });
}

/** Gives where the photograph now lies; nothing when it did not get there. */
async function onUploadImageWithPresignedUrl(imageUrl: string) {
  try {
    const { preSignedUrl, imageId } = await getPresignedURL();
    const { file } = await getFileObjV2(imageUrl, "JPEG");
    const { status } = await putFile(preSignedUrl, file);
    return imageId && status >= 200 && status < 300 ? { imageId, url: preSignedUrl } : undefined;
  } catch {
    return undefined;
  }
}

async function messageOf({ chatType, content }: UnsentChat) {
  if (chatType !== ChatDto_ChatType.IMAGE) return { content, imageId: "" };
  const uploaded = await onUploadImageWithPresignedUrl(content);
  return uploaded && { content: uploaded.url, imageId: uploaded.imageId };
}

const runningBatchesAtom = atom(0);
export const chatImageUploadLoadingAtom = atom((get) => get(runningBatchesAtom) > 0);

/** The ids of the stored messages that are being sent. A room may be left and entered again in the meantime. */
export const sendingIdsVar = makePersonalVar<ReadonlySet<string>>(new Set());

const markSending = (ids: readonly string[]) => sendingIdsVar(new Set([...sendingIdsVar(), ...ids]));
const unmarkSending = (id: string) => sendingIdsVar(new Set([...sendingIdsVar()].filter((other) => other !== id)));

/** Every message is stored before it is sent, and removed when the server is known to have it. */
export function useSendMessage(room: RoomKeys) {
  const { chatRoomId, chatRoomIdx } = room;
  const { mutateAsync: sendChat } = useSendChatMutation();
  const { getUnsentChats, setUnsentChats, noteAttempt, removeUnsentChats } = useUnsentChats(chatRoomId);
  const setRunningBatches = useSetAtom(runningBatchesAtom);

  const heldChat = (id: string) => getUnsentChats().find((chat) => chat.id === id);

  /** What became of the last attempt to send the message. */
  async function findOut(id: string) {
    const attempt = heldChat(id)?.attempt;
    const arrival = attempt ? await findSentChat(room, attempt) : "missing";
    if (attempt && arrival === "missing") noteAttempt(id, undefined);
    return arrival;
  }

  async function sendOne(id: string): Promise<boolean> {
    const earlier = await findOut(id);
    const chat = heldChat(id);
    if (!chat || earlier !== "missing") return earlier === "arrived";

    const message = await messageOf(chat);
    const after = await readNewestChat(chatRoomIdx);
    // The room may have been left for good, or the user signed out, during the upload.
    if (!message || !heldChat(id)) return false;

    noteAttempt(id, { content: message.content, after });
    try {
      await sendChat({ chatRoomIdx, chatType: chat.chatType, ...message });
      return true;
    } catch (error) {
      trackErrorBase({ error });
      if (!mayHaveTakenEffect(error)) noteAttempt(id, undefined);
      return (await findOut(id)) === "arrived";
    }
  }

  /** Leaves the bubble until the message itself is shown in its place. */
  async function endSending(id: string, isSent: boolean) {
    const chat = heldChat(id);
    if (chat && isSent) {
      await whenNewerShown(chatRoomIdx, chat.attempt?.after ?? -1);
      removeUnsentChats(chat);
    }
    unmarkSending(id);
  }

  /** One after the other, in the order given. Gives whether the server has them all. */
  async function sendUnsent(chats: readonly UnsentChat[]): Promise<boolean> {
    const ids = chats.map(({ id }) => id).filter((id) => !sendingIdsVar().has(id));
    markSending(ids);
    const outcomes: boolean[] = [];
    for (const id of ids) {
      const isSent = await sendOne(id);
      void endSending(id, isSent);
      outcomes.push(isSent);
    }
    return outcomes.every(Boolean);
  }

  function send(chats: UnsentChat[]) {
    setUnsentChats(chats);
    return sendUnsent(chats);
  }

  async function sendPhotos(uris: readonly string[]) {
    setRunningBatches((count) => count + 1);
    await send(uris.map(unsentPhoto));
    setRunningBatches((count) => count - 1);
  }

  /** Looks for the messages whose answer was lost, also with the end of the app. */
  const settleUnsent = useStableCallback(() => {
    for (const { id, attempt } of getUnsentChats()) {
      if (!attempt || sendingIdsVar().has(id)) continue;
      markSending([id]);
      void findOut(id).then((arrival) => endSending(id, arrival === "arrived"));
    }
  });

  return { send, sendUnsent, sendPhotos, settleUnsent };
}
