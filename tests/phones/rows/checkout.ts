import { expect } from "@playwright/test";
import type { Rows, Scene } from "../table";
import { loadFrames } from "./webPages";

const BAG = "IT0000000003";
const TOTAL = "775,930원";
const STATEMENTS = [/^\[안전 결제하기\]/, /^배송 완료 48시간/, /^일반거래는 판매자와/];

export const findPurchase = ({ shop, me }: Scene) =>
  shop.purchases.all.findLast(({ itemId, buyerId }) => itemId === BAG && buyerId === me);

export async function openCheckout({ phone }: Pick<Scene, "phone">) {
  await phone.openLink(`vesk://items/${BAG}`);
  for (const query of ["구매하기", "일반거래", "다음"]) await phone.tap(query);
}

export const getPaymentTaps = (...way: string[]) => [...way, ...STATEMENTS, "안전 결제하기"];

/** The card company's page opens the store if its app is missing, and its messages are not the result of the payment. */
async function visitCardCompany({ phone }: Scene) {
  const view = await phone.webView();
  phone.device.missingApps.add("cardapp");
  await view.requestNavigation("intent://pay#Intent;scheme=cardapp;package=com.card;end");
  const storePage = "https://play.google.com/store/apps/details?id=com.card&hl=ko";
  expect(phone.callsOf("openURL")).toEqual(phone.isAndroid ? [[storePage]] : []);
  for (const message of ["ready", { imp_success: "false" }]) await view.post(message, "https://card.example/pay");
}

/** The card is charged while the app asks whether to cancel the purchase. */
async function payAtAgency(scene: Scene) {
  const { phone, shop } = scene;
  const { id: merchantUid = "", amount = 0 } = findPurchase(scene)?.payments[0] ?? {};
  shop.outside.payments.set("imp_1", { id: "imp_1", merchantUid, amount, isPaid: true });
  await loadFrames(scene);
  await visitCardCompany(scene);
  const page = await phone.webView();
  if (phone.isAndroid) await phone.pressBack();
  else phone.navigation.goBack();
  await phone.find("구매를 취소하시겠어요?");
  const result = page.post({ imp_success: "true", imp_uid: "imp_1", merchant_uid: merchantUid });
  // A press of the back key before the next render must not ask again or close anything.
  await Promise.all([result, phone.isAndroid && phone.pressBack()]);
  await phone.waitUntilGone("구매를 취소하시겠어요?");
  await phone.find(/구매가 완료되었습니다/);
  expect(findPurchase(scene)?.status).toBe("PAID");
}

/** The transfer also opens a page of the bank. The app must ignore its messages and must not send it the token. */
async function transferThroughBank(scene: Scene) {
  const view = await scene.phone.webView();
  const page = await scene.phone.waitUntil(view.page, "the transfer's page");
  const ownAddress = page.address;
  page.address = "https://bank.example/transfer";
  await view.post({ key: "QUICK_TRANSFER_PAGE_LOAD_END" });
  await view.post({ key: "USER_CANCEL" });
  expect(page.received.join()).not.toContain("accessToken");
  expect(findPurchase(scene)?.status).toBe("ACCEPTED");

  page.address = ownAddress;
  await view.post({ key: "QUICK_TRANSFER_PAGE_LOAD_END" });
  expect(page.received.join()).toContain("accessToken");
  // The payment page closes even if another screen is open above it.
  await scene.phone.openLink(`vesk://items/${BAG}`);
  await view.post({ key: "USER_CANCEL" });
  await scene.phone.find(/결제가 취소되었습니다/);
  expect(findPurchase(scene)?.status).toBe("NEGOTIATING");
  const { navigation } = scene.phone;
  expect(navigation.getCurrentRoute()?.name).toBe("ScreenProductDetail");
  navigation.goBack();
  await scene.phone.waitUntil(() => navigation.getCurrentRoute()?.name === "ScreenPurchase", "the checkout");
}

async function splitInTwo({ phone }: Scene) {
  await phone.type("신한카드 결제 금액", "775880");
  const aboveKeyboard = await phone.bottomOf("잔여금액 입력");
  await phone.type("국민카드 결제 금액", "50");
  await phone.tap("확인");
  expect(await phone.bottomOf("결제하기")).toBeGreaterThan(aboveKeyboard + 200);
  await phone.tap("결제하기");
  await phone.tap("바로 결제하기");
  await phone.find(/100원 미만은 카드 결제가 불가합니다/);
}

async function swipeToNextCard({ phone }: Scene) {
  await phone.find(/신한카드: 5,000원/);
  await phone.drag("신한카드", { x: -200 });
  await phone.waitUntilGone(/신한카드: 5,000원/);
}

export const rows: Rows = {
  routes: {
    ScreenPurchase: {
      prepare: openCheckout,
      taps: [],
      shows: TOTAL,
      backKey: { asks: "구매를 취소하시겠어요?" },
      interact: swipeToNextCard,
    },
    ScreenPurchaseIamport: {
      openedFrom: "ScreenPurchase",
      taps: getPaymentTaps("일반결제"),
      shows: /IMP.request_pay/,
      backKey: { asks: "구매를 취소하시겠어요?" },
      interact: payAtAgency,
    },
    ScreenTossQuickTransfer: {
      openedFrom: "ScreenPurchase",
      taps: getPaymentTaps("퀵계좌이체"),
      shows: /toss\/quick-transfer/,
      backKey: { explains: "퀵계좌이체가 취소되었습니다." },
      tapsAgain: ["안전 결제하기"],
      interact: transferThroughBank,
    },
    ScreenPurchaseSplitCheck: {
      openedFrom: "ScreenPurchase",
      taps: getPaymentTaps("베스크페이 분할결제"),
      shows: /입력 가능 금액/,
      tapsAgain: ["안전 결제하기"],
      interact: splitInTwo,
    },
    ScreenPurchaseComplete: {
      openedFrom: "ScreenPurchase",
      taps: [...getPaymentTaps(), "바로 결제하기"],
      shows: "구매정보 상세보기",
      backKey: { doesNothingBecause: "the purchase cannot be undone here" },
    },
    ScreenPurchaseBrandPay: { shows: /toss\/accountorcard\/\w+/ },
    ScreenWebViewPayments: { params: { url: "https://pay.example/terms", title: "이용약관" }, shows: "이용약관" },
  },
  bottomModals: {
    PurchaseBrandPay: {
      openedFrom: "ScreenPurchase",
      taps: getPaymentTaps(),
      shows: "결제할 내역을 확인해주세요.",
      tapsAgain: ["안전 결제하기"],
    },
    NoAuth: { openedFrom: "ScreenPurchase", shows: "결제할 내역을 확인해주세요." },
    PaymentTerms: { as: "newcomer", shows: "전자금융거래 이용약관" },
    CertifiedAccount: { as: "newcomer", shows: "동의 후 계속" },
    PersonalCodeInfo: { shows: "개인통관고유부호 수집 안내" },
    PurchaseFee: { shows: "100% 안전결제 제공" },
    VBank: { shows: "30분이 지나 가상계좌가 만료되었습니다." },
  },
  popupBodies: { PaymentFailed: { shows: /자동으로 승인 취소되며/ } },
  inPageModals: { KbPayTermsOfPurchase: { openedFrom: "ScreenPurchase", shows: "전체 동의하기" } },
};
