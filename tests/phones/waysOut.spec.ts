import type { LocalWorld } from "../../operator/localWorld";
import { findOrThrow } from "./findOrThrow";
import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import type { Phone } from "./Phone";
import { openCheckout } from "./rows/checkout";
import { closeGuide } from "./rows/writing";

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

  await phone.openLink("vesk://styles");
  await phone.openLink(`vesk://users/${SELLER_ID}`);
  await phone.tap("더보기");
  await phone.tap("신고 및 차단하기");
  await phone.find("가품입니다");
});

test("the courier and the invoice number of a consigned item are kept when their form closes", async ({ launch }) => {
  const phone = launch("seller");
  await phone.waitUntilStarted();
  openRoute(phone, "ScreenDidiRerud");
  await phone.tap("운송장 등록하기");
  await phone.tap("택배사를 선택해 주세요");
  await phone.tap("한진택배");
  await phone.type("-없이 입력해 주세요", "5123");
  await phone.tap("뒤로 가기");
  await phone.tap("운송장 등록하기");
  await phone.find("5123");
  await phone.find("한진택배");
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

/** Presses the back key, which first hides the keyboard. */
async function pressBackOnce(phone: Phone) {
  if (phone.isKeyboardOpen) await phone.pressBack();
  await phone.pressBack();
}

/** Sheets with a text that was not sent, and how a user gets there. */
const filledSheets: Record<string, { fill: (phone: Phone) => Promise<void>; typed: string }> = {
  "the refund account": {
    async fill(phone) {
      await openCheckout({ phone });
      await phone.tap("가상계좌 결제");
      await phone.tap("환불 계좌 수정");
      // The stored account is not the user's new text.
      await pressBackOnce(phone);
      await phone.waitUntilGone("환불계좌");
      await phone.tap("환불 계좌 수정");
      await phone.type("계좌번호", "98765");
    },
    typed: "98765",
  },
  "the bank of the refund account": {
    async fill(phone) {
      await openCheckout({ phone });
      for (const step of ["가상계좌 결제", "환불 계좌 수정", "은행 수정", "국민은행"]) await phone.tap(step);
    },
    typed: "국민은행",
  },
  "the model of a worn item": {
    async fill(phone) {
      openRoute(phone, "ScreenMoment");
      await phone.tap("글쓰기");
      await closeGuide(phone);
      for (const step of ["다음", "착용 아이템 추가", "DIOR", "가방"]) await phone.tap(step);
      await phone.type("모델명", "북토트");
    },
    typed: "북토트",
  },
};

for (const [name, { fill, typed }] of Object.entries(filledSheets)) {
  test(`${name} is discarded by the back key or a link only if the user agrees @android`, async ({ launch }) => {
    const phone = launch("buyer");
    await phone.waitUntilStarted();
    await fill(phone);
    for (const leave of [() => pressBackOnce(phone), () => phone.openLink("vesk://my-page/coupons")]) {
      await leave();
      await phone.find(DISCARD);
      await phone.tap("계속 작성");
      await phone.find(typed);
    }
    await pressBackOnce(phone);
    await phone.tap("삭제");
    await phone.waitUntilGone(typed);
  });
}

async function fillInvoice(phone: Phone) {
  openRoute(phone, "ScreenSellInfo", { purchaseId: "PUPAID" });
  for (const step of ["운송장 번호 등록", "선택하세요.", "한진택배", /발송 정보를 정확히/, /안전하게 포장하여 선불/]) {
    await phone.tap(step);
  }
  await phone.type("- 없이 입력하세요.", "512345678901");
}

/** Forms whose request is on its way. */
const sentForms: Record<
  string,
  { fill: (phone: Phone) => Promise<void>; text: string; send: string; request: string }
> = {
  "an invoice number": {
    fill: fillInvoice,
    text: "512345678901",
    send: "등록하기",
    request: "sellerInsertShippingDeliveryInvoiceNumber",
  },
  "a profile": {
    async fill(phone) {
      hosts.bottomModals.open(phone, "MyProfile" as never, undefined);
      await phone.type("아이디 입력", "collector");
    },
    text: "collector",
    send: "저장하기",
    request: "collector",
  },
  "a coupon code": {
    async fill(phone) {
      openRoute(phone, "ScreenMyCouponList");
      await phone.tap("+ 쿠폰등록");
      await phone.type("예시) VESK123", "THANKYOU");
    },
    text: "THANKYOU",
    send: "등록",
    request: "THANKYOU",
  },
  "a new seller's home address": {
    async fill(phone) {
      openRoute(phone, "ScreenSellerCertifiedAddress");
      await phone.type(/상세 주소/, "302호");
      await pickAddress(phone);
    },
    text: "302호",
    send: "인증하기",
    request: "userCheckAddressRegistration",
  },
  "an invite code": {
    async fill(phone) {
      hosts.bottomModals.open(phone, "InviteCode" as never, undefined);
      await phone.type(/코드/, "WELCOME2024");
    },
    text: "WELCOME2024",
    send: "확인",
    request: "WELCOME2024",
  },
};

for (const [name, { fill, text, send, request }] of Object.entries(sentForms)) {
  test(`the back key does not offer to discard ${name} that is being sent @android`, async ({ launch }) => {
    const phone = launch("seller");
    await phone.waitUntilStarted();
    await fill(phone);
    const release = phone.holdRequests(request);
    await phone.tap(send);
    await pressBackOnce(phone);
    expect(phone.texts).not.toContain(DISCARD);
    await phone.find(text);
    await release();
    await phone.waitUntilGone(text);
  });
}

async function fillPickupAddress(phone: Phone) {
  hosts.bottomModals.open(phone, "SendingAddressRegistration" as never, undefined);
  await phone.type("수령인의 이름을 입력하세요.", "한서윤");
  await phone.type("-없이 입력하세요.", "01012345678");
  await phone.type("건물, 아파트, 동/호수 등 상세 주소를 입력하세요.", "2층");
  await pickAddress(phone);
}

async function pickAddress(phone: Phone) {
  await phone.tap("주소 검색");
  const search = await phone.webView();
  await search.post({
    zonecode: "06035",
    roadAddress: "서울 강남구 가로수길 43",
    jibunAddress: "서울 강남구 신사동 535-12",
    roadAddressEnglish: "43, Garosu-gil",
    userSelectedType: "R",
  });
}

/** Forms whose content the server checks before the app sends it. */
const checkedForms: Record<
  string,
  { fill: (phone: Phone) => Promise<void>; send: string; check: string; readSaved: (shop: LocalWorld) => unknown[] }
> = {
  "an invoice number": {
    fill: fillInvoice,
    send: "등록하기",
    check: "userIsValidInvoiceNumber",
    readSaved: (shop) => shop.purchases.getOrThrow("PUPAID").deliveries,
  },
  "a pickup address": {
    fill: fillPickupAddress,
    send: "저장하기",
    check: "userCheckIsValidVeskMile",
    readSaved: (shop) => shop.accounts.getOrThrow(SELLER_ID).addresses,
  },
};

for (const [name, { fill, send, check, readSaved }] of Object.entries(checkedForms)) {
  for (const isAnswered of [true, false]) {
    const moment = isAnswered ? "was discarded" : "may be discarded";
    test(`${name} that ${moment} during its check is not sent @android`, async ({ launch, shop }) => {
      const phone = launch("seller");
      await phone.waitUntilStarted();
      const savedBefore = [...readSaved(shop)];
      const release = phone.holdRequests(check);
      await fill(phone);
      await phone.tap(send);
      await pressBackOnce(phone);
      await phone.find(DISCARD);
      if (isAnswered) await phone.tap("삭제");
      await release();
      if (!isAnswered) await phone.find(DISCARD);
      expect(readSaved(shop)).toEqual(savedBefore);
    });
  }
}

test("a link that opens a sheet hides the popup of the screen until the sheet closes", async ({ launch }) => {
  const phone = launch("newcomer");
  await phone.waitUntilStarted();
  openRoute(phone, "ScreenSeller", { seller: { id: SELLER_ID } });
  await phone.tap("더보기");
  await phone.tap("신고 및 차단하기");
  await phone.type("신고 사유 입력(옵션)", "가품입니다");
  await phone.openLink("vesk://vesk-notice");
  await phone.waitUntilGone("가품입니다");
  expect((await phone.webView()).page()?.address).toContain("serviceguide");
  await phone.tap("닫기");
  await phone.find("가품입니다");
});

test("only the last chosen profile picture is used @android", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.waitUntilStarted();
  hosts.bottomModals.open(phone, "MyProfile" as never, undefined);
  await phone.tap("프로필 사진 변경");
  const releaseFirst = phone.holdRequests("userCreateImageSignedUrl");
  await phone.tap("사진 1");
  await phone.pressBack();
  const releaseSecond = phone.holdRequests("userCreateImageSignedUrl");
  await phone.tap("사진 2");
  await releaseFirst();
  await phone.find("사진 찍기");
  await releaseSecond();
  await phone.waitUntilGone("사진 찍기");
  await phone.pressBack();
  await phone.tap("계속 작성");
});
