// @vitest-environment jsdom
import { expect, test } from "vitest";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleChatVarUpdate } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";
import { chatFailedMessageVar, handleConnectChatRoom } from "./failedMessages";

test.each([
  ["the open room's are taken", '{"here":[{"id":"MG1","msg":"안녕하세요"}],"other":[{"id":"MG2"}]}', ["MG1"]],
  ["another room's are not", '{"other":[{"id":"MG2"}]}', []],
  ["a damaged store keeps no room from opening", '{"here":[', []],
  ["nor does an entry that is no message", '{"here":[null,{"id":"MG3"}]}', ["MG3"]],
])("stored failed messages: %s", (_case, stored, ids) => {
  userVar({ id: "me" } as UserRecord);
  handleChatVarUpdate({ firebaseSourceId: "here" });
  VeskStorage.set(VeskStorageIds.FailedMessages, stored);

  handleConnectChatRoom();

  expect(chatFailedMessageVar().failedMessageList).toMatchObject(
    ids.map((id) => ({ id, user: "me", sendStatus: "Failure" })),
  );
});
