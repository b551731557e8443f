import { expect, test } from "./fixtures";
import { getUserId } from "./operator";
import type { Phone } from "./Phone";
import { getPaymentTaps, openCheckout } from "./rows/checkout";

const SHIRT = "IT0000000049";
const agreements = getPaymentTaps().slice(0, -1);

async function tapAll(phone: Phone, ...queries: (string | RegExp)[]) {
  for (const query of queries) await phone.tap(query);
}

const goBackFrom = async (phone: Phone, name: string) => {
  await phone.waitUntil(() => phone.navigation.getCurrentRoute()?.name === name, name);
  phone.navigation.goBack();
  await phone.wait();
};

/** What the buyer does with another item that a notification has opened above the checkout of the bag. */
const detours: Record<string, (phone: Phone) => Promise<void>> = {
  "the order types": async (phone) => {
    await phone.find("택배거래");
    await phone.tap("닫기");
    await phone.waitUntilGone("택배거래");
  },
  "the checkout": async (phone) => {
    await tapAll(phone, "일반거래", "다음", ...agreements);
    await phone.drag("신한카드", { x: -200 });
    await tapAll(phone, "뒤로 가기", "네");
  },
};

for (const [name, detour] of Object.entries(detours))
  test(`a checkout pays for its own item after ${name} of another one`, async ({ launch, shop }) => {
    const phone = launch("buyer");
    await phone.waitUntilStarted();
    await openCheckout({ phone });
    await phone.find(/신한카드: 5,000원/);
    await tapAll(phone, ...agreements);

    await phone.openLink(`vesk://items/${SHIRT}`);
    await phone.tap("구매하기");
    await detour(phone);
    await goBackFrom(phone, "ScreenProductDetail");

    await tapAll(phone, "안전 결제하기", "바로 결제하기");
    await phone.find(/구매가 완료되었습니다/);
    const [bag, shirt] = ["IT0000000003", SHIRT].map((itemId) =>
      shop.purchases.all.findLast((purchase) => purchase.itemId === itemId),
    );
    expect([bag?.status, shirt?.status]).toEqual(["PAID", "NEGOTIATING"]);
  });

test("a payout account goes to the sale for which it was chosen", async ({ launch, shop }) => {
  const { payouts } = shop.accounts.getOrThrow(getUserId(shop, "seller"));
  const [byDefault] = payouts;
  if (!byDefault) throw new Error("The seller has no payout account");
  const other = { ...byDefault, id: "SMOTHER", number: "100212345678", isDefault: false };
  payouts.push(other);

  const phone = launch("seller");
  await phone.waitUntilStarted();
  for (const sale of ["PUPAID", "PUTOINSPECT"]) {
    await phone.openLink(`vesk://purchases/${sale}`);
    await phone.tap("판매 정산 계좌 수정");
  }
  await phone.tap(new RegExp(other.number));
  await goBackFrom(phone, "ScreenSellInfo");
  await goBackFrom(phone, "MyAccount");
  await phone.find(new RegExp(byDefault.number));
  await phone.waitUntilGone(new RegExp(other.number));
});
