import type { LocalWorld } from "../../operator/localWorld";
import { findOrThrow } from "./findOrThrow";
import { expect, test } from "./fixtures";
import type { Phone, TextQuery } from "./Phone";

/** A link, the route that it opens, and the texts that must be shown. */
type Landing = [link: string, route: string, ...shows: TextQuery[]];

const PRICE = /^[\d,]+만?원$/;
const SELLER = "UR0000000002";
const POST = "PT0000000143";
const STORE = "http://localhost:4000/web";
const ITEM_PAGE = "ScreenProductDetail";
const GUIDE = "/web/landing/serviceguide";

function roomLink(shop: LocalWorld) {
  const { buyerId, purchaseId, sellerId } = findOrThrow(shop.chatRooms);
  return `chat-room/${buyerId}-${purchaseId}-${sellerId}`;
}

const landings: Record<string, (shop: LocalWorld) => Landing[]> = {
  "the shop": () => [
    ["consignment-item%2FIT0000000027&deep_link_sub1=cafe", "ScreenProductDetail", /로코백/],
    ["items/IT0000000001", "ScreenProductDetail", /클래식 플랩백 미디움/, "판매자 정보"],
    ["decks/DK0000000101", "ScreenStandAlone", "브라운 가방"],
    ["search?queries=보이백", "SearchScreen", "보이백", PRICE],
    ["designers/DGHERMES0001", "ScreenBrandEnd", /HERMES/, PRICE],
    [`users/${SELLER}`, "ScreenSeller", "한남동옷장", PRICE],
    ["campaigns/CS0000000001", "ScreenItemList", PRICE],
    ["campaign-sections/CS0000000001", "ScreenItemList", PRICE],
    ["lucky-draw-campaign/LD0000000001", "ScreenLuckyDrawLanding", "응모하기"],
    ["attendance-campaigns/AC0000000001/participate", "ScreenAttendanceCampaign", "포인트 지급 완료"],
    ["sell", "ScreenSellMain", "직접 판매"],
    ["vesk-consignment", "ScreenVeskCommission", "위탁판매 신청하기"],
  ],
  "the user's own pages": (shop) => [
    ["my-page", "ScreenMy", "VESK 포인트"],
    ["my-page/settings", "ScreenMySetting", "판매자 등급"],
    ["my-page/settlement-methods", "ScreenMySetting", "정산 계좌"],
    ["my-page/brand-pay", "ScreenMySetting", "베스크페이 관리"],
    ["my-page/buy", "ScreenMyBuy", "거래완료"],
    ["my-page/sale", "ScreenMySell", /개의 상품/],
    ["favorite", "ScreenMyLike", "거래완료 안보기"],
    ["vesk-level", "ScreenMySetting", "나의 판매자 등급"],
    [
      "my-page/shipping-addresses",
      "ScreenMyAddress",
      new RegExp(findOrThrow(shop.accounts.getOrThrow("UR0000000001").addresses).name),
    ],
    ["notifications", "ScreenNotification", "정품 검수 안내"],
    ["messages", "ScreenChatRoomList", "한남동옷장"],
    [roomLink(shop), "ScreenChatRoom", "가까이에서 찍은 사진을 하나 더 볼 수 있을까요?"],
    ["vesk-points", "ScreenMyPoint", "소멸예정"],
    ["vesk-points-invite-code/code/FRIEND", "ScreenMyPoint", "FRIEND"],
    ["invite-bottom-modal?code=PAL", "ScreenCommonWebView", "/web/invite", "PAL"],
    ["keyword-noti-setting", "ScreenKeywordSetting", "키워드 알림 설정", "에르메스 버킨"],
    ["vesk-fifty-items", "ScreenDidiRerud", /위탁/],
    ["my-page/coupons?couponCode=SPRING&openCouponCodeRegister=true", "ScreenMyCouponList", "SPRING"],
  ],
  "the community": () => [
    ["styles", "ScreenMoment", "구매 리뷰"],
    ["style-tab", "ScreenMoment", "구매 리뷰"],
    ["vesk-for-style/가을", "ScreenMoment", "가을"],
    ["vesk-webview-page/이번주", "ScreenMoment", "이번주"],
    [`vesk-moment/${POST}`, "ScreenMomentDetail", /오후 햇살이 좋아서/],
    [`vesk-moment/posts/${POST}/comments/CM0000000545`, "ScreenMomentDetail", /색감이 정말 좋네요/],
    ["moment-post", "ScreenMomentImageGallery", "자를 영역"],
  ],
  "web pages": () => [
    ["how-to-use", "ScreenHome", GUIDE],
    ["vesk-notice", "ScreenHome", GUIDE],
    ["offline-showroom", "ScreenHome", "/web/contents/consignment/overview/showroom"],
    ["promotion/card_event", "ScreenHome", "/web/landing/cardevent"],
    ["vesk-challenge", "ScreenHome", "/web/landing/event/challenge"],
    ["notion/privacy-policy/방침", "ScreenHome", "/documents/privacy-policy"],
    [`vesk-webview-modal?url=${STORE}/landing/penalty`, "ScreenHome", "/web/landing/penalty"],
    [`vesk-bottom-webview?url=${STORE}/landing/terms`, "ScreenHome", "/web/landing/terms"],
    ["vesk-modal/landing/penalty", "ScreenHome", "/web/landing/penalty"],
    ["contents-web/1", "ScreenCommonWebView", "/web/contents/1"],
    ["vesk-partner/orders/title=주문", "ScreenCommonWebView", "/partner//orders"],
    ["didirerud", "ScreenCommonWebView", "/web/landing/didirerud"],
    ["vesk-registration", "ScreenCommonWebView", "/web/landing/didirerud/registration"],
    ["vesk-page/landing/terms", "ScreenCommonWebView", "/web/landing/terms"],
    ["vesk-webview-push?url=https://a.example&screenTitle=A+B", "ScreenCommonWebView", "a.example", "A B"],
    ["vesk-webview?screenTitle=C+D&url=https://b.example", "ScreenCommonWebView", "b.example", "C D"],
    ["vesk-webpage?url=https://c.example", "ScreenCommonWebView", "c.example"],
    ["invite-web-view", "ScreenCommonWebView", "/web/invite"],
    ["faq#12", "ScreenCommonWebView", "/web/faq#12"],
  ],
};

