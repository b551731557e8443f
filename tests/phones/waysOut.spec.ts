import { findOrThrow } from "./findOrThrow";
import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import type { Phone } from "./Phone";

const SELLER_ID = "UR0000000002";
const DISCARD = "작성을 취소하시겠습니까?";

function openRoute(phone: Phone, name: string, params?: object) {
  hosts.routes.open(phone, name as never, phone.device.copyToApp(params));
}

test("a coupon code is discarded by a tap outside or a swipe only if the user agrees", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  openRoute(phone, "ScreenMyCouponList");
  const field = "예시) VESK123";
  const swipeDown = () => phone.drag("쿠폰 등록", { y: 500 });

  await phone.tap("+ 쿠폰등록");
  await swipeDown();
  await phone.waitUntilGone(field);

  await phone.tap("+ 쿠폰등록");
  await phone.type(field, "PACK");
  for (const leave of [swipeDown, () => phone.tap("닫기")]) {
    await leave();
    await phone.find(DISCARD);
    await phone.tap("계속 작성");
    await phone.find("PACK");
  }
  await swipeDown();
  await phone.tap("삭제");
  await phone.waitUntilGone(field);
});

test("hiding the keyboard keeps the name of an item, which the back key discards only after a question @android", async ({
  launch,
  shop,
}) => {
  const phone = launch("seller");
  await phone.waitUntilStarted();
  const item = findOrThrow(shop.items, ({ sellerId, status }) => sellerId === SELLER_ID && status === "REJECTED");
  openRoute(phone, "ScreenItemDraft", { newItem: true, item: { id: item.id } });
  await phone.tap("상품정보 수정");
  await phone.tap("+ 직접 입력하기");
  await phone.type("모델명 직접 입력", "한정판");
  await phone.pressBack();
  await phone.find("한정판");

  await phone.pressBack();
  await phone.find(DISCARD);
  await phone.tap("계속 작성");
  await phone.tap("입력 완료");
  await phone.waitUntil(() => item.name === "한정판", "the typed name");
});

test("the reason of a report is still there after a link and back", async ({ launch }) => {
  const phone = launch("newcomer");
  await phone.waitUntilStarted();
  openRoute(phone, "ScreenSeller", { seller: { id: SELLER_ID } });
  await phone.tap("더보기");
  await phone.tap("신고 및 차단하기");
  await phone.type("신고 사유 입력(옵션)", "가품입니다");
  await phone.openLink("vesk://items/IT0000000003");
  await phone.waitUntilGone("신고 사유 입력(옵션)");
  await phone.tap("뒤로 가기");
  await phone.find("가품입니다");
});

test("the invoice number of a consigned item is kept when its form closes", async ({ launch }) => {
  const phone = launch("seller");
  await phone.waitUntilStarted();
  openRoute(phone, "ScreenDidiRerud");
  await phone.tap("운송장 등록하기");
  await phone.type("-없이 입력해 주세요", "5123");
  await phone.tap("뒤로 가기");
  await phone.tap("운송장 등록하기");
  await phone.find("5123");
});

test("the terms open again after one of them was read", async ({ launch, shop }) => {
  shop.users.getOrThrow("UR0000000003").sellerCertification.isCheaterChecked = true;
  const phone = launch("newcomer");
  await phone.waitUntilStarted();
  openRoute(phone, "ScreenCertification");
  await phone.tap("인증하기");
  await phone.tap("전자금융거래 이용약관");
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenWebViewPayments");
  if (phone.isAndroid) await phone.pressBack();
  else phone.navigation.goBack();
  await phone.find("모두 동의 후 계속");
});

test("the back key returns from the results of a search to all items, as the arrow does @android", async ({
  launch,
}) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  await phone.openLink("vesk://search?queries=보이백");
  await phone.find("전체 상품으로 돌아가기");
  await phone.pressBack();
  await phone.waitUntilGone("전체 상품으로 돌아가기");
  expect(phone.navigation.getCurrentRoute()?.name).toBe("SearchScreen");
  await phone.pressBack();
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenHome");
});

test("the second press of the back key within three seconds closes the app @android", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  const getEndings = () => phone.callsOf("invokeDefaultBackPressHandler").length;
  await phone.pressBack();
  await phone.wait(3000);
  await phone.pressBack();
  expect(getEndings()).toBe(0);
  await phone.pressBack();
  expect(getEndings()).toBe(1);
});

test("a picture picker and a tapped banner leave the text of the form below them", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  hosts.bottomModals.open(phone, "MyProfile" as never, undefined);
  await phone.type("아이디 입력", "collector");
  // On Android, the first press only hides the keyboard.
  if (phone.isAndroid) await phone.pressBack();
  phone.navigation.navigate("ScreenProfileImagePicker");
  await phone.find("사진 찍기");
  await (phone.isAndroid ? phone.pressBack() : phone.swipeBack());
  await phone.waitUntilGone("사진 찍기");
  await phone.find("collector");

  await phone.receivePush({
    notification: { title: "쿠폰이 도착했어요" },
    data: { deeplink: "vesk://my-page/coupons" },
  });
  await phone.tap("쿠폰이 도착했어요");
  await phone.tap("계속 작성");
  await phone.find("collector");
});
