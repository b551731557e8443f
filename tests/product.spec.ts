import type { Page } from "@playwright/test";
import { tapOption } from "./support/buying";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import {
  drag,
  outlastTimers,
  scrollBy,
  tapOutsideSheet,
  waitForRender,
  waitForSplashToClose,
} from "./support/gestures";
import { button, cards, goBack, heading, pressRetry, radio, servicePage } from "./support/locators";
import {
  createBarrier,
  dropNext,
  holdRequests,
  nextAnswer,
  nextRequest,
  refuseOperation,
  waitForNetworkIdle,
} from "./support/requests";
import { answerSignIn, BUYER, SELLER, signIn } from "./support/signIn";
import { expectToast } from "./support/toasts";

/** Items in the initial data. See operator/world/seed/items.ts. */
const SELLERS_OWN = "IT0000000001";
const SELLERS_SECOND = "IT0000000002";
const OTHERS = "IT0000000027";
const SELLERS_BEING_BOUGHT = "IT0000000015";
const SELLERS_SOLD = "IT0000000010";
const BUYERS_DIRECT_TRADE = { item: "IT0000000364", purchase: "PU0000000364" };
const PARTNERS = "IT0000000547";
const PARTNERS_SOLD = "IT0000000550";

/** Opens an item by its link. */
async function openItem(page: Page, id: string) {
  await openLink(page, `vesk://items/${id}`);
  await expect(heading(page, "상품 정보")).toBeVisible();
}

test("a buyer opens an item, selects the transaction type and gets to the checkout", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await openItem(page, SELLERS_OWN);
  await button(page, "구매하기").tap();
  const inspected = radio(page, /정품 검수거래/);
  await expect(inspected).toBeChecked();
  await tapOption(radio(page, /일반거래/));
  await expect(inspected).not.toBeChecked();

  const answer = nextAnswer(page, "TransactionTypeInput");
  await button(page, "다음").tap();
  expect((await (await answer).json()).data.buyerUpdatePurchaseTransactionType.transactionType).toBe("DELIVERY");
  await expect(button(page, "구매하기")).toBeHidden();
  await expect(heading(page, "결제방법")).toBeVisible();
});

test("an item that was sold while its page was open cannot be bought there any more", async ({
  page,
  operator,
  signInAs,
}) => {
  await signInAs("buyer");
  await openItem(page, SELLERS_OWN);
  await expect(button(page, "구매하기")).toBeVisible();
  await operator.queryAs("seller", `mutation { sellerSoldExternalSellingItem(itemId: "${SELLERS_OWN}") { id } }`);
  await button(page, "구매하기").tap();
  await button(page, "확인").tap();
  await expect(heading(page, "상품 정보")).toBeVisible();
  await expect(button(page, "구매하기")).toHaveCount(0);
});

test("the transaction type is sent only once after a double tap", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await openItem(page, SELLERS_OWN);
  await button(page, "구매하기").tap();
  const held = await holdRequests(page, "TransactionTypeInput");

  await button(page, "다음").tap();
  await button(page, "다음").tap();
  held.release();
  await expect(page.getByRole("radiogroup").filter({ hasText: "정품 검수거래" })).toBeHidden();
  expect(held.count()).toBe(1);
});

test("each button creates only one purchase after a double tap, and opens nothing over another item", async ({
  page,
  signInAs,
}) => {
  await signInAs("buyer");
  await openItem(page, SELLERS_OWN);
  const held = await holdRequests(page, `"needInspection":false`);
  for (const name of ["구매하기", "채팅하기"]) {
    await button(page, name).tap();
    await button(page, name).tap();
    await expect(button(page, name)).toHaveAttribute("aria-busy", "true");
  }
  await goBack(page);
  await followLink(page, `vesk://items/${OTHERS}`);
  await expect(heading(page, "판매자 정보")).toBeVisible();

  const roomMade = nextAnswer(page, "chattingCreateChatRoom");
  held.release();
  await roomMade;
  expect(held.count()).toBe(2);

  // This tap works only if neither a sheet nor a chat room has opened.
  await page.getByRole("button", { name: /개월 무이자 할부/ }).tap();
  await expect(page.getByText("무이자 할부 카드", { exact: true })).toBeVisible();
});

