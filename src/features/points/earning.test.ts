// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type Fault, serveShop } from "@/api/graphql/shop.fixture";
import { redeemInviteCode } from "@/features/points/earning";
import { BUYER_ID } from "../../../operator/world/seed/people";

const SEND = "userParticipateInvitationCampaign";

test.each<[outcome: string, hasUsedCode: boolean, ...faults: [field: string, fault: Fault][]]>([
  ["accepted", false, [SEND, "answer lost"]],
  ["failed", false, [SEND, "request lost"]],
  ["failed", true],
  ["failed", true, [SEND, "request lost"]],
])("an invite code is %s, used one before: %s, after %j", async (outcome, hasUsedCode, ...faults) => {
  const { world, disturb } = await serveShop(BUYER_ID);
  world.accounts.need(BUYER_ID).hasUsedInviteCode = hasUsedCode;
  for (const fault of faults) disturb(...fault);
  const answer = redeemInviteCode("WELCOME2024").then(
    () => "accepted",
    () => "failed",
  );
  expect(await answer).toBe(outcome);
});
