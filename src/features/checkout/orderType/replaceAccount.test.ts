// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type Fault, serveShop } from "@/api/graphql/shop.fixture";
import { replaceAccount } from "@/features/checkout/orderType/replaceAccount";
import { acceptPurchase, createPurchase } from "@/features/payment/purchase/requests";
import { chatPurchaseVar, handleChatPurchase } from "@/state/messages/chat";
import { handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { receiveMoney } from "../../../../operator/world/paying";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const [WITHDRAWAL, CREATION, CHANGE, READ] = [
  "buyerCancelPurchaseSellerNegotiationAcceptance(",
  "buyerCreatePurchase(",
  "buyerUpdatePurchaseTransactionType(",
  "buyerGetPurchase(",
];
const [STANDS, DROPPED, UNKNOWN] = [/계속 결제하실 수/, /발급 취소되었습니다/, /네트워크 상태를/];

async function issueAccount() {
  const shop = await serveShop(BUYER_ID);
  const { id, item } = await createPurchase({ id: "", item: { id: "IT0000000003" }, needInspection: false });
  const issued = await acceptPurchase({
    purchaseId: id,
    pgType: "TOSS_PAYMENTS",
    splitRequests: [],
    virtualBankAccountType: "HANA",
    refundVirtualBankAccountType: "WOORI",
    refundVirtualBankAccountNumber: "1002123456789",
  });
  handleChatPurchase(issued);
  handleModalVarDismissPop();
  return { ...shop, terms: { id, item, needInspection: false }, purchase: shop.world.purchases.need(id) };
}

test.each<[shop: [status: string, type: string], told: RegExp | undefined, ...faults: [string, Fault][]]>([
  [["NEGOTIATING", "INSPECTION"], undefined],
  [["NEGOTIATING", "INSPECTION"], undefined, [WITHDRAWAL, "answer lost"]],
  [["NEGOTIATING", "INSPECTION"], undefined, [CHANGE, "answer lost"]],
  [["ACCEPTED", "DELIVERY"], STANDS, [WITHDRAWAL, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], DROPPED, [CREATION, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], DROPPED, [WITHDRAWAL, "answer lost"], [CREATION, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], DROPPED, [CHANGE, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], UNKNOWN, [CREATION, "request lost"], [READ, "request lost"]],
])("another way to trade ends as %j, and the buyer reads %s, when %j, %j", async (state, told, ...faults) => {
  const { disturb, purchase, terms } = await issueAccount();
  for (const fault of faults) disturb(...fault);
  await replaceAccount(terms, "INSPECTION", () => undefined);

  expect([purchase.status, purchase.transactionType]).toEqual(state);
  const { open, subtitle = "" } = modalVar().popModal;
  expect(open).toBe(told !== undefined);
  if (told) expect(subtitle).toMatch(told);
  if (told !== UNKNOWN) expect(chatPurchaseVar().status).toBe(purchase.status);
});

test("an account that was paid in the meantime leads to the completed purchase", async () => {
  const { world, purchase, terms } = await issueAccount();
  receiveMoney(world, purchase);
  const completed: string[] = [];
  await replaceAccount(terms, "INSPECTION", ({ id }) => completed.push(id));
  expect(completed).toEqual([purchase.id]);
  expect(purchase).toMatchObject({ status: "PAID", transactionType: "DELIVERY" });
});
