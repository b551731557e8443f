import { pickAddress } from "./support/addresses";
import { startStep, step, termsLink } from "./support/certification";
import { expect, test } from "./support/fixtures";
import { button, goBack, servicePage, tab } from "./support/locators";
import { abortRequests, dropNext, holdRequests, refuseRequests, sentVariables } from "./support/requests";
import { beginSelling } from "./support/selling";

const NEWCOMER_ID = "UR0000000003";

test.beforeEach(({ signInAs }) => signInAs("newcomer"));

test("a user completes the seller certification, although some steps fail or are cancelled first", async ({
  page,
  operator,
}) => {
  const sent = sentVariables(page);
  await beginSelling(page);
  await refuseRequests(page, "userCheckCheater", 1);
  await startStep(page, "사기인증");
  await expect(page.getByText("사기 이력을 조회하지 못했습니다.")).toBeVisible();
  await button(page, "확인").tap();
  await startStep(page, "사기인증");
  await expect(step(page, "사기인증")).toContainText("인증완료");

  const terms = await holdRequests(page, "userListSellerCertificationAgreements");
  await startStep(page, "계좌인증");
  await button(page, "모두 동의 후 계속").tap();
  terms.release();
  await termsLink(page).tap();
  await expect(page.locator("iframe")).toBeVisible();
  expect(sent("userAgreeSellerCertificationAgreements")).toEqual([]);
  await button(page, "뒤로 가기").last().tap();
  await expect(termsLink(page)).toBeVisible();
  await button(page, "모두 동의 후 계속").tap();

  await servicePage(page).getByRole("button", { name: "닫기" }).tap();
  await expect(step(page, "계좌인증")).toContainText("인증에 어려움이 있으신가요?");
  await button(page, "이어서 인증 받기").tap();
  await servicePage(page).getByRole("button", { name: "토스은행" }).tap();

  await startStep(page, "카드인증");
  await expect(servicePage(page).getByRole("button", { name: "신한카드" })).toBeVisible();
  await button(page, "뒤로 가기").last().tap();
  await button(page, "이어서 인증 받기").tap();
  await servicePage(page).getByRole("button", { name: "본인 명의가 아니어서 실패" }).tap();
  await button(page, "이어서 인증 받기").tap();
  await servicePage(page).getByRole("button", { name: "신한카드" }).tap();

  await startStep(page, "주소인증");
  await pickAddress(page, "가로수길");
  await goBack(page);
  await button(page, "계속 작성").tap();
  await expect(button(page, "인증하기").last()).toBeDisabled();
  await page.getByRole("textbox", { name: "상세 주소" }).fill("302호");
  await refuseRequests(page, "userCheckAddressRegistration", 1);
  await button(page, "인증하기").last().tap();
  await expect(page.getByText("처리 결과를 아직 알 수 없습니다.")).toBeVisible();
  await button(page, "확인").tap();
  await dropNext(page, "answer", "userCheckAddressRegistration");
  await button(page, "인증하기").last().tap();

  await expect(page.getByText("인증 판매자가 되신 것을")).toBeVisible();
  const saved = await operator.queryAs("newcomer", "{ userListShippingAddresses { id } }");
  expect(saved.userListShippingAddresses, "the address is registered only once").toHaveLength(1);
  expect(sent("userAgreeSellerCertificationAgreements")).toHaveLength(1);
  expect(sent("userCheckAddressRegistration").slice(1)).toMatchObject([
    { setSellerCertificationAddressInput: { postalCode: "06035", detail: "302호" } },
  ]);
});

test("the drafts page opens its own terms after the certification screen has been closed", async ({
  page,
  operator,
}) => {
  const draft = '{ name: "첫 가방", designerIds: [], condition: UNKNOWN }';
  await operator.queryAs("newcomer", `mutation { sellerUpdateSellingItem(updateSellingItemArgs: ${draft}) { id } }`);
  await beginSelling(page);
  await expect(step(page, "사기인증")).toBeVisible();
  await goBack(page);
  await tab(page, "임시 저장글 1").tap();
  await page.getByRole("button", { name: /첫 가방/ }).tap();
  await button(page, "VESK페이 등록").tap();
  await expect(termsLink(page)).toBeVisible();
  await button(page, "모두 동의 후 계속").tap();
  await expect(page.locator("iframe")).toHaveAttribute("src", /toss\/accountorcard\//);
});

test("a fraud record fails the certification, but a network error does not", async ({ page }) => {
  await page.request.post("/operator/fraud-records", { form: { userId: NEWCOMER_ID } });
  await beginSelling(page);
  await abortRequests(page, "userCheckCheater");
  await startStep(page, "사기인증");
  await expect(page.getByText(/네트워크 문제로/)).toBeVisible();
  await button(page, "확인").tap();

  await page.unrouteAll();
  await startStep(page, "사기인증");
  await expect(step(page, "사기인증")).toContainText("인증실패");
  await expect(step(page, "사기인증")).toContainText("더치트 사기 이력이 발견 되었습니다.");
  await expect(step(page, "사기인증").getByRole("button")).toHaveText(["문의하기"]);
});
