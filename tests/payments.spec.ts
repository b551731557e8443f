import type { Page } from "@playwright/test";
import {
  AWAITS_DEPOSIT,
  agreeToAll,
  BAG,
  BAG_TOTAL,
  bestCoupon,
  CHEAP,
  chargeCard,
  chooseBank,
  formatWon,
  openCheckout,
  payButton,
  readPurchase,
  simulateBank,
  swipeTo,
  tapOption,
} from "./support/buying";
import { doubleTap } from "./support/clock";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { tapOutsideSheet } from "./support/gestures";
import { button, checkbox, expectTab, firstVisible, goBack, heading, radio, servicePage } from "./support/locators";
import {
  abortRequests,
  alterAnswers,
  breakNetworkAt,
  delayAtServer,
  dropNext,
  holdAnswers,
  holdRequests,
  nextAnswer,
  waitForNetworkIdle,
} from "./support/requests";
import { expectToast } from "./support/toasts";

const ACCEPTANCE = "acceptPurchaseNegotiation(";
const READ = "buyerGetPurchase(";
const FAILED = "결제에 실패했습니다.";

type Action = (page: Page) => Promise<unknown>;

/**
 * All failures are tried one after the other on the same checkout, which must still allow a payment after each of them.
 */
interface PaymentMethod {
  select: Action;
  failures: Record<string, Action>;
  succeed: Action;
  /** The payment succeeds, but the app gets no answer. */
  succeedWithoutAnswer?: Action;
  /** The request that takes the money, at which the network can break. */
  chargeRequest?: string;
  charges: object[];
}

/** While the result is unknown, the app shows no failure. After some time, the buyer can return to the checkout. */
async function waitAndReturn(page: Page) {
  await expect(firstVisible(page, "결제가 진행중입니다.")).toBeVisible();
  await expect(button(page, "다시 결제하기")).toBeHidden();
  await page.clock.fastForward(20_000);
  await button(page, "다시 결제하기").tap();
}

async function dismiss(page: Page, text: string | RegExp, answer = "확인") {
  await expect(firstVisible(page, text)).toBeVisible();
  await button(page, answer).last().tap();
  await expect(firstVisible(page, text)).toBeHidden();
}

async function tapAtProvider(page: Page, name: string) {
  await payButton(page).tap();
  await expect(servicePage(page).getByText(formatWon(BAG_TOTAL))).toBeVisible();
  await servicePage(page).getByRole("button", { name, exact: true }).tap();
}

async function leaveProvider(page: Page) {
  await payButton(page).tap();
  await expect(servicePage(page).getByText(formatWon(BAG_TOTAL))).toBeVisible();
  await page.keyboard.press("Escape");
}

const registeredCard: PaymentMethod = {
  select: (page) => expect(firstVisible(page, "신한카드: 5,000원 할인 적용 가능")).toBeVisible(),
  failures: {
    async "the address cannot be stored"(page) {
      await dropNext(page, "request", "buyerUpsertPurchaseShippingAddress(");
      await chargeCard(page);
      await dismiss(page, FAILED);
    },
    async "the network breaks before the charge"(page) {
      await dropNext(page, "request", ACCEPTANCE);
      await chargeCard(page);
      await waitAndReturn(page);
    },
    async "the buyer turns back from a discount that has ended"(page) {
      await swipeTo(page, /국민카드/);
      await chargeCard(page);
      await expect(firstVisible(page, "즉시할인 프로모션이 종료되었습니다.")).toBeVisible();
      await page.keyboard.press("Escape");
    },
    async "the card is refused"(page) {
      await swipeTo(page, /현대카드/);
      await chargeCard(page);
      await dismiss(page, "한도초과");
      await radio(page, "일반결제").tap();
      await radio(page, "베스크페이 간편결제").tap();
    },
  },
  async succeed(page) {
    await button(page, "일시불").tap();
    await firstVisible(page, "3개월(무이자)").tap();
    await chargeCard(page);
  },
  async succeedWithoutAnswer(page) {
    await dropNext(page, "answer", ACCEPTANCE);
    await registeredCard.succeed(page);
  },
  chargeRequest: ACCEPTANCE,
  charges: [{ by: "신한카드", amount: BAG_TOTAL - 5_000, months: 3 }],
};

