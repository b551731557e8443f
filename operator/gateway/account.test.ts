import { expect, test } from "vitest";
import { BankAccountType } from "@/api/protocol/records/settlementMethod";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "../world/seed/people";
import { openGateway } from "./testGateway";

const { ask, world } = openGateway();
const { nickname } = world.users.need(SELLER_ID);
const settlementMethodId = world.accounts.need(SELLER_ID).payouts[0]?.id;
world.users.need(NEWCOMER_ID).status = "DELETED";
const payout = {
  bankAccountType: BankAccountType.SHINHAN,
  bankAccountHolder: "김서연",
  bankAccountNumber: "11012345678",
};

const refused: [what: string, attempt: () => Promise<unknown>, reason: string][] = [
  ["a stranger's addresses", () => ask("userListShippingAddress", {}), "No auth token"],
  ["a member who has left", () => ask("userListShippingAddress", {}, NEWCOMER_ID), "jwt expired"],
  ["somebody else's notifications", () => ask("notificationUnreadCount", { userId: SELLER_ID }, BUYER_ID), "Forbidden"],
  ["somebody else's nickname", () => ask("userUpdateNickname", { nickname }, BUYER_ID), "사용중"],
  ["somebody else's payouts", () => ask("userDeleteSettlementMethod", { settlementMethodId }, BUYER_ID), "찾을 수 없"],
  [
    "an account at no known bank",
    () => ask("userCreateSettlementMethod", { ...payout, bankAccountType: BankAccountType.UNRECOGNIZED }, BUYER_ID),
    "은행",
  ],
  [
    "an account with half a number",
    () => ask("userCreateSettlementMethod", { ...payout, bankAccountNumber: "110" }, BUYER_ID),
    "계좌번호",
  ],
];

test.each(refused)("refuses %s", async (_what, attempt, reason) => {
  await expect(attempt()).rejects.toThrow(reason);
});