test("after a visitor has signed in to buy, the purchase continues without another tap", async ({ page }) => {
  await openItem(page, OTHERS);
  const signUpBenefit = page.getByText("지금 가입 시");
  await expect(signUpBenefit).toBeVisible();
  await button(page, "구매하기").tap();
  await signIn(page, BUYER);
  await expect(radio(page, /정품 검수거래/)).toBeChecked();
  await expect(signUpBenefit).toHaveCount(0);
});

test.describe("on a short screen", () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test("the tooltip above the buy button is shown only when it does not cover the price", async ({ page }) => {
    await openItem(page, SELLERS_OWN);
    await expect(button(page, "구매하기")).toBeVisible();
    await waitForRender(page);
    const bubble = page.getByRole("tooltip");
    await expect(bubble).toHaveCount(0);

    await scrollBy(page, 80);
    await expect(bubble).toContainText("지금 가입 시");
    const price = (await page.getByText("11,305,000", { exact: true }).boundingBox()) ?? { y: Infinity, height: 0 };
    expect((await bubble.boundingBox())?.y).toBeGreaterThan(price.y + price.height);
  });
});

test("the photos of an item can be swiped in a loop, and the gallery opens at the tapped photo", async ({ page }) => {
  await openItem(page, SELLERS_OWN);
  const photograph = page.getByRole("button", { name: /상품 사진 \d+$/ });
  await expect(photograph).toHaveAccessibleName(/상품 사진 1$/);
  await drag(page, [60, 250], [330, 250]);
  await expect(photograph).toHaveAccessibleName(/상품 사진 5$/);
  await drag(page, [330, 250], [60, 250]);
  await expect(photograph).toHaveAccessibleName(/상품 사진 1$/);
  await drag(page, [330, 250], [60, 250]);
  await expect(photograph).toHaveAccessibleName(/상품 사진 2$/);

  await photograph.tap();
  await expect(page.getByRole("progressbar", { name: "사진" })).toHaveAttribute("aria-valuenow", "2");
  await button(page, "닫기").tap();
  await expect(photograph).toHaveAccessibleName(/상품 사진 2$/);
});

test("after all coupons of an item are downloaded, the button to download them is disabled", async ({ page }) => {
  await openItem(page, OTHERS);
  await button(page, "쿠폰 받기").tap();
  await signIn(page, BUYER);
  await button(page, "쿠폰 적용").tap();
  await button(page, "안심구매 수수료 50% 할인 받기").tap();
  await expectToast(page, "쿠폰을 받았습니다.");
  await expect(button(page, "모든 쿠폰 받기")).toBeHidden();

  await button(page, "쿠폰 적용").tap();
  await expect(button(page, "모든 쿠폰 받기")).toBeDisabled();
});

test("if the download of all coupons is refused, the list is loaded again, and the user can repeat it", async ({
  page,
  signInAs,
}) => {
  await signInAs("seller");
  await openItem(page, OTHERS);
  await button(page, "쿠폰 받기").tap();
  await refuseOperation(page, "userDownloadUserCoupons", 1);
  const reload = nextRequest(page, "sellingListAvailableCoupons");
  await button(page, "모든 쿠폰 받기").tap();
  await expectToast(page, "처리할 수 없습니다.");
  await reload;
  await button(page, "모든 쿠폰 받기").tap();
  await expectToast(page, "쿠폰을 모두 받았습니다.");
});

test("two coupons of an item that are tapped at once are both downloaded", async ({ page, signInAs }) => {
  await signInAs("seller");
  await openItem(page, OTHERS);
  await button(page, "쿠폰 받기").tap();
  const offers = page.getByRole("button", { name: /할인 받기$/ });
  await expect(offers).toHaveCount(2);
  await offers.first().tap({ trial: true });
  const places = await Promise.all([offers.first().boundingBox(), offers.last().boundingBox()]);
  const downloads = await holdRequests(page, "userDownloadUserCoupons");
  for (const place of places) await page.touchscreen.tap((place?.x ?? 0) + 20, (place?.y ?? 0) + 20);
  await expect.poll(downloads.count).toBe(2);
  downloads.release();
  await expect(button(page, "모든 쿠폰 받기")).toBeDisabled();
});

test("one failed item list does not affect the others, and a link to the open item reports no second view", async ({
  page,
  operator,
}) => {
  await page.route("**/GatewayBatch", async (route) => {
    const [entry] = route.request().postDataJSON().requests;
    const isFirstList = entry.sellingListRecommendItems?.type === 0;
    await (isFirstList ? route.abort() : route.continue());
  });
  await openItem(page, SELLERS_OWN);
  await expect(heading(page, "판매자의 다른 상품")).toBeAttached();
  await expect(heading(page, "이 상품과 비슷한 상품")).toHaveCount(0);
  await expect.poll(() => operator.events("view_item_page")).toHaveLength(1);

  await Promise.all([nextAnswer(page, "sellingGetItemDetail"), followLink(page, `vesk://items/${SELLERS_OWN}`)]);
  await waitForNetworkIdle(page);
  expect(await operator.events("view_item_page")).toHaveLength(1);
});

