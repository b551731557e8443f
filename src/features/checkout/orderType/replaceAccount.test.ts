// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type Fault, startShop } from "@/api/graphql/shop.fixture";
import { replaceAccount } from "@/features/checkout/orderType/replaceAccount";
import { createPurchase } from "@/features/items/buying";
import { acceptPurchase } from "@/features/payment/purchase/requests";
import { chatPurchaseVar, handleChatPurchase } from "@/state/messages/chat";
import { handleModalVarDismissPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { receiveMoney } from "../../../../operator/world/paying";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const [CANCELLATION, CREATION, CHANGE, READ] = [
  "buyerCancelPurchaseSellerNegotiationAcceptance(",
  "buyerCreatePurchase(",
  "buyerUpdatePurchaseTransactionType(",
  "buyerGetPurchase(",
];
const [ACTIVE, CANCELLED, UNKNOWN] = [/계속 결제하실 수/, /발급 취소되었습니다/, /네트워크 상태를/];

async function issueAccount() {
  const shop = await startShop(BUYER_ID);
  const { id, item } = await createPurchase("IT0000000003");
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
  return { ...shop, terms: { id, item, needInspection: false }, purchase: shop.world.purchases.getOrThrow(id) };
}

test.each<[purchase: [status: string, type: string], message: RegExp | undefined, ...faults: [string, Fault][]]>([
  [["NEGOTIATING", "INSPECTION"], undefined],
  [["NEGOTIATING", "INSPECTION"], undefined, [CANCELLATION, "answer lost"]],
  [["NEGOTIATING", "INSPECTION"], undefined, [CHANGE, "answer lost"]],
  [["ACCEPTED", "DELIVERY"], ACTIVE, [CANCELLATION, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], CANCELLED, [CREATION, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], CANCELLED, [CANCELLATION, "answer lost"], [CREATION, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], CANCELLED, [CHANGE, "request lost"]],
  [["NEGOTIATING", "DELIVERY"], UNKNOWN, [CREATION, "request lost"], [READ, "request lost"]],
])(
  "leaves the purchase as %j, and shows the message %s, after the faults %j, %j",
  async (state, message, ...faults) => {
    const { injectFault, purchase, terms } = await issueAccount();
    for (const fault of faults) injectFault(...fault);
    await replaceAccount(terms, "INSPECTION", { showCompletion: () => undefined, isStillInFront: () => true });

    expect([purchase.status, purchase.transactionType]).toEqual(state);
    const { open, subtitle = "" } = modalVar().popModal;
    expect(open).toBe(message !== undefined);
    if (message) expect(subtitle).toMatch(message);
    if (message !== UNKNOWN) expect(chatPurchaseVar().status).toBe(purchase.status);
  },
);

test("shows the completed purchase if the account has been paid", async () => {
  const { world, purchase, terms } = await issueAccount();
  receiveMoney(world, purchase);
  const completed: string[] = [];
  await replaceAccount(terms, "INSPECTION", {
    showCompletion: ({ id }) => completed.push(id),
    isStillInFront: () => true,
  });
  expect(completed).toEqual([purchase.id]);
  expect(purchase).toMatchObject({ status: "PAID", transactionType: "DELIVERY" });
});