/** Pays 100,000 won with the first card, and the rest with the other. */
async function split(page: Page, other: string) {
  await payButton(page).tap();
  await page.getByRole("textbox", { name: "신한카드 결제 금액" }).fill("100000");
  await checkbox(page, other).setChecked(true);
  await page.getByRole("textbox", { name: `${other} 결제 금액` }).tap();
  await button(page, "잔여금액 입력").tap();
  await button(page, "확인").tap();
  await button(page, "결제하기").tap();
  await button(page, "바로 결제하기").tap();
}

const splitPayment: PaymentMethod = {
  select: (page) => radio(page, "베스크페이 분할결제").tap(),
  failures: {
    async "the second card is refused"(page) {
      await split(page, "현대카드");
      await expect(page.getByRole("listitem")).toHaveText(["결제 성공", "결제 실패 (한도초과)"]);
      await dismiss(page, FAILED);
      await goBack(page);
    },
    async "the network breaks before the charge"(page) {
      await dropNext(page, "request", ACCEPTANCE);
      await split(page, "국민카드");
      await waitAndReturn(page);
    },
    async "the parts exceed the total, and the buyer gives up"(page) {
      await payButton(page).tap();
      await page.getByRole("textbox", { name: "신한카드 결제 금액" }).fill(String(BAG_TOTAL + 1));
      await button(page, "확인").tap();
      await button(page, "결제하기").tap();
      await expect(firstVisible(page, "결제 금액 초과")).toBeVisible();
      await expect(button(page, "바로 결제하기")).toBeHidden();
      await goBack(page);
    },
  },
  succeed: (page) => split(page, "국민카드"),
  async succeedWithoutAnswer(page) {
    await dropNext(page, "answer", ACCEPTANCE);
    await split(page, "국민카드");
  },
  chargeRequest: ACCEPTANCE,
  charges: [
    { by: "신한카드", amount: 100_000 - 5_000 },
    { by: "국민카드", amount: BAG_TOTAL - 100_000 },
  ],
};

const quickTransfer: PaymentMethod = {
  select: (page) => radio(page, "퀵계좌이체").tap(),
  failures: {
    async "the bank refuses"(page) {
      await tapAtProvider(page, "잔액 부족으로 실패");
      await dismiss(page, "계좌 잔액이 부족합니다.");
    },
    async "the buyer leaves the page"(page) {
      await leaveProvider(page);
      await dismiss(page, "퀵계좌이체가 취소되었습니다.");
    },
    async "the buyer cancels, and the withdrawal does not arrive"(page) {
      await dropNext(page, "request", "buyerCancelPurchase");
      await tapAtProvider(page, "취소");
      await dismiss(page, "퀵계좌이체가 취소되었습니다.");
    },
  },
  succeed: (page) => tapAtProvider(page, "이체하기"),
  async succeedWithoutAnswer(page) {
    await page.route("**/quick-transfer/payments/*", (route) => route.fetch().then(() => route.abort()));
    await tapAtProvider(page, "이체하기");
  },
  chargeRequest: "/quick-transfer/payments/",
  charges: [{ amount: BAG_TOTAL }],
};

async function checkDeposit(page: Page) {
  await button(page, "입금확인").tap();
  await dismiss(page, "가상계좌 결제 오류");
}

const virtualAccount: PaymentMethod = {
  select: chooseBank,
  failures: {
    async "the refund account is refused"(page) {
      const number = page.getByRole("textbox", { name: "계좌번호" });
      await button(page, "환불 계좌 수정").tap();
      await number.fill("123");
      await button(page, "확인").tap();
      await payButton(page).tap();
      await dismiss(page, "환불 계좌를 확인해 주세요.");
      await expect(number).toHaveValue("123");
      await number.fill("110123456789");
      await button(page, "확인").tap();
    },
    async "the network breaks before the issue"(page) {
      await dropNext(page, "request", ACCEPTANCE);
      await payButton(page).tap();
      await dismiss(page, FAILED);
    },
    async "the account expires"(page) {
      await payButton(page).tap();
      await expect(firstVisible(page, /29분 \d+초 안에/)).toBeVisible();
      await simulateBank(page, BAG, "lapse");
      await checkDeposit(page);
      await expect(button(page, "가상계좌 발급")).toBeVisible();
    },
  },
  async succeed(page) {
    await payButton(page).tap();
    await checkDeposit(page);
    await simulateBank(page, BAG, "deposit");
    await button(page, "입금확인").tap();
  },
  async succeedWithoutAnswer(page) {
    await dropNext(page, "answer", ACCEPTANCE);
    await payButton(page).tap();
    await expect(button(page, "입금확인")).toBeVisible();
    await simulateBank(page, BAG, "deposit");
    await page.keyboard.press("Escape");
    await radio(page, "일반결제").tap();
    await button(page, "확인").tap();
  },
  charges: [{ amount: BAG_TOTAL }],
};

