// @vitest-environment jsdom
import { expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { agreeAllInformativeNotification } from "@/features/notifications/settings/alarmSettings";
import { BUYER_ID } from "../../../../operator/world/seed/people";

test.each([true, false])("all alarms can be turned on at once if the keyword alarm was %s", async (keyword) => {
  const { world } = await startShop(BUYER_ID);
  const account = world.accounts.getOrThrow(BUYER_ID);
  account.alerts = { chatting: false, purchase: false, community: false, keyword };

  await agreeAllInformativeNotification();
  expect(account.alerts).toEqual({ chatting: true, purchase: true, community: true, keyword: true });
});
