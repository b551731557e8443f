import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import { getUserId } from "./operator";
import { getPaymentTaps, openCheckout } from "./rows/checkout";
import { table } from "./table";

/** Screens and sheets that must not show an empty state or a spinner when loading fails. */
const NAMES = [
  "MyAccount",
  "OradelCafe",
  "PaymentTerms",
  "PenaltyGuide",
  "ScreenChatRoom",
  "ScreenChatRoomList",
  "ScreenCurationItemList",
  "ScreenItemList",
  "ScreenMomentDetail",
  "ScreenMyBuy",
  "ScreenMySell",
  "ScreenProductDetail",
  "ScreenSellInfo",
  "SearchScreen",
];
const FAILURE = /불러오지 못했습니다/;
const EXPECTED_FAULT = /^(Refused|Sent to monitoring: (?!message: failed to draw))/;

for (const name of NAMES) {
  test(`${name} shows an error if it fails to load, and can be retried @android`, async ({
    launch,
    operator,
    shop,
  }) => {
    const entry = table.find((entry) => entry.name === name);
    if (!entry) throw new Error(`${name} has no row.`);
    const { kind, row } = entry;
    const person = row.as ?? "buyer";
    row.arrange?.(shop);
    const phone = launch(person);
    const scene = { shop, me: getUserId(shop, person), phone };
    const params = typeof row.params === "function" ? row.params(scene) : row.params;
    await phone.waitUntilStarted();

    const network = `${operator.address}/operator/network`;
    await fetch(network, { method: "POST", body: JSON.stringify({ fail: 500 }) });
    try {
      hosts[kind].open(phone, name as never, phone.device.copyToApp(params) as never);
      await phone.find(FAILURE);
    } finally {
      await fetch(network, { method: "DELETE" });
    }

    await phone.tap("다시 시도");
    await phone.find(typeof row.shows === "function" ? row.shows(scene) : row.shows);
    await phone.waitUntilGone(FAILURE);
    expect(phone.device.faults.splice(0).filter((fault) => !EXPECTED_FAULT.test(fault))).toEqual([]);
  });
}

test("a payment page can be closed, and also the screen that waits for the payment @android", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  await openCheckout({ phone });
  for (const query of getPaymentTaps("일반결제")) await phone.tap(query);
  await phone.webView();
  await phone.tap("뒤로 가기");
  await phone.tap("확인");
  await phone.waitUntil(() => phone.navigation.getCurrentRoute()?.name === "ScreenPurchase", "the checkout");

  await phone.tap("퀵계좌이체");
  await phone.tap("안전 결제하기");
  await (await phone.webView()).post({ key: "QUICK_TRANSFER_SUCCESS" });
  await phone.find("잠시만 기다려주세요.");
  await phone.wait(20_000);
  await phone.tap("홈으로 가기");
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenHome");
});

test("without a connection the app shows a notice that opens the settings", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.waitUntilStarted();
  phone.device.emit("netInfo.networkStatusDidChange", { type: "none", isConnected: false, details: null });
  await phone.tap(/^와이파이, 모바일 데이터/);
  expect(phone.callsOf("openSettings")).toHaveLength(1);
});
