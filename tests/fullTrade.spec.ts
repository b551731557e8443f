import type { Page } from "@playwright/test";
import { pickAddress } from "./support/addresses";
import { agreeToAll, bestCoupon, chargeCard, readPurchase, tapOption } from "./support/buying";
import { startStep, termsLink } from "./support/certification";
import { messageField, openRoomList, sendMessage, unreadMarks } from "./support/chatting";
import { expect, test } from "./support/fixtures";
import { button, cards, checkbox, field, firstVisible, photo, radio, servicePage, tab } from "./support/locators";
import { advanceOrder, fillInvoice } from "./support/orders";
import { nextAnswer } from "./support/requests";
import { openSearch, searchFor } from "./support/searches";
import {
  beginSelling,
  formField,
  formTitle,
  nameItem,
  pickPhotos,
  priceField,
  stripPhotos,
  tickCheckList,
} from "./support/selling";
import { agreeToSignUpTerms, answerIdentityService, BUYER, closeWelcome, signIn, UNREGISTERED } from "./support/signIn";
import { expectToast } from "./support/toasts";
import { closeGalleryGuide, uploadedPhotos } from "./support/writing";

const ITEM = "첫판매캐비어";
const QUESTION = "오늘 보내 주실 수 있나요?";
const ANSWER = "네, 바로 보낼게요";
const PAYOUT_ACCOUNT = "110123456789";
const REVIEW = "첫 거래인데 포장이 꼼꼼해요";

test("a new user becomes a seller, and a buyer buys, receives and reviews their first item", async ({
  page: seller,
  phoneOf,
  context,
}) => {
  test.setTimeout(480_000);
  await test.step("a new user signs up", () => signUp(seller));
  await test.step("the user completes the seller certification", () => getCertified(seller));
  const itemId = await test.step("the seller puts an item on sale", () => listItem(seller));

  const buyer = await phoneOf("buyer");
  await test.step("the buyer finds it", () => findItem(buyer));
  await test.step("buyer and seller chat", () => talk(buyer, seller));
  await test.step("the buyer pays", () => pay(buyer));
  const { id, status, charges } = await readPurchase(buyer, itemId);
  // The price plus the buyer's fee, minus the best coupon and the card's discount.
  expect({ status, charges }).toMatchObject({
    status: "PAID",
    charges: [{ amount: 700_000 + 24_500 - 50_000 - 5_000 }],
  });

  const staff = await context.newPage();
  await advanceOrder(staff, id, "취소할 수 있는 5분이 지남");
  await test.step("the seller ships", () => ship(seller));
  await advanceOrder(staff, id, "택배 이동", "택배 이동");
  await test.step("the buyer confirms the purchase", () => confirm(buyer));
  await test.step("the buyer writes a review", () => review(buyer));
  await advanceOrder(staff, id, "판매 대금 정산");
  await test.step("the seller sees the settlement", () => seeSettlement(seller));
});

async function signUp(page: Page) {
  await page.goto("/");
  await tab(page, "나의베스크").tap();
  await signIn(page, UNREGISTERED);
  await agreeToSignUpTerms(page);
  await answerIdentityService(page, "인증하기");
  await checkbox(page, "샤넬").tap();
  await button(page, "다음").tap();
  await button(page, "완료").tap();
  await closeWelcome(page);
}

async function getCertified(page: Page) {
  await beginSelling(page);
  await startStep(page, "사기인증");
  await startStep(page, "계좌인증");
  await expect(termsLink(page)).toBeVisible();
  await button(page, "모두 동의 후 계속").tap();
  await servicePage(page).getByRole("button", { name: "토스은행" }).tap();
  await startStep(page, "카드인증");
  await servicePage(page).getByRole("button", { name: "신한카드" }).tap();
  await startStep(page, "주소인증");
  await pickAddress(page, "가로수길");
  await formField(page, "상세 주소").fill("302호");
  await button(page, "인증하기").last().tap();
  await expect(page.getByText("인증 판매자가 되신 것을")).toBeVisible();
}

