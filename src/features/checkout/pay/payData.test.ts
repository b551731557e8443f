// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type AgencyOrder, payDataOf } from "@/features/checkout/pay/payData";

const order: AgencyOrder = {
  paymentMethod: "IAMPORT_CARD",
  paymentTxId: "PT1",
  payAmount: 51_750,
  item: { id: "IT1", name: "카드지갑", price: 50_000 },
  recipient: {
    name: "김서연",
    address: { phoneNumber: "010-1234-5678", roadAddress: "가로수길 43", postalCode: "06035" },
  },
  cardSettings: { kbCardPromotion: { freeInstallments: [2, 3] } },
  kbMonths: 3,
};

const common = {
  escrow: false,
  merchant_uid: "PT1",
  amount: 51_750,
  name: "카드지갑",
  buyer_name: "김서연",
  buyer_tel: "010-1234-5678",
  buyer_email: "",
  buyer_addr: "가로수길 43",
  buyer_postcode: "06035",
  app_scheme: "vesk",
};

const kcp = (pay_method: string) => ({ pg: expect.stringMatching(/^kcp\.[A-Z0-9]{5}$/), pay_method });
const otherGateway = (card_quota: number[]) => ({
  pg: "uplus",
  pay_method: "card",
  appCard: false,
  card: {},
  display: { card_quota },
});
const kb = (quota: number) => ({
  pg: "uplus",
  pay_method: "card",
  appCard: true,
  bypass: { uplus: { LGD_AUTO_DISCOUNT: "Y" } },
  card: { direct: { code: "381", quota } },
});

test.each<[string, Partial<AgencyOrder>, object]>([
  ["a card, without a gateway setting", {}, kcp("card")],
  ["a card at the other gateway", { pgType: "TOSS" }, otherGateway([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12])],
  [
    "a card with an empty list of months",
    { pgType: "TOSS", cardSettings: { pgCardInstallments: { card_quota: [] } } },
    otherGateway([]),
  ],
  ["Kakao Pay", { paymentMethod: "IAMPORT_KAKAO_PAY", pgType: "TOSS" }, kcp("kakaopay")],
  ["PAYCO", { paymentMethod: "IAMPORT_PAYCO" }, kcp("payco")],
  [
    "Naver Pay",
    { paymentMethod: "IAMPORT_NAVER_PAY" },
    {
      ...kcp("naverpay"),
      naverPurchaserName: "김서연",
      naverProducts: [{ categoryType: "PRODUCT", categoryId: "GENERAL", uid: "IT1", name: "카드지갑", count: 1 }],
    },
  ],
  ["KB Pay with installments", { paymentMethod: "IAMPORT_KB_PAY" }, kb(3)],
  [
    "KB Pay for an item that is too cheap for installments",
    { paymentMethod: "IAMPORT_KB_PAY", item: { ...order.item, price: 49_999 } },
    kb(0),
  ],
  ["KB Pay without an offer of installments", { paymentMethod: "IAMPORT_KB_PAY", cardSettings: {} }, kb(0)],
])("creates the request for %s", (_case, change, specific) => {
  expect(payDataOf({ ...order, ...change })).toEqual({ ...common, ...specific });
});