test("an item page works if the HTML renderer fails to load, and shows the seller's other items", async ({ page }) => {
  await page.route(/VESKRenderHTML/, (route) => route.abort());
  await openItem(page, OTHERS);
  await expect(page.getByText("가상계좌로 결제하면")).toBeVisible();

  const others = heading(page, "판매자의 다른 상품").locator("xpath=../following-sibling::*");
  const card = others.getByRole("button").first();
  await card.scrollIntoViewIfNeeded();
  await expect(card).toBeInViewport();
});

test("an item page whose details fail to load shows the card's data with an error, and loads after a retry", async ({
  page,
}) => {
  await page.goto("/");
  await refuseOperation(page, "sellingGetItemDetail", 1);
  await cards(page).first().tap();
  await expect(page.getByText("상품 정보를 불러오지 못했습니다.")).toBeVisible();
  await expect(heading(page, "상품 정보")).toBeVisible();
  await pressRetry(button(page, "다시 시도"));
  await expect(page.getByText("상품 정보를 불러오지 못했습니다.")).toHaveCount(0);
  await expect(button(page, "구매하기")).toBeVisible();
});

test("the notice of a direct trade is shown until the trade is confirmed", async ({ page, operator, signInAs }) => {
  await signInAs("buyer");
  await openItem(page, BUYERS_DIRECT_TRADE.item);
  const notice = page.getByRole("button", { name: /직거래가 진행 중이에요/ });
  await notice.tap();
  await expect(notice).toBeHidden();

  const input = `{ purchaseId: "${BUYERS_DIRECT_TRADE.purchase}" }`;
  await operator.queryAs("buyer", `mutation { buyerConfirmPurchase(confirmPurchaseInput: ${input}) { id } }`);
  await page.goBack();
  await expect(button(page, "구매 정보 보기")).toBeVisible();
  await expect(notice).toBeHidden();
});

test("a seller's chat button requests the current buyer each time", async ({ page, signInAs }) => {
  await signInAs("seller");
  await openItem(page, SELLERS_SOLD);
  const chat = button(page, "채팅하기");
  for (const _visit of ["first", "second"]) {
    const asked = nextRequest(page, "sellerGetActivePurchase");
    await chat.tap();
    await asked;
    await expect(chat).toBeHidden();
    await page.goBack();
    await expect(chat).toBeVisible();
  }
});

test("a slow deletion does not close a page that was opened after it", async ({ page, signInAs }) => {
  await signInAs("seller");
  await openItem(page, SELLERS_OWN);
  await button(page, "판매글 수정").tap();
  await button(page, "삭제하기").tap();
  const deletion = await holdRequests(page, "sellerCancelSellingItem");
  await button(page, "확인").tap();
  const similar = heading(page, "이 상품과 비슷한 상품").locator("xpath=../following-sibling::*");
  await similar.getByRole("button", { name: /원/ }).first().tap();
  await expect(button(page, "구매하기")).toBeVisible();
  deletion.release();
  await expectToast(page, "삭제가 완료되었습니다.");
  await expect(button(page, "구매하기")).toBeVisible();
});

test("an item counts as sold outside the app, and as deleted, although the answers are lost", async ({
  page,
  signInAs,
}) => {
  await signInAs("seller");
  await openItem(page, SELLERS_OWN);
  await dropNext(page, "answer", "sellerSoldExternalSellingItem");
  await button(page, "판매글 수정").tap();
  await button(page, "거래완료로 변경하기").tap();
  await button(page, "확인").tap();
  await expectToast(page, "거래완료로 상태가 변경되었습니다.");
  await expect(button(page, "판매글 수정")).toBeHidden();

  await openItem(page, SELLERS_SECOND);
  await dropNext(page, "answer", "sellerCancelSellingItem");
  await button(page, "판매글 수정").tap();
  await button(page, "삭제하기").tap();
  await button(page, "확인").tap();
  await expectToast(page, "삭제가 완료되었습니다.");
});

