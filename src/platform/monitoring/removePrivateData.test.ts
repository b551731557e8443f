import { expect, test } from "vitest";
import { removePrivateData } from "./removePrivateData";

const x = "private";
const place = { postalCode: x, roadAddress: x, jibunAddress: x, englishAddress: x, detail: x, phoneNumber: x };

test.each<[what: string, given: object, reported: object]>([
  [
    "tokens and certification ids",
    { paid: { impUid: x, amount: 1 }, iamportCertificationToken: x, accessToken: x, brandPayCustomerKey: x },
    { paid: { amount: 1 } },
  ],
  [
    "a refund account and a customs code",
    { accept: { purchaseId: "PU1", personalCustomsCode: x, refundVirtualBankAccountNumber: x, pgType: "TOSS" } },
    { accept: { purchaseId: "PU1", pgType: "TOSS" } },
  ],
  [
    "an issued account",
    { pendingPaymentTx: [{ id: "PT1", virtualBankAccountNumber: x, refundVirtualBankAccountHolder: x }] },
    { pendingPaymentTx: [{ id: "PT1" }] },
  ],
  [
    "a payout account",
    { settlementMethods: [{ name: x, bankAccountType: "HANA", bankAccountHolder: x, bankAccountNumber: x }] },
    { settlementMethods: [{ bankAccountType: "HANA" }] },
  ],
  ["a registered card's number", { cardType: "신한", number: x }, { cardType: "신한" }],
  [
    "an address that is sent",
    { userCreateShippingAddress: { ...place, name: x, lat: 37.5, lng: 127, isDefault: true } },
    { userCreateShippingAddress: { isDefault: true } },
  ],
  [
    "an address that is answered",
    { id: "1", name: x, address: { ...place, coordinates: { lat: 37.5, lng: 127 } }, buyerDeliveryName: x },
    { id: "1", address: { coordinates: {} } },
  ],
  [
    "an address of the gateway's",
    {
      receiverName: x,
      addressDetail: x,
      addressPhoneNumber: x,
      addressLocationInformation: { roadAddress: x, addressPostalCode: x, addressCoordinatesLat: 37.5 },
    },
    { addressLocationInformation: {} },
  ],
  ["an address that is looked up", { query: x }, {}],
  [
    "what a user writes about another",
    { userBlameInput: { targetId: "UR2", reasonType: "ETC", content: x } },
    { userBlameInput: { targetId: "UR2", reasonType: "ETC" } },
  ],
  [
    "feedback on the app",
    { updateAppReviewRequest: { responseType: "BAD", responseContent: x } },
    { updateAppReviewRequest: { responseType: "BAD" } },
  ],
  [
    "what a failed request's body holds",
    { data: JSON.stringify({ id: "1", bankAccountNumber: x }), bodyText: '{"cut off' },
    { data: '{"id":"1"}', bodyText: '{"cut off' },
  ],
  [
    "a token in a member named __proto__, but not the member itself",
    { data: '{"__proto__":{"id":"1","token":"private"}}' },
    { data: '{"__proto__":{"id":"1"}}' },
  ],
])("leaves out %s", (_, given, reported) => {
  expect(removePrivateData(given)).toEqual(reported);
});

test.each([
  { item: { name: "클래식 백", detail: "사용감 적음", number: 3, content: "좋아요", code: 404 } },
  { query: "샤넬", nextToken: { value: "p2" } },
  { shippingAddressId: "1", invoiceNumber: "123", isAddressRegistered: true, template: null },
])("keeps data that is not private: %j", (given) => {
  expect(removePrivateData(given)).toEqual(given);
});
