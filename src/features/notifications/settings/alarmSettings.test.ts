// @vitest-environment jsdom
import { expect, test } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { agreeAllInformativeNotification } from "@/features/notifications/settings/alarmSettings";
import { BUYER_ID } from "../../../../operator/world/seed/people";

test.each([true, false])("turning all alarms on leaves none off when the keyword alarm was %s", async (keyword) => {
  const { world } = await serveShop(BUYER_ID);
  const account = world.accounts.need(BUYER_ID);
  account.alerts = { chatting: false, purchase: false, community: false, keyword };

  await agreeAllInformativeNotification();
  expect(account.alerts).toEqual({ chatting: true, purchase: true, community: true, keyword: true });
});
