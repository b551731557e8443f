// @vitest-environment jsdom
import { expect, test } from "vitest";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleChatVarUpdate } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";
import { chatFailedMessageVar, handleConnectChatRoom } from "./failedMessages";

test.each([
  ["those of the open room are read", '{"here":[{"id":"MG1","msg":"안녕하세요"}],"other":[{"id":"MG2"}]}', ["MG1"]],
  ["those of another room are ignored", '{"other":[{"id":"MG2"}]}', []],
  ["invalid JSON is ignored", '{"here":[', []],
  ["invalid entries are ignored", '{"here":[null,{"id":"MG3"}]}', ["MG3"]],
])("stored failed messages: %s", (_case, stored, ids) => {
  userVar({ id: "me" } as UserRecord);
  handleChatVarUpdate({ firebaseSourceId: "here" });
  VeskStorage.set(VeskStorageIds.FailedMessages, stored);

  handleConnectChatRoom();

  expect(chatFailedMessageVar().failedMessageList).toMatchObject(
    ids.map((id) => ({ id, user: "me", sendStatus: "Failure" })),
  );
});
