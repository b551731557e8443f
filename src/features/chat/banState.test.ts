// @vitest-environment jsdom
import { expect, test } from "vitest";
import { bannedChatRoom, beginBanState, updateBannedStatusVar } from "./banState";

const bans = (isUserBannedTarget: boolean, isTargetBannedUser: boolean) => ({ isUserBannedTarget, isTargetBannedUser });

test("only what is learnt about the room's other party counts, and the next room starts afresh", () => {
  beginBanState("peer");
  updateBannedStatusVar("peer", bans(true, true));
  updateBannedStatusVar("somebody else", bans(false, false));
  updateBannedStatusVar("peer", null);
  expect(bannedChatRoom()).toBe("BAN_BY_ME");

  beginBanState("next peer");
  updateBannedStatusVar("peer", bans(false, true));
  expect(bannedChatRoom()).toBe("ACTIVE");
});

test("a room whose other party has left stays closed although nobody is blocked", () => {
  beginBanState("peer");
  bannedChatRoom("WITHDRAW");
  updateBannedStatusVar("peer", bans(false, false));
  expect(bannedChatRoom()).toBe("WITHDRAW");
});
