// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { type Fault, serveShop } from "@/api/graphql/shop.fixture";
import { acceptPurchase, createPurchase } from "@/features/payment/purchase/requests";
import { settlePayment } from "@/features/payment/settling/settlePayment";
import { beginOpenPayment, keepOpenPayment, type OpenPayment, openPaymentOf } from "@/state/buying/openPayments";
import { userVar } from "@/state/person/session";
import { chargesOf, receiveMoney } from "../../../../operator/world/paying";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const PAID_BY_CARD = { stage: "reported", by: "agency" } as const;

interface Case {
  stage: OpenPayment["stage"];
  /** Absent: the transfer, of which the shop hears from the bank. */
  by?: "agency";
  /** The money has left the buyer's account. */
  isCharged?: boolean;
  /** The shop has had its time to hear of the transfer. */
  isOverdue?: boolean;
  fault?: [field: string, Fault];
  /** What the shop has decided after each attempt to settle the payment; "?" while the app does not know. */
  course: ("PAID" | "ACCEPTED" | "NEGOTIATING" | "?")[];
}

const cases: Record<string, Case> = {
  "a charged card": { ...PAID_BY_CARD, isCharged: true, course: ["PAID"] },
  "a card that was not charged": { ...PAID_BY_CARD, course: ["NEGOTIATING"] },
  "a charged card of which the shop does not hear at first": {
    ...PAID_BY_CARD,
    isCharged: true,
    fault: ["buyerPaidPurchase", "request lost"],
    course: ["?", "PAID"],
  },
  "a charged card whose confirmation is lost": {
    ...PAID_BY_CARD,
    isCharged: true,
    fault: ["buyerPaidPurchase", "answer lost"],
    course: ["?", "PAID"],
  },
  "a charged card at which the shop's server fails": {
    ...PAID_BY_CARD,
    isCharged: true,
    fault: ["buyerPaidPurchase", "server fails"],
    course: ["?", "PAID"],
  },
  "a charged card after the session has ended": {
    ...PAID_BY_CARD,
    isCharged: true,
    fault: ["buyerPaidPurchase", "session over"],
    course: ["?", "PAID"],
  },
  "a refused card whose withdrawal is lost": {
    ...PAID_BY_CARD,
    fault: ["buyerCancelPurchaseSellerNegotiationAcceptance", "request lost"],
    course: ["?", "NEGOTIATING"],
  },
  "a transfer that has arrived": { stage: "reported", isCharged: true, course: ["PAID"] },
  "a transfer that the bank has yet to report": { stage: "reported", course: ["ACCEPTED", "ACCEPTED"] },
  "a transfer that the bank never reports": { stage: "reported", isOverdue: true, course: ["NEGOTIATING"] },
  "a transfer that arrived before the buyer gave up": { stage: "givenUp", isCharged: true, course: ["PAID"] },
  "a payment that the buyer gave up": { stage: "givenUp", course: ["NEGOTIATING"] },
};

async function beginPayment() {
  const shop = await serveShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  const { id } = await createPurchase({ id: "", item: { id: "IT0000000003" }, needInspection: false });
  const accept = () => acceptPurchase({ purchaseId: id, pgType: "IMPORT_TOSS_PAYMENTS", splitRequests: [] });
  return { ...shop, id, accept, purchase: shop.world.purchases.need(id) };
}

test.each(Object.entries(cases))("%s is settled as the shop decides", async (_case, row) => {
  const { world, disturb, signIn, id, accept, purchase } = await beginPayment();
  await accept();
  const [payment] = purchase.payments;
  if (!payment) throw new Error("There is nothing to pay");
  const { id: paymentTxId, amount } = payment;
  const isCharged = row.isCharged ?? false;
  if (row.by) world.outside.payments.set("imp", { id: "imp", merchantUid: paymentTxId, amount, isPaid: isCharged });
  else if (isCharged) receiveMoney(world, purchase);

  const receipt = row.by && row.stage === "reported" ? { impUid: "imp", paymentTxId, amount } : undefined;
  const awaitedUntil = Date.now() + (row.isOverdue ? -1 : 60_000);
  keepOpenPayment({ purchaseId: id, stage: row.stage, receipt, awaitedUntil });
  if (row.fault) disturb(...row.fault);
  for (const expected of row.course) {
    signIn();
    const settled = await settlePayment(id).catch(() => undefined);
    expect(settled?.status ?? "?").toBe(expected);
    expect(openPaymentOf(id) !== undefined).toBe(expected === "?" || expected === "ACCEPTED");
    expect(chargesOf(world, purchase)).toHaveLength(isCharged ? 1 : 0);
  }
});

test("an acceptance that takes effect after its timeout is taken back, so that others can buy the item", async () => {
  const { id, accept, purchase } = await beginPayment();
  keepOpenPayment({ purchaseId: id, stage: "givenUp", mayStartUntil: Date.now() + 60_000 });
  await settlePayment(id);
  await accept();
  expect(purchase.status).toBe("ACCEPTED");
  await settlePayment(id);
  expect(purchase.status).toBe("NEGOTIATING");
});

async function settleAfterRestart() {
  vi.resetModules();
  const restarted = await import("@/features/payment/settling/settlePayment");
  return restarted.settlePayment;
}

test("an acceptance that takes effect after the app has ended is taken back at the next start", async () => {
  const { id, accept, purchase } = await beginPayment();
  beginOpenPayment(id, Date.now() + 60_000);
  const settle = await settleAfterRestart();
  await settle(id);
  await accept();
  await settle(id);
  expect(purchase.status).toBe("NEGOTIATING");
});

test("when the app ends on the provider's page, the shop has a minute to hear of the payment", async () => {
  const { id, accept, purchase, world } = await beginPayment();
  await accept();
  keepOpenPayment({ purchaseId: id, stage: "atProvider" });

  const settle = await settleAfterRestart();
  expect((await settle(id)).status).toBe("ACCEPTED");
  vi.setSystemTime(Date.now() + 61_000);
  expect((await settle(id)).status).toBe("NEGOTIATING");
  vi.useRealTimers();

  await accept();
  keepOpenPayment({ purchaseId: id, stage: "atProvider" });
  const settleAgain = await settleAfterRestart();
  expect((await settleAgain(id)).status).toBe("ACCEPTED");
  receiveMoney(world, purchase);
  expect((await settleAgain(id)).status).toBe("PAID");
});
