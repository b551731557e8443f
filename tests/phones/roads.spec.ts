/*
 * Walks through common paths of the app as a user would, from browsing and searching to chats,
 * pushes and restarts, and checks what is on the screen or which native calls were made. Each test
 * launches its own phone, and most first wait for a text of Home or for the end of the start,
 * because links and navigation need a running app. Tests that simulate a restart launch a second
 * phone with what the first one stored. The last tests look below the screen, at monitoring,
 * configuration and the modules that a build evaluates.
 */
import { expect, test } from "./fixtures";
import { DATABASE_URL } from "./native/firebase";
import { KEYBOARD_HEIGHT } from "./native/keyboard";
import { INSETS, WINDOW } from "./native/view";
import { createStoredSession, getUserId, readStored } from "./operator";
import type { Phone } from "./Phone";
import { findRoom, getRoomParams } from "./rows/chat";
import { closeGuide } from "./rows/writing";

const ON_HOME = "지금 많이 보는 상품";
/**
 * Fits a text that is a price and nothing else, such as "35만원" or "1,200,000원".
 */
const PRICE = /^[\d,]+만?원$/;

const goBack = (phone: Phone) => (phone.isAndroid ? phone.pressBack() : phone.tap("뒤로 가기"));

test("a visitor opens an item, whose buy button is above the home indicator, and returns to Home", async ({
  launch,
}) => {
  const phone = launch("visitor");
  await phone.tap(PRICE);
  await phone.find("판매자 정보");
  // Positions grow downwards, so the limit is the window's height less the inset. A height of 800
  // and an inset of 34 would allow 766 at most.
  expect(await phone.bottomOf("구매하기")).toBeLessThanOrEqual(WINDOW.height - INSETS.bottom);

  await goBack(phone);
  await phone.waitUntilGone("판매자 정보");
  await phone.find(ON_HOME);
});

test("a search can be filtered by grade", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.tap(/^브랜드명/);
  await phone.type("검색어", "샤넬");
  await phone.pressReturn("검색어");
  await phone.find(PRICE);
  const prices = () => phone.texts.filter((text) => PRICE.test(text)).join();
  const ofAllGrades = prices();

  await phone.tap("상품 등급");
  await phone.tap("상태 최상");
  await phone.tap("적용하기");
  await phone.waitUntilGone("적용하기");
  // The list may be empty while the filtered items load, so an empty text does not count as a
  // change. The grade must also yield other prices than the whole search, or this would never be
  // met.
  await phone.waitUntil(() => prices() !== "" && prices() !== ofAllGrades, "other items");
});

test("a link opens a campaign, whose brand filter opens", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.find(ON_HOME);
  await phone.openLink("vesk://campaign-sections/CS0000000001");
  await phone.tap("브랜드");
  await phone.find(/적용하기/);
});

test("after a visitor has signed in with Naver, the tab that required it opens", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.tap("나의베스크");
  await phone.tap(/네이버/);
  await phone.waitUntil(() => phone.navigation.getCurrentRoute()?.name === "ScreenMy", "the personal tab");
});

test("the back key closes the sheet first, then the screen, and does not close the app @android", async ({
  launch,
}) => {
  const phone = launch("buyer");
  await phone.find(ON_HOME);
  phone.navigation.navigate("ScreenProductDetail", phone.device.copyToApp({ id: "IT0000000027" }));
  await phone.tap("구매하기");
  await phone.find("택배거래");

  // The first press may close only the sheet: its button disappears, while the item's text stays.
  await phone.pressBack();
  expect(phone.texts).not.toContain("다음");
  expect(phone.texts).toContain("판매자 정보");
  await phone.pressBack();
  expect(phone.texts).toContain(ON_HOME);
  // React Native makes this call to hand the back key to the system, which would leave the app.
  expect(phone.callsOf("invokeDefaultBackPressHandler")).toEqual([]);
});

