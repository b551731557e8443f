import { expect, test } from "vitest";
import { BankAccountType } from "@/api/protocol/records/settlementMethod";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "../world/seed/people";
import { openGateway } from "./testGateway";

const { call, world } = openGateway();
const { nickname } = world.users.getOrThrow(SELLER_ID);
const settlementMethodId = world.accounts.getOrThrow(SELLER_ID).payouts[0]?.id;
world.users.getOrThrow(NEWCOMER_ID).status = "DELETED";
const payout = {
  bankAccountType: BankAccountType.SHINHAN,
  bankAccountHolder: "김서연",
  bankAccountNumber: "11012345678",
};

const refused: [what: string, attempt: () => Promise<unknown>, reason: string][] = [
  ["a visitor's addresses", () => call("userListShippingAddress", {}), "No auth token"],
  ["a deleted user", () => call("userListShippingAddress", {}, NEWCOMER_ID), "jwt expired"],
  ["another user's notifications", () => call("notificationUnreadCount", { userId: SELLER_ID }, BUYER_ID), "Forbidden"],
  ["another user's nickname", () => call("userUpdateNickname", { nickname }, BUYER_ID), "사용중"],
  [
    "another user's payout account",
    () => call("userDeleteSettlementMethod", { settlementMethodId }, BUYER_ID),
    "찾을 수 없",
  ],
  [
    "an account at an unknown bank",
    () => call("userCreateSettlementMethod", { ...payout, bankAccountType: BankAccountType.UNRECOGNIZED }, BUYER_ID),
    "은행",
  ],
  [
    "an incomplete account number",
    () => call("userCreateSettlementMethod", { ...payout, bankAccountNumber: "110" }, BUYER_ID),
    "계좌번호",
  ],
];

test.each(refused)("refuses %s", async (_what, attempt, reason) => {
  await expect(attempt()).rejects.toThrow(reason);
});
