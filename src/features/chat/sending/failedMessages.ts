import { isRecord } from "@/api/isRecord";
import { makeUserScopedVar } from "@/session/signOut";
import { VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { chatVar } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";

interface FailedMessage {
  id: unknown;
  msg: unknown;
  type: unknown;
  ts: 0;
  readAt: 0;
  user: string;
  sendStatus: "Failure";
}

/** The failed messages that are stored for the open room. No screen reads them yet: the room shows the unsent ones. */
export const chatFailedMessageVar = makeUserScopedVar<{ failedMessageList: FailedMessage[] }>({
  failedMessageList: [],
});

export function handleConnectChatRoom() {
  const user = userVar()?.id;
  const stored = readStoredRecord<Record<string, unknown>>(VeskStorageIds.FailedMessages)?.[
    chatVar().firebaseSourceId ?? ""
  ];
  if (!user || !Array.isArray(stored)) return void chatFailedMessageVar({ failedMessageList: [] });

  chatFailedMessageVar({
    failedMessageList: stored
      .filter(isRecord)
      .map(({ id, msg, type }) => ({ id, msg, type, ts: 0, readAt: 0, user, sendStatus: "Failure" })),
  });
}