/** Creates an item and returns its id. */
async function listItem(page: Page): Promise<string> {
  await beginSelling(page);
  await pickPhotos(page, [5, 1, 9]);
  await button(page, "완료").tap();
  await expect(stripPhotos(page).locator("img")).toHaveCount(3);
  await nameItem(page);
  await formField(page, "색상이나 소재").fill(ITEM);
  await button(page, "상품 등급").tap();
  await radio(page, "상태 양호").tap();
  await priceField(page).fill("700000");
  await formField(page, "구입 가격").fill("2000000");
  await button(page, "등록하기").tap();
  const [listing] = await Promise.all([nextAnswer(page, "sellerRequestItemReview"), tickCheckList(page)]);
  await expect(formTitle(page)).toBeHidden();
  await expect(firstVisible(page, "700,000")).toBeVisible();
  return (await listing.json()).data.sellerRequestItemReview.id;
}

async function findItem(page: Page) {
  await openSearch(page);
  await searchFor(page, ITEM);
  await cards(page).filter({ hasText: ITEM }).first().tap();
}

async function openOnlyRoom(seller: Page) {
  await openRoomList(seller);
  await seller.getByRole("button", { name: BUYER }).tap();
}

async function talk(buyer: Page, seller: Page) {
  await button(buyer, "채팅하기").tap();
  await sendMessage(buyer, QUESTION);
  await expect(unreadMarks(buyer)).toBeVisible();
  await openOnlyRoom(seller);
  await expect(messageField(seller)).toBeVisible();
  await expect(firstVisible(seller, QUESTION)).toBeVisible();
  await sendMessage(seller, ANSWER);
  await expect(firstVisible(buyer, ANSWER)).toBeVisible();
}

async function pay(page: Page) {
  await button(page, "구매하기").last().tap();
  await tapOption(radio(page, /일반거래/));
  await button(page, "다음").tap();
  await expect(bestCoupon(page)).toBeVisible();
  await agreeToAll(page);
  await chargeCard(page);
  await expect(firstVisible(page, "구매가 완료되었습니다.")).toBeVisible();
}

async function openSale(page: Page) {
  await openOnlyRoom(page);
  await button(page, "판매 정보 보기").tap();
}

async function addPayoutAccount(page: Page) {
  await page.getByRole("button", { name: /계좌.*추가/ }).tap();
  await firstVisible(page, "은행을 선택하세요").tap();
  await firstVisible(page, "신한은행").tap();
  await expect(page.getByRole("radio")).toHaveCount(0);
  await page.goBack();
  await button(page, "계속 작성").tap();
  await page.getByPlaceholder("- 없이 입력하세요.").fill(PAYOUT_ACCOUNT);
  await page.getByPlaceholder("예금주명을 정확히 입력하세요.").fill("이지우");
  await button(page, "저장하기").tap();
  await expect(button(page, "저장하기")).toBeHidden();
  await firstVisible(page, PAYOUT_ACCOUNT).tap();
}

async function ship(page: Page) {
  await openSale(page);
  await addPayoutAccount(page);
  await fillInvoice(page, "512345678901");
  await button(page, "등록하기").tap();
  await expect(firstVisible(page, "한진택배 512345678901")).toBeVisible();
}

async function confirm(page: Page) {
  await button(page, "구매정보 상세보기").tap();
  await button(page, "구매 확정하기").tap();
  await button(page, "구매 확정").tap();
  await button(page, "개선이 필요해요").tap();
  await button(page, "취소").tap();
  await expect(page.getByPlaceholder("사유를 입력해주세요")).toBeHidden();
  await expectToast(page, "구매가 확정되었습니다");
}

async function review(page: Page) {
  await button(page, "리뷰 작성하고 1,000 포인트 받기").tap();
  await field(page, "내용").fill(REVIEW);
  await button(page, "사진 추가").tap();
  await closeGalleryGuide(page);
  await expect(photo(page, 1)).toBeChecked();
  await button(page, "다음").tap();
  await expect(uploadedPhotos(page)).toHaveCount(1);
  await button(page, "완료").tap();
  await expect(button(page, "게시글 옵션")).toBeVisible();
  await expect(firstVisible(page, REVIEW)).toBeVisible();
}

/** A first sale is free of commission. */
async function seeSettlement(page: Page) {
  await openSale(page);
  await expect(firstVisible(page, "총 정산 금액").locator("..")).toContainText("700,000원");
  await expect(firstVisible(page, PAYOUT_ACCOUNT)).toBeVisible();
  await page.goto("/");
  await page.getByRole("button", { name: /^알림/ }).tap();
  await expect(page.getByRole("button", { name: "정산이 완료되었어요" })).toContainText("700,000원을 보내 드렸어요.");
}