const agencyCard: PaymentMethod = {
  select: (page) => radio(page, "일반결제").tap(),
  failures: {
    async "the limit is exceeded"(page) {
      await tapAtProvider(page, "한도 초과로 실패");
      await dismiss(page, "결제 가능 금액이 부족합니다.");
    },
    "the buyer cancels on the page": (page) => tapAtProvider(page, "취소"),
    async "the buyer leaves by the back key"(page) {
      await leaveProvider(page);
      await dismiss(page, "구매를 취소하시겠어요?");
    },
  },
  async succeed(page) {
    const marking = await holdRequests(page, "buyerPaidPurchase(");
    await tapAtProvider(page, "결제하기");
    await expect.poll(marking.count).toBe(1);
    // The card has been charged, so the back key must not offer to cancel the purchase.
    await page.keyboard.press("Escape");
    await expect(firstVisible(page, "구매를 취소하시겠어요?")).toBeHidden();
    marking.release();
  },
  async succeedWithoutAnswer(page) {
    await dropNext(page, "request", "buyerPaidPurchase(");
    await dropNext(page, "answer", "buyerPaidPurchase(");
    await tapAtProvider(page, "결제는 되고 결과만 못 받기");
  },
  chargeRequest: "buyerPaidPurchase(",
  charges: [{ amount: BAG_TOTAL }],
};

const wallets: PaymentMethod = {
  select: agencyCard.select,
  failures: Object.fromEntries(
    ["카카오페이", "네이버페이", "페이코"].map((wallet) => [
      `${wallet} is refused`,
      async (page) => {
        await radio(page, wallet).tap();
        await payButton(page).tap();
        await expect(servicePage(page).getByText(wallet)).toBeVisible();
        await servicePage(page).getByRole("button", { name: "카드사 오류로 실패" }).tap();
        await dismiss(page, FAILED);
      },
    ]),
  ),
  async succeed(page) {
    await radio(page, "KB Pay").tap();
    await button(page, "일시불").tap();
    await firstVisible(page, "6개월(무이자)").tap();
    await payButton(page).tap();
    await expect(servicePage(page).getByText("6개월")).toBeVisible();
    await servicePage(page).getByRole("button", { name: "결제하기", exact: true }).tap();
  },
  charges: agencyCard.charges,
};

const paymentMethods = {
  "a registered card": registeredCard,
  "several registered cards": splitPayment,
  "quick transfer": quickTransfer,
  "a virtual account": virtualAccount,
  "a card at the agency": agencyCard,
  "a wallet": wallets,
};

/** Opens a checkout that is ready to pay, and returns the address that it shows. */
async function prepareCheckout(page: Page, itemId: string, select?: Action) {
  await openCheckout(page, itemId);
  await expect(bestCoupon(page)).toBeVisible();
  await select?.(page);
  await agreeToAll(page);
  return firstVisible(page, /^\(\d{5}\) /).innerText();
}

/** Opens a checkout through a link, above the screens that are open. */
async function openCheckoutByLink(page: Page, itemId: string) {
  await followLink(page, `vesk://items/${itemId}`);
  await button(page, "구매하기").last().tap();
  await tapOption(radio(page, /일반거래/));
  await button(page, "다음").tap();
  await expect(heading(page, "결제방법")).toBeVisible();
}

async function expectPaid(page: Page, itemId: string, charges: object[], addressLine: string) {
  await expect(firstVisible(page, "구매가 완료되었습니다.")).toBeVisible();
  const statement = await readPurchase(page, itemId);
  expect(statement).toMatchObject({ status: "PAID", charges, recipient: "김서연" });
  expect(addressLine).toContain(`${statement.shippingAddress?.roadAddress} ${statement.shippingAddress?.detail}`);
}

test.beforeEach(({ signInAs }) => signInAs("buyer"));

