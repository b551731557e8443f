// @vitest-environment jsdom
import { expect, test } from "vitest";
import { bannedChatRoom, resetBanState, updateBannedStatusVar } from "./banState";

const bans = (isUserBannedTarget: boolean, isTargetBannedUser: boolean) => ({ isUserBannedTarget, isTargetBannedUser });

test("only answers about the room's other user count, and the next room starts with a new state", () => {
  resetBanState("peer");
  updateBannedStatusVar("peer", bans(true, true));
  updateBannedStatusVar("somebody else", bans(false, false));
  updateBannedStatusVar("peer", null);
  expect(bannedChatRoom()).toBe("BAN_BY_ME");

  resetBanState("next peer");
  updateBannedStatusVar("peer", bans(false, true));
  expect(bannedChatRoom()).toBe("ACTIVE");
});

test("a room whose other user has deleted their account stays closed although nobody is blocked", () => {
  resetBanState("peer");
  bannedChatRoom("WITHDRAW");
  updateBannedStatusVar("peer", bans(false, false));
  expect(bannedChatRoom()).toBe("WITHDRAW");
});
