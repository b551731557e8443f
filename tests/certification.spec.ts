import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { button, tab } from "./support/locators";
import { holdRequests, sentVariables } from "./support/requests";

const NEWCOMER_ID = "UR0000000003";

const step = (page: Page, title: string) => page.getByRole("listitem").filter({ hasText: title });
const framed = (page: Page) => page.locator("iframe").contentFrame();
const start = (page: Page, title: string) => button(step(page, title), "인증하기").tap();

async function openCertification(page: Page) {
  await page.goto("/");
  await tab(page, "판매").tap();
  await page
    .getByRole("button", { name: /직접 판매/ })
    .first()
    .tap();
}

test.beforeEach(({ signInAs }) => signInAs("newcomer"));

test("a member becomes a seller, and leaves a page half way", async ({ page }) => {
  const sent = sentVariables(page);
  await openCertification(page);
  await start(page, "사기인증");
  await expect(step(page, "사기인증")).toContainText("인증완료");

  const terms = await holdRequests(page, "userListSellerCertificationAgreements");
  await start(page, "계좌인증");
  await button(page, "모두 동의 후 계속").tap();
  terms.release();
  await page.getByRole("link", { name: "전자금융거래 이용약관" }).tap();
  expect(sent("userAgreeSellerCertificationAgreements")).toEqual([]);
  await button(page, "뒤로 가기").last().tap();
  await expect(page.getByRole("link", { name: "전자금융거래 이용약관" })).toBeVisible();
  await button(page, "모두 동의 후 계속").tap();

  await framed(page).getByRole("button", { name: "닫기" }).tap();
  await expect(step(page, "계좌인증")).toContainText("인증에 어려움이 있으신가요?");
  await button(page, "이어서 인증 받기").tap();
  await framed(page).getByRole("button", { name: "토스은행" }).tap();

  await start(page, "카드인증");
  await framed(page).getByRole("button", { name: "본인 명의가 아니어서 실패" }).tap();
  await button(page, "이어서 인증 받기").tap();
  await framed(page).getByRole("button", { name: "신한카드" }).tap();

  await start(page, "주소인증");
  await page.getByText("주소 검색").tap();
  await framed(page).getByRole("searchbox").fill("가로수길");
  await framed(page).getByRole("button", { name: "검색" }).tap();
  await framed(page).getByRole("button", { name: "도로명" }).tap();
  // Until the search has gone, it keeps the focus.
  await expect(page.locator("iframe")).toHaveCount(0);
  await expect(button(page, "인증하기").last()).toBeDisabled();
  await page.getByRole("textbox", { name: "상세 주소" }).fill("302호");
  await button(page, "인증하기").last().tap();

  await expect(page.getByText("인증 판매자가 되신 것을")).toBeVisible();
  expect(sent("userAgreeSellerCertificationAgreements")).toHaveLength(1);
  expect(sent("userCheckAddressRegistration")).toMatchObject([
    { setSellerCertificationAddressInput: { postalCode: "06035", detail: "302호" } },
  ]);
});

test("the drafts page opens its own terms after the certification has closed", async ({ page, operator }) => {
  await page.request.post("/pd/graphql", {
    headers: { authorization: (await operator.openSession("newcomer")).accessToken },
    data: {
      query:
        'mutation { sellerUpdateSellingItem(updateSellingItemArgs: { name: "첫 가방", designerIds: [], condition: UNKNOWN }) { id } }',
    },
  });
  await openCertification(page);
  await expect(step(page, "사기인증")).toBeVisible();
  await button(page, "뒤로 가기").tap();
  await tab(page, "임시 저장글 1").tap();
  await page.getByRole("button", { name: /첫 가방/ }).tap();
  await button(page, "VESK페이 등록").tap();
  await expect(page.getByRole("link", { name: "전자금융거래 이용약관" })).toBeVisible();
  await button(page, "모두 동의 후 계속").tap();
  await expect(page.locator("iframe")).toHaveAttribute("src", /toss\/accountorcard\//);
});

test("a record of fraud ends the certification, and a lost request does not", async ({ page }) => {
  await page.request.post("/operator/fraud-records", { form: { userId: NEWCOMER_ID } });
  await openCertification(page);
  await page.route("**/graphql", (route) =>
    route.request().postData()?.includes("userCheckCheater") ? route.abort() : route.fallback(),
  );
  await start(page, "사기인증");
  await expect(page.getByText(/네트워크 문제로/)).toBeVisible();
  await button(page, "확인").tap();

  await page.unroute("**/graphql");
  await start(page, "사기인증");
  await expect(step(page, "사기인증")).toContainText("인증실패");
  await expect(step(page, "사기인증")).toContainText("더치트 사기 이력이 발견 되었습니다.");
  await expect(step(page, "사기인증").getByRole("button")).toHaveText(["문의하기"]);
});
