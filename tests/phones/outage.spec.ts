import type { LocalWorld } from "../../operator/localWorld";
import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import type { Operator } from "./native/device";
import { getUserId, type Person } from "./operator";
import type { Phone } from "./Phone";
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
  "ScreenItemDraft",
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

/** The status of all answers during an outage. With 200, only the body says that the request has failed. */
const OUTAGES = [500, 200];

/** Refuses all requests until the steps are done, or only those whose path contains a text. */
async function duringOutage(
  { address }: Operator,
  steps: () => Promise<unknown>,
  fault: { path?: string; fail?: number } = {},
) {
  const network = `${address}/operator/network`;
  await fetch(network, { method: "POST", body: JSON.stringify({ fail: 500, ...fault }) });
  try {
    await steps();
  } finally {
    await fetch(network, { method: "DELETE" });
  }
}

/** Starts the app for a row of the table. The returned function opens the row's screen or sheet. */
async function prepare(name: string, launch: (person: Person) => Phone, shop: LocalWorld) {
  const entry = table.find((entry) => entry.name === name);
  if (!entry) throw new Error(`${name} has no row.`);
  const { kind, row } = entry;
  const person = row.as ?? "buyer";
  row.arrange?.(shop);
  const phone = launch(person);
  const scene = { shop, me: getUserId(shop, person), phone };
  const params = typeof row.params === "function" ? row.params(scene) : row.params;
  await phone.waitUntilStarted();
  return {
    phone,
    shows: typeof row.shows === "function" ? row.shows(scene) : row.shows,
    open: () => hosts[kind].open(phone, name as never, phone.device.copyToApp(params) as never),
  };
}

const unexpectedFaults = ({ device }: Phone) => device.faults.splice(0).filter((fault) => !EXPECTED_FAULT.test(fault));

for (const [name, fail] of NAMES.flatMap((name) => OUTAGES.map((fail) => [name, fail] as const))) {
  test(`${name} shows an error if it fails to load (${fail}), and loads when the server is back @android`, async ({
    launch,
    operator,
    shop,
  }) => {
    const { phone, shows, open } = await prepare(name, launch, shop);

    await duringOutage(
      operator,
      async () => {
        open();
        await phone.find(FAILURE);
      },
      { fail },
    );

    await phone.find(shows);
    await phone.waitUntilGone(FAILURE);
    expect(unexpectedFaults(phone)).toEqual([]);
  });
}

/** Parts of a screen that are left out while one server is down. */
const PARTS = [
  ["ScreenChatRoom", "/pd/graphql", "메시지", "구매 정보 보기"],
  ["SearchRelatedScreen", "GatewayBatch", "검색어", "추천 검색어"],
] as const;

for (const [name, path, shownAtOnce, part] of PARTS) {
  test(`${name} shows "${part}" when the server is back @android`, async ({ launch, operator, shop }) => {
    const { phone, open } = await prepare(name, launch, shop);
    await duringOutage(
      operator,
      async () => {
        open();
        await phone.find(shownAtOnce);
        await phone.wait(5000);
        expect(phone.texts).not.toContain(part);
      },
      { path },
    );
    await phone.find(part);
    expect(unexpectedFaults(phone)).toEqual([]);
  });
}

test("after a start without answers, every place is whole without a restart @android", async ({ launch, operator }) => {
  const phone = launch("buyer");
  await duringOutage(operator, async () => {
    await phone.waitUntilStarted();
    hosts.routes.open(phone, "ScreenMy" as never, undefined);
    await phone.wait(3000);
  });
  for (const part of ["12,000 P", "이벤트 배너", /후 자동 구매확정/]) await phone.find(part);
  await phone.tap("홈");
  await phone.find(/^[\d,]+원$/);

  await phone.tap("검색");
  await phone.find("가방");
  hosts.routes.open(phone, "StackForMoment" as never, undefined);
  for (const part of ["카테고리", "가방"]) await phone.tap(part);
  hosts.routes.open(
    phone,
    "ScreenSeller" as never,
    phone.device.copyToApp({ seller: { id: "UR0000000002" } }) as never,
  );
  await phone.find("새상품 알림");
  expect(unexpectedFaults(phone)).toEqual([]);
});

/** A phone without a connection reports a failed picture at once, but a lost request only after a timeout. */
for (const [moment, timeout] of [
  ["before", 0],
  ["after", 10_000],
] as const) {
  test(`pictures load again if the phone reports their failure ${moment} the end of an outage @android`, async ({
    launch,
  }) => {
    const phone = launch("buyer");
    const { device } = phone;
    const pictures = () => phone.views.filter(({ name }) => name === "ViewManagerAdapter_ExpoImage");
    const setConnection = (isConnected: boolean) =>
      device.emit("netInfo.networkStatusDidChange", {
        type: isConnected ? "wifi" : "none",
        isConnected,
        isInternetReachable: isConnected,
        details: {},
      });
    device.pictureTimeout = timeout;
    await phone.find(/^[\d,]+원$/);
    setConnection(false);
    await phone.wait();
    device.pictureTimeout = undefined;
    setConnection(true);
    await phone.wait(timeout);

    expect(pictures().length).toBeGreaterThan(5);
    await phone.waitUntil(() => pictures().every(({ tag }) => device.loadedPictures.has(tag)), "all pictures");
  });
}

for (const fail of OUTAGES) {
  test(`while the server is down for a minute (${fail}), the open app sends few requests @android`, async ({
    launch,
    operator,
  }) => {
    const phone = launch("buyer");
    await duringOutage(
      operator,
      async () => {
        await phone.wait(5000);
        phone.device.faults.splice(0);
        await phone.wait(60_000);
      },
      { fail },
    );
    const requests = phone.device.faults.splice(0).filter((fault) => fault.startsWith("Refused"));
    expect(requests.length, requests.join("\n")).toBeLessThan(40);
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
