import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { button, firstVisible, goBack, radio, waitForFrame, webPage } from "./support/locators";
import {
  holdAnswers,
  holdRequests,
  nextAnswer,
  refuseRequests,
  sentVariables,
  waitForNetworkIdle,
} from "./support/requests";
import { expectToast } from "./support/toasts";

const HISTORY = "vesk://vesk-fifty-items";
const LIST = "userGetRequestedItems230228";

const requestCards = (page: Page) => page.getByRole("listitem").filter({ has: page.getByLabel(/^진행 단계/) });

/** Scrolls the history until it shows the card. */
async function findCard(page: Page, text: string) {
  const card = requestCards(page).filter({ hasText: text }).first();
  await expect(async () => {
    await requestCards(page).last().scrollIntoViewIfNeeded();
    await expect(card).toBeVisible({ timeout: 500 });
  }).toPass();
  return card;
}

async function enterAddress(page: Page, name: string, search: string) {
  await page.getByLabel("이름", { exact: true }).fill(name);
  await page.getByLabel("휴대폰 번호").fill("010 2345 6789");
  await page.getByRole("button", { name: /주소 검색/ }).tap();
  await waitForFrame(page);
  const postcodes = webPage(page);
  await postcodes.getByRole("searchbox").fill(search);
  await postcodes.getByRole("searchbox").press("Enter");
  await postcodes.getByRole("button", { name: search }).first().tap();
  await button(page, "저장하기").tap();
}

test("a seller applies for consignment, registers the parcel and accepts the estimate", async ({
  page,
  context,
  signInAs,
}) => {
  test.slow();
  await signInAs("seller");
  await openLink(page, "vesk://vesk-consignment");
  await button(page, "위탁판매 신청하기").tap();
  await radio(page, /온라인 신청/).tap();
  await button(page, "신청하기").tap();
  const form = page.frameLocator("iframe");
  await form.getByLabel("브랜드와 모델").selectOption({ index: 1 });
  await button(form.locator("form"), "신청하기").tap();

  const card = requestCards(page).first();
  await expect(card.getByRole("timer")).toContainText("1일 23시간");
  await button(card, "운송장 등록하기").tap();
  await button(page, "택배사를 선택해 주세요").tap();
  await button(page, "한진택배").tap();
  await page.getByLabel("운송장 번호").fill("12");
  await button(page, "등록하기").tap();
  await expect(page.getByText("올바른 송장번호를 입력해주세요")).toBeVisible();
  await button(page, "확인").tap();
  await page.getByLabel("운송장 번호").fill("512345678901");
  // The list reloads, and its answer arrives only after the registration.
  const outdated = await holdAnswers(page, LIST, 1);
  await page.request.post("/operator/push", { data: { message: { data: { deeplink: HISTORY } } } });
  await expect.poll(outdated.count).toBe(1);
  const sending = await holdRequests(page, "userUpdateRequestedItemShipping");
  await button(page, "등록하기").tap();
  await expect(button(page, "등록하기")).toHaveAttribute("aria-busy", "true");
  sending.release();
  await expect(card).toContainText("운송장이 등록되었습니다.");
  await expect(page.getByText("운송장 등록", { exact: true })).toHaveCount(0);
  outdated.release();
  await waitForNetworkIdle(page);
  await expect(card).toContainText("운송장이 등록되었습니다.");

  const staff = await context.newPage();
  await staff.goto("/operator/consignments");
  const request = staff.getByRole("region").first();
  for (const step of ["입고", "검수 합격", "최종 견적: 위탁"]) await button(request, step).tap();
  await expect(request).toContainText("판매자의 결정을 기다림");
  await staff.close();

  // The open history follows the request.
  await button(card, "판매하기").tap();
  await button(page, "확인").tap();
  await expect(card).toContainText("사진 촬영이 완료 된 후");
});