test("an unfinished post is kept when a link opens a tab, and going back asks before it is discarded", async ({
  launch,
}) => {
  const phone = launch("buyer");
  // Uses the system's gesture on iOS, not the button in the header as goBack does, so the question
  // must also appear for a swipe.
  const goBackByPhone = () => (phone.isAndroid ? phone.pressBack() : phone.swipeBack());
  await phone.find(ON_HOME);
  await phone.openLink("vesk://moment-post");
  await closeGuide(phone);

  await phone.openLink("vesk://search");
  await phone.find(/진행 중이던 화면으로 돌아갑니다/);
  expect(phone.navigation.getCurrentRoute()?.name).toBe("SearchScreen");
  // The search lies above the unfinished post, so going back once uncovers the post without
  // asking.
  await goBackByPhone();
  await phone.find("자를 영역");

  await goBackByPhone();
  // The first answer must keep the post and its screen. Only then can the same gesture ask again
  // and discard it.
  await phone.tap("계속 작성");
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenMomentImageGallery");
  await goBackByPhone();
  await phone.tap("삭제");
  await phone.waitUntilGone("자를 영역");
});

test("a photo and a text that were not sent before a restart stay in the chat, and can be resent once", async ({
  launch,
  operator,
  shop,
}) => {
  const network = `${operator.address}/operator/network`;
  const me = getUserId(shop, "buyer");
  const openRoom = async (phone: Phone) => {
    await phone.find(ON_HOME);
    phone.navigation.navigate("ScreenChatRoom", phone.device.copyToApp(getRoomParams({ phone, shop, me })));
    await phone.find("구매 정보 보기");
  };
  const phone = launch("buyer");
  await openRoom(phone);
  await phone.tap("사진 보내기");
  await phone.find("사진 1");
  // The network fails only after the photo has appeared in the picker, so that just the sending is
  // affected.
  await fetch(network, { method: "POST", body: JSON.stringify({ fail: 0 }) });
  await phone.tap("사진 1");
  await phone.tap("보내기");
  await phone.type("메세지를 작성해 주세요.", "잘 받았습니다");
  await phone.tap("보내기");
  // Read while the network still fails, so that both messages are certain to be waiting.
  const stored = readStored(phone, shop, "@unSentMessages");
  await fetch(network, { method: "DELETE" });
  // The first phone is off before the next one starts, so the messages that arrive below come from
  // the restarted phone.
  phone.switchOff();

  const restarted = launch("buyer", { stored });
  await openRoom(restarted);
  const { chats } = findRoom({ phone: restarted, shop, me });
  const before = chats.length;
  // One message is resent at a time. The count must reach one more than before, then two more,
  // before the next step.
  for (const arrived of [1, 2]) {
    await restarted.tap("전송 실패");
    await restarted.tap("재전송");
    await restarted.waitUntil(() => chats.length === before + arrived, "the message to arrive");
  }
  await restarted.waitUntilGone("전송 실패");
  // The text arrives before the photo, although the photo was sent first. A message that was sent
  // twice would add a third entry here.
  expect(chats.slice(before).map(({ contents }) => contents.type)).toEqual(["text", "image"]);
  phone.device.faults.length = 0;
});

test("the button of a form stays above the keyboard", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.find(ON_HOME);
  // Opens the form directly, so the test does not depend on the screens that lead to it.
  phone.module<typeof import("@/ui/popup/bottomModal")>("@/ui/popup/bottomModal").handleOpenBottomModal("AccountAdd");
  await phone.type("- 없이 입력하세요.", "110123456789");
  expect(await phone.bottomOf(/^(등록|저장)/)).toBeLessThanOrEqual(WINDOW.height - KEYBOARD_HEIGHT);
});

test("after a start in the background, the app renders nothing until the user opens it", async ({ launch }) => {
  const phone = launch("buyer", { isHeadless: true });
  // Without this time, an empty screen would prove nothing, as the app might simply not have
  // rendered yet.
  await phone.wait(3000);
  expect(phone.texts).toEqual([]);

  await phone.moveTo("active");
  await phone.find(ON_HOME);
});

test("a marketing push opens its link when tapped, also at a cold start, but not when it arrives @android", async ({
  launch,
}) => {
  const phone = launch("buyer", { marketingLink: "vesk://items/IT0000000001" });
  await phone.find("판매자 정보");

  // The link differs from the open screen, so following it on arrival would show as a change of
  // route.
  phone.device.emit("pushNotificationEvent", { url: "vesk://home", payload_type: "push_received" });
  await phone.wait();
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenProductDetail");
});