for (const [name, { select, failures, succeed, succeedWithoutAnswer, charges }] of Object.entries(paymentMethods)) {
  test(`${name}: failed payments cost nothing, and a successful one is charged once`, async ({ page }) => {
    test.slow();
    await page.clock.install();
    const address = await prepareCheckout(page, BAG, select);
    for (const [failure, fail] of Object.entries(failures)) {
      await test.step(failure, async () => {
        await fail(page);
        await expect(payButton(page)).toBeEnabled();
        await expect(payButton(page)).not.toHaveAttribute("aria-busy", "true");
        expect((await readPurchase(page, BAG)).charges).toEqual([]);
      });
    }
    await succeed(page);
    await expectPaid(page, BAG, charges, address);
    await expect(firstVisible(page, formatWon(BAG_TOTAL))).toBeVisible();
  });

  if (!succeedWithoutAnswer) continue;
  test(`${name}: the purchase is completed even if the answer is lost`, async ({ page }) => {
    const address = await prepareCheckout(page, BAG, select);
    await succeedWithoutAnswer(page);
    await expectPaid(page, BAG, charges, address);
  });
}

const unknownResultNotice = (page: Page) => firstVisible(page, "결제 결과를 아직 알 수 없습니다.");

for (const [name, { select, succeed, chargeRequest, charges }] of Object.entries(paymentMethods)) {
  if (!chargeRequest) continue;
  test(`${name}: if the network breaks during the payment, the result is shown as unknown until it is known`, async ({
    page,
  }) => {
    const address = await prepareCheckout(page, BAG, select);
    const restoreNetwork = await breakNetworkAt(page, chargeRequest);
    await succeed(page);
    await expect(unknownResultNotice(page)).toBeVisible();
    expect(await readPurchase(page, BAG)).toMatchObject({ charges });
    await expect(firstVisible(page, FAILED)).toBeHidden();
    await restoreNetwork();
    await expectPaid(page, BAG, charges, address);
  });

  test(`${name}: if the app closes before the server has confirmed the payment, the next start completes it`, async ({
    page,
  }) => {
    const address = await prepareCheckout(page, BAG, select);
    const restoreNetwork = await breakNetworkAt(page, chargeRequest);
    await succeed(page);
    await expect(unknownResultNotice(page)).toBeVisible();
    await page.goto("about:blank");
    await restoreNetwork();
    await page.goto("/");
    await button(page, "확인하기").tap();
    await expectPaid(page, BAG, charges, address);
  });
}

test("a card payment whose result is known only after the buyer has gone Home is reported there", async ({ page }) => {
  await page.clock.install();
  const address = await prepareCheckout(page, BAG, registeredCard.select);
  const restoreNetwork = await breakNetworkAt(page, ACCEPTANCE);
  await registeredCard.succeed(page);
  await expect(unknownResultNotice(page)).toBeVisible();
  await page.clock.fastForward(20_000);
  await button(page, "홈으로 가기").tap();
  await expectTab(page, "홈");
  await restoreNetwork();
  await page.clock.fastForward(30_000);
  await button(page, "확인하기").tap();
  await expectPaid(page, BAG, registeredCard.charges, address);
});

test("a payment that succeeds after the request timeout is not shown as failed", async ({ page }) => {
  await page.clock.install();
  const address = await prepareCheckout(page, BAG, registeredCard.select);
  const acceptance = await delayAtServer(page, ACCEPTANCE);
  await chargeCard(page);
  await expect.poll(acceptance.count).toBe(1);
  await page.clock.fastForward(61_000);
  await expect(firstVisible(page, "결제가 진행중입니다.")).toBeVisible();
  acceptance.release();
  await expectPaid(page, BAG, [{ amount: BAG_TOTAL - 5_000 }], address);
});

test("a paid order is shown as paid even if this version knows neither its status nor its type", async ({
  page,
  operator,
}) => {
  const address = await prepareCheckout(page, BAG, registeredCard.select);
  for (const field of ["acceptPurchaseNegotiation", "buyerGetPurchase"]) {
    await alterAnswers(page, `${field}(`, ({ data }) => {
      if (data[field].paidAt) Object.assign(data[field], { status: "PREPARING", transactionType: "LOCKER" });
    });
  }
  await chargeCard(page);
  await expectPaid(page, BAG, [{ amount: BAG_TOTAL - 5_000 }], address);
  expect(await operator.reportsAsText("monitoring"), "errors of the covered checkout").not.toContain("TypeError");
});

