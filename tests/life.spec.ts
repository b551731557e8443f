import type { Page } from "@playwright/test";
import { agreeToAll, bestCoupon, payButton, radio, shown } from "./support/buying";
import { expect, test } from "./support/fixtures";
import { agreeToJoin, closeWelcome, consent, service, signInAsStranger } from "./support/joining";
import { button, cards, tab } from "./support/locators";
import { field, formTitle, pickPhotos, priceField, stripPhotos, tickCheckList } from "./support/selling";

const ITEM = "첫판매캐비어";
const framed = (page: Page) => page.locator("iframe").contentFrame();

async function signUp(page: Page) {
  await page.goto("/");
  await tab(page, "나의베스크").tap();
  await signInAsStranger(page);
  await agreeToJoin(page);
  await service(page).getByRole("button", { name: "인증하기" }).tap();
  await consent(page, "샤넬").tap();
  await button(page, "다음").tap();
  await button(page, "완료").tap();
  await closeWelcome(page);
}

async function beginSelling(page: Page) {
  await page.goto("/");
  await tab(page, "판매").tap();
  await button(page, "직접 판매").tap();
}

async function getCertified(page: Page) {
  const start = (title: string) => button(page.getByRole("listitem").filter({ hasText: title }), "인증하기").tap();
  await beginSelling(page);
  await start("사기인증");
  await start("계좌인증");
  await page.getByRole("link", { name: "전자금융거래 이용약관" }).waitFor();
  await button(page, "모두 동의 후 계속").tap();
  await framed(page).getByRole("button", { name: "토스은행" }).tap();
  await start("카드인증");
  await framed(page).getByRole("button", { name: "신한카드" }).tap();
  await start("주소인증");
  await page.getByText("주소 검색").tap();
  await framed(page).getByRole("searchbox").fill("가로수길");
  await framed(page).getByRole("button", { name: "검색" }).tap();
  await framed(page).getByRole("button", { name: "도로명" }).tap();
  await expect(page.locator("iframe")).toBeHidden();
  await field(page, "상세 주소").fill("302호");
  await button(page, "인증하기").last().tap();
  await expect(page.getByText("인증 판매자가 되신 것을")).toBeVisible();
}

async function listItem(page: Page) {
  await beginSelling(page);
  await pickPhotos(page, [5, 1, 9]);
  await button(page, "완료").tap();
  await expect(stripPhotos(page).locator("img")).toHaveCount(3);
  await button(page, "상품명").tap();
  await button(page, "CHANEL").tap();
  await page.getByRole("button", { name: /숄더/ }).last().tap();
  await button(page, "보이백").tap();
  await button(page, "+ 직접 입력하기").tap();
  await field(page, "모델명 직접 입력").fill("보이백 맥시");
  await page.keyboard.press("Enter");
  await expect(field(page, "모델명 직접 입력")).toBeHidden();
  await field(page, "색상이나 소재").fill(ITEM);
  await button(page, "상품 등급").tap();
  await radio(page, "상태 양호").tap();
  await priceField(page).fill("700000");
  await field(page, "구입 가격").fill("2000000");
  await button(page, "등록하기").tap();
  await tickCheckList(page);
  await expect(formTitle(page)).toBeHidden();
  await expect(shown(page, "700,000")).toBeVisible();
}

async function findItem(page: Page) {
  await page.goto("/");
  await tab(page, "검색").tap();
  await page.getByRole("link", { name: /./ }).first().tap();
  await field(page, "검색어").fill(ITEM);
  await field(page, "검색어").press("Enter");
  await cards(page).filter({ hasText: ITEM }).first().tap();
}

async function say(page: Page, text: string) {
  await field(page, "메시지").fill(text);
  await button(page, "보내기").tap();
}

async function openRoom(page: Page) {
  await page.goto("/");
  await page.getByRole("button", { name: /^채팅/ }).tap();
  await page
    .getByRole("button", { name: /분 전|방금/ })
    .first()
    .tap();
}

async function pay(page: Page) {
  await button(page, "구매하기").last().tap();
  await radio(page, /일반거래/).tap();
  await button(page, "다음").tap();
  await expect(bestCoupon(page)).toBeVisible();
  await agreeToAll(page);
  await payButton(page).tap();
  await button(page, "바로 결제하기").tap();
  await button(page, "구매정보 상세보기").waitFor();
}