test("badges and push tokens are passed to each system in its own form", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.untilStarted();
  expect(phone.callsOf("updateServerUninstallToken")[0]?.[0]).toBe(phone.isAndroid ? "push-token" : "A1B2C3");

  const { setBadge } = phone.module<typeof import("@/platform/push")>("@/platform/push");
  // Drops the calls made during the start, so that only the two badges below are counted.
  phone.device.calls.length = 0;
  await Promise.all([setBadge(2), setBadge(0)]);
  // On Android, a badge of 0 would remove all notifications.
  expect(phone.callsOf("setBadgeCountAsync").map(([count]) => count)).toEqual(phone.isAndroid ? [2] : [2, 0]);
});

test("only notification channels of old app versions are deleted @android", async ({ launch }) => {
  const phone = launch("visitor", { settings: { oldNotificationChannels: ["old-orders", "old-chats"] } });
  await phone.untilStarted();
  // The phone is given two channels, but exactly one call is allowed: "old-orders" goes and
  // "old-chats" stays.
  expect(phone.callsOf("deleteNotificationChannelAsync")).toEqual([["old-orders"]]);
});

test("nested lists are reported to monitoring completely and in linear time @android", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.untilStarted();
  const { app } = phone.device;
  const { addCustomAction } = phone.module<typeof import("@/platform/monitoring")>("@/platform/monitoring");
  // Wraps an object in as many lists as the depth says: a depth of 2 gives [[{ price: { value: 1 }
  // }]].
  const nested = (depth: number): unknown => (depth > 0 ? [nested(depth - 1)] : { price: { value: 1 } });
  const list = phone.device.copyToApp(nested(12));

  let visits = 0;
  const { isArray } = app.Array;
  // Counts how often the app checks for a list. It replaces the function of the app's own Array
  // and passes the answer on, so the app behaves as before.
  app.Array.isArray = (value): value is unknown[] => {
    visits += 1;
    return isArray(value);
  };
  await addCustomAction("nested", phone.device.copyToApp({ list }));

  expect(JSON.stringify(phone.callsOf("addAction").at(-1))).toContain(`{"list":${"[".repeat(12)}{"price.value":1}]`);
  // Twelve levels leave room for about four checks each. Work that doubled at each level would
  // need 4096 at the innermost one.
  expect(visits).toBeLessThan(50);
});

test("the app uses the same realtime database as the native project", async ({ launch }) => {
  const { appConfig } = launch("visitor").module<typeof import("@/config/appConfig")>("@/config/appConfig");
  expect(appConfig.FIREBASE.URL).toBe(DATABASE_URL);
});

for (const [environment, hasTools] of [
  ["staging", true],
  ["production", false],
] as const) {
  test(`the developers' tools ${hasTools ? "are" : "are neither shown nor evaluated"} in a ${environment} build`, async ({
    launch,
    shop,
  }) => {
    shop.outside.documents.write("remote_config/prod/homeBottomSheetPopupData/data", { banners: [] });
    const switches = ["Amplitude", "Braze", "AppsFlyerDebug"].map((name) => [`@vesk${name}NotificationsOn`, "true"]);
    const evaluated: string[] = [];
    const phone = launch("buyer", {
      stored: { VeskStorage: { ...createStoredSession(shop, "buyer")?.VeskStorage, ...Object.fromEntries(switches) } },
      settings: { environment },
      onEvaluate: (path) => evaluated.push(path),
    });
    await phone.find(ON_HOME);
    await phone.tap("나의베스크");
    await phone.tap("사용자 설정");
    await phone.find("회원탈퇴");

    expect(phone.texts.includes("[*DEBUG] Braze (Currently ON)")).toBe(hasTools);
    // Proves that evaluated modules are reported with such paths. Otherwise, the absence of the
    // developers' modules in production could just mean that nothing was recorded.
    expect(evaluated).toContain("src/features/settings/MySetting.tsx");
    expect(evaluated.includes("src/dev/overlays/overlays.tsx")).toBe(hasTools);
    expect(evaluated.some((path) => path.startsWith("src/dev/"))).toBe(hasTools);
  });
}