async function returnHome(phone: Phone) {
  phone
    .module<typeof import("@/ui/overlay/bottomModal/bottomModal")>("@/ui/overlay/bottomModal/bottomModal")
    .handleCloseBottomModal();
  await phone.openLink("vesk://home");
}

async function expectLanding(phone: Phone, [link, route, ...shows]: Landing, onHome = new Set<number>()) {
  await phone.openLink(`vesk://${link}`);
  await phone.waitUntil(() => phone.navigation.getCurrentRoute()?.name === route, route);
  for (const query of shows) await phone.find(query, ({ tag }) => !onHome.has(tag));
}

// The logic tests check which rule matches which link. These tests check that the real screens accept the parameters.
// Links to decks of Home need real scrolling, and are tested in the browser (home.spec.ts).
for (const [subject, getLandings] of Object.entries(landings)) {
  test(`links to ${subject} open the right screen and content @android`, async ({ launch, shop }) => {
    const phone = launch("buyer");
    await phone.find("지금 많이 보는 상품");
    const onHome = new Set(phone.views.map(({ tag }) => tag));
    const failures: string[] = [];
    for (const landing of getLandings(shop)) {
      await expectLanding(phone, landing, onHome).catch((error) => failures.push(`${landing[0]}: ${error.message}`));
      await returnHome(phone);
    }
    expect(failures).toEqual([]);
  });
}

test("links to a sale and to a rejected item open the seller's screens @android", async ({ launch, shop }) => {
  const phone = launch("seller");
  await phone.waitUntilStarted();
  await expectLanding(phone, ["purchases/PUINSPECTED", "ScreenSellInfo", "합격"]);
  const rejected = findOrThrow(shop.items, ({ sellerId, status }) => sellerId === SELLER && status === "REJECTED");
  await expectLanding(phone, [`rejected-items/${rejected.id}`, "ScreenSellMain", "직접 판매"]);
});

test("a link to an order opens the buyer's screen if the server refuses the seller's data @android", async ({
  launch,
}) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  await expectLanding(phone, ["purchases/PUSOLDLONGAGO", "ScreenBuyInfo", "구매 정보", PRICE]);
  expect(phone.device.faults.splice(0)).toEqual([expect.stringContaining("Refused")]);
});

/**
 * A link without its own screen, the route that is shown after it, and the native method that it calls with an
 * argument.
 */
const linksWithoutScreen: [link: string, route: string, method?: string, argument?: string][] = [
  ["", "ScreenHome"],
  ["home", "ScreenHome"],
  ["messages/purchases", ITEM_PAGE],
  ["thirdPartyLoginResult", ITEM_PAGE],
  ["inquery", "ScreenHome", "showMessenger"],
  ["channelTalk?currentScreen=true", ITEM_PAGE, "showMessenger"],
  ["share-url?url=https://a.example", ITEM_PAGE, "share", "https://a.example"],
  ["open-external-web?vesk-external-url=https://b.example", ITEM_PAGE, "openURL", "https://b.example"],
  ["naver-cafe", ITEM_PAGE, "openURL", "navercafe://cafe?cafeUrl=local-vesk"],
  ["instagram", ITEM_PAGE, "openURL", "instagram://user?username=local.vesk"],
  ["kakao-chanel-talk", ITEM_PAGE, "openURL", "https://pf.kakao.com/_local"],
];

test("links without their own screen open another app, or do nothing @android", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  for (const [link, route, method, argument = ""] of linksWithoutScreen) {
    await expectLanding(phone, ["items/IT0000000001", ITEM_PAGE]);
    const before = method ? phone.callsOf(method).length : 0;
    await expectLanding(phone, [link, route]);
    if (!method) continue;
    const call = await phone.waitUntil(() => phone.callsOf(method)[before], `${method} after ${link}`);
    expect(JSON.stringify(call)).toContain(argument);
  }
});

test("a link to the customer chat and a chat push without a notification open above Home's first page @android", async ({
  launch,
  shop,
}) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  const openPageOnHome = () => expectLanding(phone, ["vesk-consignment", "ScreenVeskCommission"]);
  for (const link of ["inquery", "channelTalk"]) {
    await openPageOnHome();
    const before = phone.callsOf("showMessenger").length;
    await expectLanding(phone, [link, "ScreenHome"]);
    await phone.waitUntil(() => phone.callsOf("showMessenger").length > before, `the chat after ${link}`);
  }

  await openPageOnHome();
  await phone.tapPush({ data: { type: "CHAT", chatRoomId: roomLink(shop).replace("chat-room/", "") } });
  await phone.waitUntil(() => phone.navigation.getCurrentRoute()?.name === "ScreenChatRoom", "the chat room");
});
