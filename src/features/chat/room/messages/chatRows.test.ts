// @vitest-environment jsdom
import { expect, test } from "vitest";
import { ChatDto, ChatDto_ChatType } from "@/api/protocol/records/chat";
import { messageTypes } from "@/features/chat/messageTypes";
import { chatRows } from "./chatRows";

const on = (day: number, idx = day) => ChatDto.fromPartial({ idx, sentAt: new Date(2026, 2, day, 12).getTime() });
const getKinds = (chats: ChatDto[]) =>
  chatRows(chats, "me").map((row) => (row.kind === "timeline" ? new Date(row.time).getDate() : row.kind));

test("a date is shown where the day changes, and above the messages of a single day", () => {
  expect(getKinds([on(5, 9), on(5, 8), on(4), on(3)])).toEqual(["theirs", "theirs", 5, "theirs", 4, "theirs"]);
  expect(getKinds([on(5, 9), on(5, 8)])).toEqual(["theirs", "theirs", 5]);
  expect(getKinds([])).toEqual([]);
});

test.each<[Partial<ChatDto>, boolean]>([
  [{ jsonContent: '{"title":"결제"}' }, true],
  [{ jsonContent: '{"title":"주의"}', isChatHiddenKeyword: true, senderId: "me" }, true],
  [{ jsonContent: '{"title":"주의"}', isChatHiddenKeyword: true }, false],
  [{ jsonContent: "" }, false],
  [{ jsonContent: "{broken" }, false],
  [{ jsonContent: "null" }, false],
  [{ jsonContent: '{"title":{}}' }, false],
])("the notice %j is shown in the room and in the list of rooms: %s", (fields, isShown) => {
  const notice = { ...on(5, 9), chatType: ChatDto_ChatType.JSON, ...fields };
  expect(getKinds([notice, on(5, 8)])).toEqual([...(isShown ? ["notice"] : []), "theirs", 5]);
  const preview = messageTypes[notice.chatType].preview(notice, notice.senderId === "me");
  expect(preview).toBe(isShown ? JSON.parse(notice.jsonContent).title : "메시지를 보냈습니다.");
});
