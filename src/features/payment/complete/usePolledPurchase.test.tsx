// @vitest-environment jsdom

import { act } from "react";
import { expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { createPurchase } from "@/features/items/buying";
import { usePolledPurchase } from "@/features/payment/complete/usePolledPurchase";
import { NOT_CONFIRMED } from "@/features/payment/notices";
import { acceptPurchase } from "@/features/payment/purchase/requests";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { useRouteParam } from "@/routes/useRouteParam";
import { beginPayment, changePayment } from "@/state/buying/openPayments";
import { userVar } from "@/state/user/session";
import { BUYER_ID } from "../../../../operator/world/seed/people";

let polled: ReturnType<typeof usePolledPurchase> = {};

function Page() {
  polled = usePolledPurchase(useRouteParam("ScreenPurchaseComplete").purchaseId);
  return null;
}

test("says that nothing was paid if a payment is cancelled only here, after a lost connection", async () => {
  await startShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  const { id, item: product } = await createPurchase("IT0000000003");
  await acceptPurchase({ purchaseId: id, pgType: "IMPORT_TOSS_PAYMENTS", splitRequests: [] });
  changePayment(beginPayment({ purchaseId: id }), { stage: "givenUp" });

  const navigation = renderNavigators({ ScreenPurchaseComplete: Page });
  act(() => navigation.navigate("ScreenPurchaseComplete", { purchaseId: id, product, buyNow: true }));
  await expect.poll(() => act(async () => polled.purchase?.status)).toBe("NEGOTIATING");
  expect(polled).toMatchObject({ refusal: NOT_CONFIRMED, isFailureKnown: false });
});
