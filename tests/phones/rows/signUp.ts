import { expect } from "@playwright/test";
import type { LocalWorld } from "../../../operator/localWorld";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import type { Rows, Scene } from "../table";
import { loadFrames } from "./webPages";

const HOME_INDICATOR = 34;
const NEWCOMER_ID = "UR0000000003";

async function expectAboveKeyboard({ phone }: Scene, button: string, field: string, text: string) {
  const atRest = await phone.bottomOf(button);
  await phone.type(field, text);
  expect(atRest - (await phone.bottomOf(button))).toBeGreaterThanOrEqual(KEYBOARD_HEIGHT - HOME_INDICATOR);
}

/** The back key closes the terms above the sign-up, but not the sign-up itself. */
async function closeTermsByBackKey({ phone }: Scene) {
  await phone.tap("보기");
  await phone.find(/^https?:/);
  await phone.pressBack();
  await phone.waitUntilGone(/^https?:/);
  await phone.pressBack();
}

async function signUp(scene: Scene) {
  const { phone, shop } = scene;
  const certification = { id: "imp_1", name: "홍길동", phoneNumber: "01012345678", birthDate: "1992-05-17" };
  shop.outside.certifications.set(certification.id, certification);
  if (phone.isAndroid) await closeTermsByBackKey(scene);
  for (const query of ["전체동의", "동의하고 가입하기", "확인"]) await phone.tap(query);
  await phone.find(/IMP.certification/);
  await loadFrames(scene);
  await (await phone.webView()).post({ success: true, imp_uid: certification.id });

  await phone.tap("샤넬");
  await phone.tap("다음");
  await expectAboveKeyboard(scene, "완료", "코드 입력", shop.users.getOrThrow(NEWCOMER_ID).inviteCode);
  await phone.tap("완료");
  await phone.waitUntilGone("완료");
  const member = shop.users.all.find(({ phoneNumber }) => phoneNumber === certification.phoneNumber);
  expect(member?.followedDesignerIds.size).toBe(1);
  expect(shop.accounts.getOrThrow(member?.id ?? "")).toMatchObject({ hasChosenBrands: true, hasUsedInviteCode: true });
}

function passFraudCheck(shop: LocalWorld) {
  shop.users.getOrThrow(NEWCOMER_ID).sellerCertification.isCheaterChecked = true;
}

async function leaveHalfWay({ phone }: Scene) {
  const page = await phone.webView();
  await page.post({ success: true, message: { accounts: [{}], cards: [] } }, "https://bank.example/verify");
  await page.requestNavigation("bankapp://verify");
  expect(JSON.stringify(phone.callsOf(phone.isAndroid ? "startActivity" : "openURL"))).toContain("bankapp://verify");
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenSellTossPage");

  await (phone.isAndroid ? phone.pressBack() : phone.swipeBack());
  await phone.find("이어서 인증 받기");
}

async function registerHome(scene: Scene) {
  const { phone, shop, me } = scene;
  await phone.tap("주소 검색");
  await (await phone.webView()).post({
    zonecode: "06035",
    roadAddress: "서울 강남구 가로수길 43",
    jibunAddress: "서울 강남구 신사동 535-12",
    addressEnglish: "43, Garosu-gil",
    userSelectedType: "J",
  });
  await phone.find("서울 강남구 신사동 535-12");
  await expectAboveKeyboard(scene, "인증하기", "건물, 아파트, 동/호수를 입력해주세요.", "302호");
  await phone.tap("인증하기");
  await phone.waitUntilGone("자택 주소");
  expect(shop.accounts.getOrThrow(me).addresses[0]?.address).toMatchObject({ englishAddress: "43, Garosu-gil" });
}

export const rows: Rows = {
  routes: {
    ScreenSignUpFront: {
      as: "visitor",
      params: { loginType: "naver" },
      shows: "전체동의",
      backKey: { doesNothingBecause: "the sign-in would be lost" },
      interact: signUp,
    },
    ScreenCertification: { as: "newcomer", arrange: passFraudCheck, shows: /계좌에 등록된 이름이/ },
    ScreenSellTossPage: {
      openedFrom: "ScreenCertification",
      prepare: async ({ phone }) => {
        await phone.tap("인증하기");
        await phone.find("전자금융거래 이용약관");
      },
      taps: ["모두 동의 후 계속"],
      tapsAgain: ["이어서 인증 받기"],
      shows: /toss\/account\/\w+/,
      interact: leaveHalfWay,
    },
    ScreenSellerCertifiedAddress: { as: "newcomer", shows: "자택 주소", interact: registerHome },
  },
};