for (const [name, { select, charges }] of Object.entries({
  "quick transfer": quickTransfer,
  "a card at the agency": agencyCard,
}))
  test(`${name}: an earlier card payment without an answer does not cancel it`, async ({ page }) => {
    const address = await prepareCheckout(page, BAG, registeredCard.select);
    await dropNext(page, "request", ACCEPTANCE);
    await chargeCard(page);
    await expect(firstVisible(page, "결제가 진행중입니다.")).toBeVisible();

    await openCheckoutByLink(page, BAG);
    await select(page);
    await payButton(page).tap();
    await expect(servicePage(page).getByText(formatWon(BAG_TOTAL))).toBeVisible();
    await waitForNetworkIdle(page);
    await servicePage(page)
      .getByRole("button", { name: /^(결제|이체)하기$/ })
      .tap();
    await expectPaid(page, BAG, charges, address);
  });

test("a card payment that is refused during the checkout of another item names its item", async ({ page }) => {
  await prepareCheckout(page, BAG);
  for (const card of [/국민카드/, /현대카드/]) await swipeTo(page, card);
  await dropNext(page, "answer", ACCEPTANCE);
  await abortRequests(page, READ);
  await chargeCard(page);
  await expect(unknownResultNotice(page)).toBeVisible();

  await openCheckoutByLink(page, CHEAP);
  await page.unrouteAll();
  await expect(firstVisible(page, /^GG 마몽 미디움.*\s한도초과$/)).toBeVisible();
  await button(page, "확인").last().tap();
  await expect(firstVisible(page, /한도초과/)).toBeHidden();
  await agreeToAll(page);
  await expect(payButton(page)).toBeEnabled();

  // The first item's page is still waiting for the payment. It must not explain the failure a second time.
  await goBack(page);
  await button(page, "네").tap();
  await expect(payButton(page)).toBeHidden();
  await goBack(page);
  await expect(firstVisible(page, /^GG 마몽 미디움/)).toBeVisible();
  await expect(payButton(page)).toBeEnabled();
  await waitForNetworkIdle(page);
  await expect(firstVisible(page, "결제 실패")).toBeHidden();
});

test("starting the payment again closes the page of the first payment", async ({ page }) => {
  const address = await prepareCheckout(page, BAG, agencyCard.select);
  await payButton(page).tap();
  await expect(servicePage(page).getByText(formatWon(BAG_TOTAL))).toBeVisible();
  await openCheckoutByLink(page, BAG);
  await expect(page.locator("iframe")).toHaveCount(0);
  await tapAtProvider(page, "결제하기");
  await expectPaid(page, BAG, agencyCard.charges, address);
});

test("starting the payment again before the server has accepted the first one leaves a checkout that can be paid", async ({
  page,
}) => {
  const address = await prepareCheckout(page, BAG, agencyCard.select);
  const acceptance = await holdAnswers(page, ACCEPTANCE, 1);
  await payButton(page).tap();
  await expect.poll(acceptance.count).toBe(1);
  await openCheckoutByLink(page, BAG);
  acceptance.release();
  await expect(firstVisible(page, /결제가 취소되었습니다/)).toBeVisible();
  await expect(page.locator("iframe")).toHaveCount(0);
  await tapAtProvider(page, "결제하기");
  await expectPaid(page, BAG, agencyCard.charges, address);
});

for (const [name, { select }] of Object.entries({
  "a virtual account": virtualAccount,
  "a card at the agency": agencyCard,
}))
  test(`${name}: a late answer does not affect the checkout of another item`, async ({ page }) => {
    await prepareCheckout(page, BAG, select);
    const acceptance = await holdAnswers(page, ACCEPTANCE, 1);
    await payButton(page).tap();
    await expect.poll(acceptance.count).toBe(1);
    await openCheckoutByLink(page, CHEAP);

    acceptance.release();
    await expect(payButton(page)).not.toHaveAttribute("aria-busy", "true");
    await waitForNetworkIdle(page);
    await expect(button(page, "안전 결제하기")).toBeVisible();
    await expect(button(page, "입금확인")).toHaveCount(0);
    await expect(page.locator("iframe")).toHaveCount(0);
  });

