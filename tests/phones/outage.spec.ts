import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import { idOf } from "./operator";
import { openCheckout, payBy } from "./rows/checkout";
import { table } from "./table";

/** Screens and sheets that would otherwise pass a failure off as "there is nothing", or wait for ever. */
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
const OF_THE_OUTAGE = /^(Refused|Sent to monitoring: (?!message: failed to draw))/;

for (const name of NAMES) {
  test(`${name} says that it could not be loaded, and tries again @android`, async ({ launch, operator, shop }) => {
    const entry = table.find((entry) => entry.name === name);
    if (!entry) throw new Error(`${name} has no row.`);
    const { kind, row } = entry;
    const person = row.as ?? "buyer";
    row.arrange?.(shop);
    const phone = launch(person);
    const scene = { shop, me: idOf(shop, person), phone };
    const given = typeof row.given === "function" ? row.given(scene) : row.given;
    await phone.untilStarted();

    const network = `${operator.address}/operator/network`;
    await fetch(network, { method: "POST", body: JSON.stringify({ fail: 500 }) });
    try {
      hosts[kind].open(phone, name as never, phone.device.inside(given) as never);
      await phone.find(FAILURE);
    } finally {
      await fetch(network, { method: "DELETE" });
    }

    await phone.tap("다시 시도");
    await phone.find(typeof row.shows === "function" ? row.shows(scene) : row.shows);
    await phone.gone(FAILURE);
    expect(phone.device.faults.splice(0).filter((fault) => !OF_THE_OUTAGE.test(fault))).toEqual([]);
  });
}

test("a payment's page can be left, and so can the wait for money that never comes @android", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.untilStarted();
  await openCheckout({ phone });
  for (const wording of payBy("일반결제")) await phone.tap(wording);
  await phone.webView();
  await phone.tap("뒤로 가기");
  await phone.tap("확인");
  await phone.until(() => phone.navigation.getCurrentRoute()?.name === "ScreenPurchase", "the checkout");

  await phone.tap("퀵계좌이체");
  await phone.tap("안전 결제하기");
  await (await phone.webView()).post({ key: "QUICK_TRANSFER_SUCCESS" });
  await phone.find("잠시만 기다려주세요.");
  await phone.wait(20_000);
  await phone.tap("홈으로 가기");
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenHome");
});

test("without a connection the app says so, and leads to the settings", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.untilStarted();
  phone.device.emit("netInfo.networkStatusDidChange", { type: "none", isConnected: false, details: null });
  await phone.tap(/^와이파이, 모바일 데이터/);
  expect(phone.callsOf("openSettings")).toHaveLength(1);
});
