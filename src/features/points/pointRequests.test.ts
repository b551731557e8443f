// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type Fault, startShop } from "@/api/graphql/shop.fixture";
import { redeemInviteCode } from "@/features/points/pointRequests";
import { BUYER_ID } from "../../../operator/world/seed/people";

const SEND = "userParticipateInvitationCampaign";

test.each<[outcome: string, hasUsedCode: boolean, ...faults: [field: string, fault: Fault][]]>([
  ["accepted", false, [SEND, "answer lost"]],
  ["failed", false, [SEND, "request lost"]],
  ["failed", true],
  ["failed", true, [SEND, "request lost"]],
])(
  "the request for an invite code is %s, if the user has used one before: %s, and after the fault %j",
  async (outcome, hasUsedCode, ...faults) => {
    const { world, injectFault } = await startShop(BUYER_ID);
    world.accounts.getOrThrow(BUYER_ID).hasUsedInviteCode = hasUsedCode;
    for (const fault of faults) injectFault(...fault);
    const answer = redeemInviteCode("WELCOME2024").then(
      () => "accepted",
      () => "failed",
    );
    expect(await answer).toBe(outcome);
  },
);