test("a payment that was cancelled without an answer does not cover the page that is open by then", async ({
  page,
}) => {
  await page.clock.install();
  await prepareCheckout(page, BAG, agencyCard.select);
  const cancellation = await holdRequests(page, "buyerCancelPurchase");
  await tapAtProvider(page, "취소");
  await expect.poll(cancellation.count).toBe(1);
  await followLink(page, `vesk://items/${CHEAP}`);
  await expect(firstVisible(page, "하트 로고 티셔츠")).toBeVisible();
  await page.clock.fastForward(10_000);
  cancellation.release();
  await waitForNetworkIdle(page);
  await expect(firstVisible(page, "하트 로고 티셔츠")).toBeVisible();
  expect((await readPurchase(page, BAG)).status).toBe("NEGOTIATING");
  await goBack(page);
  await expect(payButton(page)).toBeEnabled();
});

test("signing out during a payment at a provider cancels the payment", async ({ page }) => {
  await prepareCheckout(page, BAG, quickTransfer.select);
  await payButton(page).tap();
  await expect(servicePage(page).getByText(formatWon(BAG_TOTAL))).toBeVisible();
  await followLink(page, "vesk://my-page/settings");
  await firstVisible(page, "로그아웃").tap();
  await button(page, "확인").last().tap();
  await expect.poll(async () => (await readPurchase(page, BAG)).status).toBe("NEGOTIATING");
  await expectTab(page, "홈");
  await expect(page.locator("iframe")).toHaveCount(0);
});