async function addPayoutAccount(page: Page) {
  await page.getByRole("button", { name: /계좌.*추가/ }).tap();
  await shown(page, "은행을 선택하세요").tap();
  await shown(page, "신한은행").tap();
  await page.getByPlaceholder("- 없이 입력하세요.").fill("110123456789");
  await page.getByPlaceholder("예금주명을 정확히 입력하세요.").fill("이지우");
  await button(page, "저장하기").tap();
  await expect(button(page, "저장하기")).toBeHidden();
  await shown(page, "110123456789").tap();
}

async function ship(page: Page) {
  await button(page, "운송장 번호 등록").tap();
  await button(page, "선택하세요.").tap();
  await shown(page, "한진택배").tap();
  await field(page, "운송장 번호").fill("512345678901");
  await page.getByRole("checkbox", { name: /발송 정보를 정확히/ }).tap();
  await page.getByRole("checkbox", { name: /안전하게 포장하여/ }).tap();
  await button(page, "등록하기").tap();
  await expect(shown(page, "한진택배 512345678901")).toBeVisible();
}

async function confirmAndReview(page: Page) {
  await button(page, "구매정보 상세보기").tap();
  await button(page, "구매 확정하기").tap();
  await button(page, "구매 확정").tap();
  await button(page, "개선이 필요해요").tap();
  await button(page, "취소").tap();
  await expect(page.getByPlaceholder("사유를 입력해주세요")).toBeHidden();
  await button(page, "리뷰 작성하고 1,000 포인트 받기").tap();
  await field(page, "내용").fill("첫 거래인데 포장이 꼼꼼해요");
  await button(page, "사진 추가").tap();
  await page.getByText("럭셔리 OOTD").waitFor();
  await page.touchscreen.tap(195, 120);
  await button(page, "다음").tap();
  await page.getByRole("img", { name: /^올린 사진/ }).waitFor();
  await button(page, "완료").tap();
  await expect(button(page, "게시글 옵션")).toBeVisible();
}

test("a stranger becomes a seller, and a buyer takes their first item home", async ({
  page: seller,
  phoneOf,
  context,
}) => {
  test.setTimeout(300_000);
  await test.step("a stranger signs up", () => signUp(seller));
  await test.step("is certified", () => getCertified(seller));
  await test.step("and lists an item", () => listItem(seller));

  const buyer = await phoneOf("buyer");
  await test.step("the buyer finds it and asks", async () => {
    await findItem(buyer);
    await button(buyer, "채팅하기").tap();
    await say(buyer, "오늘 보내 주실 수 있나요?");
    await buyer.getByLabel("읽지 않은 사람").waitFor();
    await openRoom(seller);
    await say(seller, "네, 바로 보낼게요");
    await expect(shown(buyer, "네, 바로 보낼게요")).toBeVisible();
  });
  await test.step("and pays", () => pay(buyer));

  const staff = await context.newPage();
  async function behindTheApp(...labels: string[]) {
    for (const label of labels) {
      await staff.goto("/operator/orders");
      const taken = staff.waitForResponse((response) => response.request().method() === "POST");
      await button(staff.getByRole("region").filter({ hasText: "보이백 맥시" }), label).click();
      await taken;
    }
  }
  async function openSale() {
    await openRoom(seller);
    await button(seller, "판매 정보 보기").tap();
  }

  await behindTheApp("취소할 수 있는 5분이 지남");
  await openSale();
  await test.step("the seller names a payout account", () => addPayoutAccount(seller));
  await test.step("and ships", () => ship(seller));
  await behindTheApp("택배 이동", "택배 이동");
  await test.step("the buyer confirms and reviews", () => confirmAndReview(buyer));

  await behindTheApp("판매 대금 정산");
  await openSale();
  await expect(shown(seller, "총 정산 금액")).toBeVisible();
  await seller.goto("/");
  await seller.getByRole("button", { name: /^알림/ }).tap();
  await expect(shown(seller, "정산이 완료되었어요")).toBeVisible();
});