test("a seller sees why an item cannot be deleted", async ({ page, operator, signInAs }) => {
  await signInAs("seller");
  await openItem(page, SELLERS_BEING_BOUGHT);

  async function remove(answer: string) {
    await button(page, "판매글 수정").tap();
    await button(page, "삭제하기").tap();
    await expect(page.getByText("판매글을 삭제하시겠어요?")).toBeVisible();
    await button(page, "확인").tap();
    await expect(page.getByText(answer)).toBeVisible();
  }

  const buying = page.getByText("구매자가 구매를 진행중입니다.");
  await remove("지금은 수정 또는 삭제가 불가능합니다.");
  await expect(buying).toBeVisible();
  await button(page, "확인").tap();

  await operator.setNetworkFault({ fail: 0, path: "/pd/graphql" });
  await remove("처리 결과를 아직 알 수 없습니다.");
  await expect(buying).toBeHidden();
});

/** Shares the seller's item, with two quick taps on the last button. */
async function postInCafe(page: Page) {
  await openItem(page, SELLERS_OWN);
  // The button is a web page in a frame. A forced tap does not wait until it has loaded.
  const sharePage = servicePage(page).locator("body:has(*)");
  await expect.poll(() => sharePage.evaluate(() => document.readyState)).not.toBe("loading");
  await waitForSplashToClose(page);
  await sharePage.tap({ position: { x: 80, y: 26 }, force: true });
  await button(page, "게시판 선택").tap();
  await button(page, "명품 가방 장터").tap();
  await button(page, "게시하기").evaluate((post: HTMLElement) => [post.click(), post.click()]);
  await answerSignIn(page, SELLER);
}

test("a seller's post in the cafe opens and shows the item", async ({ page, context, signInAs }) => {
  await signInAs("seller");
  const opened = context.waitForEvent("page", (tab) => tab.url().includes("/cafe/"));
  await postInCafe(page);
  await expect((await opened).getByRole("heading", { name: "브랜드: CHANEL" })).toBeInViewport();
});

test("if the cafe refuses a post, the seller can paste it on the board", async ({
  page,
  context,
  signInAs,
  operator,
}) => {
  await signInAs("seller");
  await page.route("**/articles", (route) => route.fulfill({ json: { message: { status: 403 } } }));
  await postInCafe(page);
  await expect(page.getByText("판매글이 복사되었습니다.")).toBeVisible();
  await expect.poll(() => operator.events("tap_share_to_oradel_upload")).toHaveLength(1);

  const opened = context.waitForEvent("page");
  await button(page, "확인").tap();
  const board = await opened;
  expect(board.url()).toContain("/cafe/");
  await expect(page.getByText("판매글이 복사되었습니다.")).toBeHidden();

  await board.setContent("<div contenteditable></div>");
  await board.locator("div").focus();
  await board.keyboard.press("ControlOrMeta+V");
  await expect(board.getByRole("heading", { name: "브랜드: CHANEL" })).toHaveCSS("opacity", "1");
});

test("the cafe stays closed if the buyer closes its terms while the article is loading", async ({ page }) => {
  const article = createBarrier();
  await page.route("**/contents", article.pass);
  await openItem(page, PARTNERS);
  await button(page, "카페에서 구매하기").tap();
  await page.getByRole("checkbox").tap();
  await button(page, "확인").tap();
  await tapOutsideSheet(page);
  await expect(page.getByRole("checkbox")).toHaveCount(0);
  article.release();
  await outlastTimers(page, 1000);
  await expect(button(page, "카페에서 구매하기")).toBeInViewport();
});

test("a partner's item is shown as sold only if its article says so", async ({ page, operator }) => {
  const sold = page.getByText("거래 완료된 게시글 입니다.");
  async function buyAtCafe() {
    await button(page, "카페에서 구매하기").tap();
    await page.getByRole("checkbox").tap();
    await button(page, "확인").tap();
  }

  await openItem(page, PARTNERS_SOLD);
  await buyAtCafe();
  await expect(sold).toBeVisible();

  await operator.setNetworkFault({ fail: 500, path: "/contents" });
  await openItem(page, PARTNERS);
  await buyAtCafe();
  await expect(page.getByText("게시글을 불러오지 못했습니다.")).toBeVisible();
  await expect(sold).toBeHidden();

  await operator.restoreNetwork();
  await button(page, "확인").last().tap();
  await button(page, "확인").tap();
  await expect(page.frameLocator("iframe").getByRole("heading", { name: /판매/ })).toBeVisible();
});