async function openIssuedAccount(page: Page) {
  await openLink(page, `vesk://items/${AWAITS_DEPOSIT}`);
  await page.getByRole("button", { name: /^(구매하기|가상계좌)/ }).tap();
  await expect(button(page, "입금확인")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(button(page, "입금확인")).toHaveCount(0);
}

test("a virtual account that was cancelled without an answer is not shown any more", async ({ page }) => {
  await openIssuedAccount(page);
  const restoreNetwork = await breakNetworkAt(page, "buyerCancelPurchase");
  await button(page, "배송주소 수정").tap();
  await button(page, "확인").last().tap();
  await expectToast(page, "네트워크 상태를 확인한 뒤 다시 시도해 주세요.");
  await restoreNetwork();
  await button(page, "취소").last().tap();
  await expect(button(page, "가상계좌 발급")).toBeVisible();
});

test("a virtual account is not cancelled because the phone's clock has been corrected", async ({ page, signInAs }) => {
  await page.clock.install({ time: Date.now() - 24 * 60 * 60_000 });
  await signInAs("buyer");
  await openLink(page, `vesk://items/${AWAITS_DEPOSIT}`);
  await button(page, "구매하기").tap();
  await expect(firstVisible(page, /\d분 \d+초 안에/)).toBeVisible();
  await page.clock.setSystemTime(Date.now());
  await expect(firstVisible(page, "입금이 완료되었다면")).toBeVisible();

  await button(page, "입금확인").tap();
  await button(page, "확인").tap();
  await expect(firstVisible(page, /\d분 \d+초 안에/)).toBeVisible();
  expect((await readPurchase(page, AWAITS_DEPOSIT)).status).toBe("ACCEPTED");
});

test("a deposit that arrives after the buyer has left the checkout is reported", async ({ page }) => {
  await page.clock.install();
  const address = await prepareCheckout(page, BAG, virtualAccount.select);
  await payButton(page).tap();
  await expect(button(page, "입금확인")).toBeVisible();
  await page.keyboard.press("Escape");
  await goBack(page);
  await simulateBank(page, BAG, "deposit");
  await page.clock.fastForward(30_000);
  await button(page, "확인하기").tap();
  await expectPaid(page, BAG, virtualAccount.charges, address);
});

for (const status of ["PAID", "PREPARING"])
  test(`buying again after the deposit has arrived shows the completed purchase, also with the status ${status}`, async ({
    page,
  }) => {
    await prepareCheckout(page, BAG, virtualAccount.select);
    await payButton(page).tap();
    await expect(button(page, "입금확인")).toBeVisible();
    await page.keyboard.press("Escape");
    await goBack(page);
    await expect(payButton(page)).toBeHidden();
    await simulateBank(page, BAG, "deposit");
    await alterAnswers(page, "buyerCreatePurchase(", ({ data }) => Object.assign(data.buyerCreatePurchase, { status }));
    await button(page, "구매하기").tap();
    await expect(firstVisible(page, "구매가 완료되었습니다.")).toBeVisible();
  });

test("a late answer to the check of a deposit does not replace the question that is open by then", async ({ page }) => {
  await openLink(page, `vesk://items/${AWAITS_DEPOSIT}`);
  await page.getByRole("button", { name: /^(구매하기|가상계좌)/ }).tap();
  const check = await holdAnswers(page, "buyerCreatePurchase(", 1);
  await button(page, "입금확인").tap();
  await expect.poll(check.count).toBe(1);
  await tapOutsideSheet(page);
  await followLink(page, "vesk://my-page/settings");
  await firstVisible(page, "로그아웃").tap();
  const question = firstVisible(page, "로그아웃 하시겠어요?");
  await expect(question).toBeVisible();
  check.release();
  await waitForNetworkIdle(page);
  await expect(question).toBeVisible();
});

test("a late answer to cancelling a virtual account does not affect the screen that is open by then", async ({
  page,
}) => {
  await openIssuedAccount(page);
  const cancellation = await holdAnswers(page, "buyerCancelPurchase", 1);
  await button(page, "배송주소 수정").tap();
  await button(page, "확인").last().tap();
  await expect.poll(cancellation.count).toBe(1);
  await followLink(page, "vesk://vesk-points");
  await expect(heading(page, /^포인트$/)).toBeVisible();
  cancellation.release();
  await expectToast(page, "기존 가상계좌의 발급이 취소되었습니다.");
  await expect(heading(page, /^포인트$/)).toBeVisible();
  await goBack(page);
  await expect(button(page, "가상계좌 발급")).toBeVisible();
});

test("going back during a split payment does not allow a second payment", async ({ page }) => {
  const address = await prepareCheckout(page, BAG, splitPayment.select);
  const acceptance = await holdRequests(page, ACCEPTANCE);
  await splitPayment.succeed(page);
  await expect.poll(acceptance.count).toBe(1);

  const addressReload = nextAnswer(page, "userListShippingAddresses");
  await goBack(page);
  await addressReload;
  await expect(payButton(page)).toHaveAttribute("aria-busy", "true");
  acceptance.release();
  await expectPaid(page, BAG, splitPayment.charges, address);
});

test("split payment leads to the virtual account that the buyer has issued on another phone", async ({
  page,
  operator,
}) => {
  await prepareCheckout(page, BAG, splitPayment.select);
  const { id: purchaseId, couponId: userCouponId } = await readPurchase(page, BAG);
  const accounts = { virtualBankAccountType: "HANA", refundVirtualBankAccountType: "WOORI" };
  await operator.queryAs(
    "buyer",
    `mutation ($input: UserAcceptPurchaseNegotiationInput!) {
      acceptPurchaseNegotiation(acceptPurchaseNegotiation: $input) { id }
    }`,
    {
      input: {
        ...accounts,
        purchaseId,
        userCouponId,
        refundVirtualBankAccountNumber: "1002123456789",
        pgType: "TOSS_PAYMENTS",
        pointAmount: 0,
      },
    },
  );
  await split(page, "국민카드");
  await dismiss(page, "이미 발급된 가상계좌가 있습니다.");
  await expect(button(page, "입금확인")).toBeVisible();
  await tapOutsideSheet(page);
  await expect(button(page, "가상계좌 보기")).toBeEnabled();
});

test("if the server accepts a purchase without a payment, it fails, and can be paid in a new checkout", async ({
  page,
  operator,
}) => {
  await prepareCheckout(page, BAG, agencyCard.select);
  await alterAnswers(
    page,
    ACCEPTANCE,
    ({ data }) => Object.assign(data.acceptPurchaseNegotiation, { pendingPaymentTx: null }),
    1,
  );
  await payButton(page).tap();
  await dismiss(page, "일시적인 서버 오류로 구매에 실패하였습니다.");
  await expect(payButton(page)).toBeHidden();
  await expect.poll(() => operator.reportsAsText("monitoring")).toContain('"purchaseError"');

  const address = await prepareCheckout(page, BAG, agencyCard.select);
  await agencyCard.succeed(page);
  await expectPaid(page, BAG, agencyCard.charges, address);
});

test("a purchase can be paid only with points, and then Home can be opened", async ({ page }) => {
  await page.clock.install();
  const address = await prepareCheckout(page, CHEAP, agencyCard.select);
  await button(page, "전액사용").tap();
  await payButton(page).tap();
  await expectPaid(page, CHEAP, [], address);
  expect((await readPurchase(page, CHEAP)).points).toBe(54_000 + 1_890 - 50_000);

  // The second tap hits a tab.
  await doubleTap(button(page, "홈으로 가기"));
  await expectTab(page, "홈");
  await expect(page.getByText("결제방법")).toHaveCount(0);
});