test("the shown return address is the selected one, or the default one after the selected one was deleted", async ({
  page,
  signInAs,
}) => {
  test.slow();
  await signInAs("seller");
  await openLink(page, HISTORY);
  await button(page, "운송장 등록하기").tap();
  const row = page.getByRole("button", { name: /^반송 주소/ });
  await expect(row).toContainText("010-");
  const defaultAddress = (await row.textContent()) ?? "";

  await row.tap();
  await button(page, "+ 새로 등록하기").tap();
  await enterAddress(page, "별장", "제주");
  await page.getByRole("button", { name: /^별장 \(/ }).tap();
  await expect(row).toContainText("010-2345-6789");
  await openLink(page, HISTORY);
  await button(page, "운송장 등록하기").tap();
  await expect(row).toContainText("010-2345-6789");

  await row.tap();
  await button(page, "별장 더보기").tap();
  await button(page, "삭제하기").tap();
  await expect(button(page, "별장 더보기")).toBeHidden();
  await goBack(page);
  await expect(row).toHaveText(defaultAddress);

  await button(page, "택배사를 선택해 주세요").tap();
  await button(page, "한진택배").tap();
  await page.getByLabel("운송장 번호").fill("512345678901");
  await button(page, "등록하기").tap();
  await expect(requestCards(page).first()).toContainText("운송장이 등록되었습니다.");
});

test("a return address goes to the shipment for which the address book was opened", async ({
  page,
  operator,
  signInAs,
}) => {
  const headers = { authorization: (await operator.openSession("seller")).accessToken };
  await page.request.post("/web/landing/didirerud/requests/PD0000000001", { headers });
  await signInAs("seller");
  const shipments = sentVariables(page);
  const number = page.getByRole("textbox", { name: "운송장 번호" });
  const returnAddress = page.getByRole("button", { name: /^반송 주소/ });
  async function register(invoiceNumber: string) {
    await button(page, "택배사를 선택해 주세요").tap();
    await button(page, "한진택배").tap();
    await number.fill(invoiceNumber);
    await button(page, "등록하기").tap();
    await expect(number).toHaveCount(0);
  }

  await openLink(page, HISTORY);
  await button(requestCards(page).nth(0), "운송장 등록하기").tap();
  await number.fill("5");
  await returnAddress.tap();
  await followLink(page, HISTORY);
  await button(requestCards(page).nth(1), "운송장 등록하기").tap();
  await register("512345678901");

  await page.keyboard.press("Escape");
  await firstVisible(page, /5층 4호/).tap();
  await expect(returnAddress).toContainText("5층 4호");
  await register("512345678902");
  const [byDefault, chosen] = ["SAUR00000000020", "SAUR00000000021"];
  expect(shipments("userUpdateRequestedItemShipping")).toMatchObject([
    { userUpdateRequestedItemShippingInput: { invoiceNumber: "512345678901", returningAddressIdByPd: byDefault } },
    { userUpdateRequestedItemShippingInput: { invoiceNumber: "512345678902", returningAddressIdByPd: chosen } },
  ]);
});

test("a seller sells one item to VESK, gets another one back and keeps a third one on sale", async ({
  page,
  signInAs,
}) => {
  test.slow();
  await signInAs("seller");
  await openLink(page, HISTORY);

  await button(await findCard(page, "위탁 및 매입 견적이"), "즉시 판매 후 정산 받기").tap();
  const listAfterSale = await holdRequests(page, LIST);
  await button(page, "확인").tap();
  await expect(requestCards(page).nth(5)).toContainText("매입이 확정되었습니다.");
  await expect(requestCards(page).nth(5)).toBeInViewport();
  listAfterSale.release();

  await button(await findCard(page, "판매를 확정하면"), "반송받기").tap();
  await button(page.getByRole("dialog"), "반송받기").tap();
  await enterAddress(page, "한남동", "서울");
  await expect(requestCards(page).nth(4)).toContainText("반송 신청이 완료되었습니다.");

  await button(await findCard(page, "3개월 이내에"), "판매 유지하기").tap();
  await refuseRequests(page, "userExtendRequestedItem", 1);
  await Promise.all([nextAnswer(page, LIST), button(page, "동의하고 판매 유지하기").tap()]);
  await expectToast(page, "판매를 유지하지 못했습니다.");
  const reload = await holdRequests(page, LIST);
  await button(page, "동의하고 판매 유지하기").tap();
  await expectToast(page, "판매가 유지되었습니다.");
  await expect(requestCards(page).filter({ hasText: "판매가 계속 유지됩니다." }).first()).toBeInViewport();
  await expect(button(page, "판매 유지하기")).toHaveCount(0);
  reload.release();
});
