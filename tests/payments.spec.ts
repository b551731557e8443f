import type { Page } from "@playwright/test";
import {
  AWAITS_DEPOSIT,
  agreeToAll,
  atTheBank,
  BAG,
  BAG_TOTAL,
  bestCoupon,
  CHEAP,
  chargeCard,
  chooseBank,
  openCheckout,
  payButton,
  statementOf,
  swipeTo,
  tapOption,
  won,
} from "./support/buying";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { button, checkbox, expectTab, framed, goBack, heading, radio, shown, tab } from "./support/locators";
import {
  alterAnswers,
  breakNetworkAt,
  delayAtServer,
  holdAnswers,
  holdRequests,
  lose,
  networkRests,
  nextAnswer,
} from "./support/requests";
import { expectToast } from "./support/toasts";

const ACCEPTANCE = "acceptPurchaseNegotiation(";
const FAILED = "결제에 실패했습니다.";

type Act = (page: Page) => Promise<unknown>;

/** Each way's ends but success follow each other on one checkout, which must be able to pay after every one. */
interface Way {
  choose: Act;
  failures: Record<string, Act>;
  succeed: Act;
  /** The money moves, and the app does not hear of it. */
  succeedUnheard?: Act;
  /** The request at which the network can break when the money moves. */
  decisive?: string;
  /** The app also knows of the payment after it has been started again. */
  isKept?: true;
  charges: object[];
}

/** Nobody can say at first whether money was taken: the buyer is not told so, waits, and returns to the checkout. */
async function waitAndReturn(page: Page) {
  await expect(shown(page, "결제가 진행중입니다.")).toBeVisible();
  await expect(button(page, "다시 결제하기")).toBeHidden();
  await page.clock.fastForward(20_000);
  await button(page, "다시 결제하기").tap();
}

async function dismiss(page: Page, text: string | RegExp, answer = "확인") {
  await expect(shown(page, text)).toBeVisible();
  await button(page, answer).last().tap();
  await expect(shown(page, text)).toBeHidden();
}

async function atProvider(page: Page, name: string) {
  await payButton(page).tap();
  await expect(framed(page).getByText(won(BAG_TOTAL))).toBeVisible();
  await framed(page).getByRole("button", { name, exact: true }).tap();
}

async function leaveProvider(page: Page) {
  await payButton(page).tap();
  await expect(framed(page).getByText(won(BAG_TOTAL))).toBeVisible();
  await page.keyboard.press("Escape");
}

const brandPay: Way = {
  choose: (page) => expect(shown(page, "신한카드: 5,000원 할인 적용 가능")).toBeVisible(),
  failures: {
    async "the address cannot be stored"(page) {
      await lose(page, "request", "buyerUpsertPurchaseShippingAddress(");
      await chargeCard(page);
      await dismiss(page, FAILED);
    },
    async "the network breaks before the charge"(page) {
      await lose(page, "request", ACCEPTANCE);
      await chargeCard(page);
      await waitAndReturn(page);
    },
    async "the buyer turns back from a discount that has ended"(page) {
      await swipeTo(page, /국민카드/);
      await chargeCard(page);
      await expect(shown(page, "즉시할인 프로모션이 종료되었습니다.")).toBeVisible();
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
    await shown(page, "3개월(무이자)").tap();
    await chargeCard(page);
  },
  async succeedUnheard(page) {
    await lose(page, "answer", ACCEPTANCE);
    await brandPay.succeed(page);
  },
  decisive: ACCEPTANCE,
  charges: [{ by: "신한카드", amount: BAG_TOTAL - 5_000, months: 3 }],
};

/** 100,000 won go to the first card, and the rest to the other. */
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

const splitPayment: Way = {
  choose: (page) => radio(page, "베스크페이 분할결제").tap(),
  failures: {
    async "the second card is refused"(page) {
      await split(page, "현대카드");
      await expect(page.getByRole("listitem")).toHaveText(["결제 성공", "결제 실패 (한도초과)"]);
      await dismiss(page, FAILED);
      await goBack(page);
    },
    async "the network breaks before the charge"(page) {
      await lose(page, "request", ACCEPTANCE);
      await split(page, "국민카드");
      await waitAndReturn(page);
    },
    async "the parts exceed the total, and the buyer gives up"(page) {
      await payButton(page).tap();
      await page.getByRole("textbox", { name: "신한카드 결제 금액" }).fill(String(BAG_TOTAL + 1));
      await button(page, "확인").tap();
      await button(page, "결제하기").tap();
      await expect(shown(page, "결제 금액 초과")).toBeVisible();
      await expect(button(page, "바로 결제하기")).toBeHidden();
      await goBack(page);
    },
  },
  succeed: (page) => split(page, "국민카드"),
  async succeedUnheard(page) {
    await lose(page, "answer", ACCEPTANCE);
    await split(page, "국민카드");
  },
  decisive: ACCEPTANCE,
  charges: [
    { by: "신한카드", amount: 100_000 - 5_000 },
    { by: "국민카드", amount: BAG_TOTAL - 100_000 },
  ],
};

const quickTransfer: Way = {
  choose: (page) => radio(page, "퀵계좌이체").tap(),
  failures: {
    async "the bank refuses"(page) {
      await atProvider(page, "잔액 부족으로 실패");
      await dismiss(page, "계좌 잔액이 부족합니다.");
    },
    async "the buyer leaves the page"(page) {
      await leaveProvider(page);
      await dismiss(page, "퀵계좌이체가 취소되었습니다.");
    },
    async "the buyer cancels, and the withdrawal does not arrive"(page) {
      await lose(page, "request", "buyerCancelPurchase");
      await atProvider(page, "취소");
      await dismiss(page, "퀵계좌이체가 취소되었습니다.");
    },
  },
  succeed: (page) => atProvider(page, "이체하기"),
  async succeedUnheard(page) {
    await page.route("**/quick-transfer/payments/*", (route) => route.fetch().then(() => route.abort()));
    await atProvider(page, "이체하기");
  },
  decisive: "/quick-transfer/payments/",
  isKept: true,
  charges: [{ amount: BAG_TOTAL }],
};

async function checkDeposit(page: Page) {
  await button(page, "입금확인").tap();
  await dismiss(page, "가상계좌 결제 오류");
}

const virtualAccount: Way = {
  choose: chooseBank,
  failures: {
    async "the refund account is refused"(page) {
      const number = page.getByRole("textbox", { name: "계좌번호" });
      await button(page, "환불 계좌 수정").tap();
      await number.fill("123");
      await button(page, "확인").tap();
      await payButton(page).tap();
      await dismiss(page, "환불 계좌를 조회 할 수 없습니다.");
      await expect(number).toHaveValue("123");
      await number.fill("110123456789");
      await button(page, "확인").tap();
    },
    async "the network breaks before the issue"(page) {
      await lose(page, "request", ACCEPTANCE);
      await payButton(page).tap();
      await dismiss(page, FAILED);
    },
    async "the account expires"(page) {
      await payButton(page).tap();
      await expect(shown(page, /29분 \d+초 안에/)).toBeVisible();
      await atTheBank(page, BAG, "lapse");
      await checkDeposit(page);
      await expect(shown(page, "30분이 지나 가상계좌가 만료되었습니다.")).toBeVisible();
      await checkDeposit(page);
      await expect(button(page, "가상계좌 발급")).toBeVisible();
    },
  },
  async succeed(page) {
    await payButton(page).tap();
    await checkDeposit(page);
    await atTheBank(page, BAG, "deposit");
    await button(page, "입금확인").tap();
  },
  async succeedUnheard(page) {
    await lose(page, "answer", ACCEPTANCE);
    await payButton(page).tap();
    await expect(button(page, "입금확인")).toBeVisible();
    await atTheBank(page, BAG, "deposit");
    await page.keyboard.press("Escape");
    await radio(page, "일반결제").tap();
    await button(page, "확인").tap();
  },
  charges: [{ amount: BAG_TOTAL }],
};

const card: Way = {
  choose: (page) => radio(page, "일반결제").tap(),
  failures: {
    async "the limit is exceeded"(page) {
      await atProvider(page, "한도 초과로 실패");
      await dismiss(page, "결제 가능 금액이 부족합니다.");
    },
    "the buyer cancels on the page": (page) => atProvider(page, "취소"),
    async "the buyer leaves by the back key"(page) {
      await leaveProvider(page);
      await dismiss(page, "구매를 취소하시겠어요?");
    },
  },
  async succeed(page) {
    const marking = await holdRequests(page, "buyerPaidPurchase(");
    await atProvider(page, "결제하기");
    await expect.poll(marking.count).toBe(1);
    // The card is charged: the back key has nothing left to ask or to withdraw.
    await page.keyboard.press("Escape");
    await expect(shown(page, "구매를 취소하시겠어요?")).toBeHidden();
    marking.release();
  },
  async succeedUnheard(page) {
    await lose(page, "request", "buyerPaidPurchase(");
    await lose(page, "answer", "buyerPaidPurchase(");
    await atProvider(page, "결제는 되고 결과만 못 받기");
  },
  decisive: "buyerPaidPurchase(",
  isKept: true,
  charges: [{ amount: BAG_TOTAL }],
};

const wallets: Way = {
  choose: card.choose,
  failures: Object.fromEntries(
    ["카카오페이", "네이버페이", "페이코"].map((wallet) => [
      `${wallet} is refused`,
      async (page) => {
        await radio(page, wallet).tap();
        await payButton(page).tap();
        await expect(framed(page).getByText(wallet)).toBeVisible();
        await framed(page).getByRole("button", { name: "카드사 오류로 실패" }).tap();
        await dismiss(page, FAILED);
      },
    ]),
  ),
  async succeed(page) {
    await radio(page, "KB Pay").tap();
    await button(page, "일시불").tap();
    await shown(page, "6개월(무이자)").tap();
    await payButton(page).tap();
    await expect(framed(page).getByText("6개월")).toBeVisible();
    await framed(page).getByRole("button", { name: "결제하기", exact: true }).tap();
  },
  charges: card.charges,
};

const ways = {
  "a registered card": brandPay,
  "several registered cards": splitPayment,
  "quick transfer": quickTransfer,
  "a virtual account": virtualAccount,
  "a card at the agency": card,
  "a wallet": wallets,
};

/** Gives the address line that the checkout shows. */
async function getReady(page: Page, itemId: string, choose?: Act) {
  await openCheckout(page, itemId);
  await expect(bestCoupon(page)).toBeVisible();
  await choose?.(page);
  await agreeToAll(page);
  return shown(page, /^\(\d{5}\) /).innerText();
}

async function expectPaid(page: Page, itemId: string, charges: object[], addressLine: string) {
  await expect(shown(page, "구매가 완료되었습니다.")).toBeVisible();
  const statement = await statementOf(page, itemId);
  expect(statement).toMatchObject({ status: "PAID", charges, recipient: "김서연" });
  expect(addressLine).toContain(`${statement.shippingAddress?.roadAddress} ${statement.shippingAddress?.detail}`);
}

test.beforeEach(({ signInAs }) => signInAs("buyer"));

for (const [name, { choose, failures, succeed, succeedUnheard, charges }] of Object.entries(ways)) {
  test(`paying by ${name} costs nothing until it succeeds, and then once`, async ({ page }) => {
    test.slow();
    await page.clock.install();
    const address = await getReady(page, BAG, choose);
    for (const [failure, fail] of Object.entries(failures)) {
      await test.step(failure, async () => {
        await fail(page);
        await expect(payButton(page)).toBeEnabled();
        await expect(payButton(page)).not.toHaveAttribute("aria-busy", "true");
        expect((await statementOf(page, BAG)).charges).toEqual([]);
      });
    }
    await succeed(page);
    await expectPaid(page, BAG, charges, address);
    await expect(shown(page, won(BAG_TOTAL))).toBeVisible();
  });

  if (!succeedUnheard) continue;
  test(`paying by ${name} completes although the answer is lost`, async ({ page }) => {
    const address = await getReady(page, BAG, choose);
    await succeedUnheard(page);
    await expectPaid(page, BAG, charges, address);
  });
}

const unknown = (page: Page) => shown(page, "결제 결과를 아직 알 수 없습니다.");

for (const [name, { choose, succeed, decisive, isKept, charges }] of Object.entries(ways)) {
  if (!decisive) continue;
  test(`when the network breaks while ${name} pays, the result is called unknown until it is known`, async ({
    page,
  }) => {
    const address = await getReady(page, BAG, choose);
    const mendNetwork = await breakNetworkAt(page, decisive);
    await succeed(page);
    await expect(unknown(page)).toBeVisible();
    expect(await statementOf(page, BAG)).toMatchObject({ charges });
    await expect(shown(page, FAILED)).toBeHidden();
    await mendNetwork();
    await expectPaid(page, BAG, charges, address);
  });

  if (!isKept) continue;
  test(`when the app ends before the shop has confirmed ${name}, the next start settles it`, async ({ page }) => {
    const address = await getReady(page, BAG, choose);
    const mendNetwork = await breakNetworkAt(page, decisive);
    await succeed(page);
    await expect(unknown(page)).toBeVisible();
    await page.goto("about:blank");
    await mendNetwork();
    await page.goto("/");
    await button(page, "확인하기").tap();
    await expectPaid(page, BAG, charges, address);
  });
}

test("a card that is charged after the time limit is not called refused", async ({ page }) => {
  await page.clock.install();
  const address = await getReady(page, BAG, brandPay.choose);
  const acceptance = await delayAtServer(page, ACCEPTANCE);
  await chargeCard(page);
  await expect.poll(acceptance.count).toBe(1);
  await page.clock.fastForward(61_000);
  await expect(shown(page, "결제가 진행중입니다.")).toBeVisible();
  acceptance.release();
  await expectPaid(page, BAG, [{ amount: BAG_TOTAL - 5_000 }], address);
});

test("a buyer who starts again elsewhere can no longer pay on the first payment's page", async ({ page }) => {
  const address = await getReady(page, BAG, card.choose);
  await payButton(page).tap();
  await expect(framed(page).getByText(won(BAG_TOTAL))).toBeVisible();
  await followLink(page, `vesk://items/${BAG}`);
  await button(page, "구매하기").last().tap();
  await tapOption(radio(page, /일반거래/));
  await button(page, "다음").tap();
  await expect(page.locator("iframe")).toHaveCount(0);
  await atProvider(page, "결제하기");
  await expectPaid(page, BAG, card.charges, address);
});

for (const [name, { choose }] of Object.entries({
  "a virtual account": virtualAccount,
  "a card at the agency": card,
}))
  test(`${name} that is accepted late leaves the checkout of another item alone`, async ({ page }) => {
    await getReady(page, BAG, choose);
    const acceptance = await holdAnswers(page, ACCEPTANCE, 1);
    await payButton(page).tap();
    await expect.poll(acceptance.count).toBe(1);
    await followLink(page, `vesk://items/${CHEAP}`);
    await button(page, "구매하기").last().tap();
    await tapOption(radio(page, /일반거래/));
    await button(page, "다음").tap();
    await expect(heading(page, "결제방법")).toBeVisible();

    acceptance.release();
    await expect(payButton(page)).not.toHaveAttribute("aria-busy", "true");
    await networkRests(page);
    await expect(button(page, "안전 결제하기")).toBeVisible();
    await expect(button(page, "입금확인")).toHaveCount(0);
    await expect(page.locator("iframe")).toHaveCount(0);
  });

test("signing out over a provider's page frees the item at once", async ({ page }) => {
  await getReady(page, BAG, quickTransfer.choose);
  await payButton(page).tap();
  await expect(framed(page).getByText(won(BAG_TOTAL))).toBeVisible();
  await followLink(page, "vesk://my-page/settings");
  await shown(page, "로그아웃").tap();
  await button(page, "확인").last().tap();
  await expect.poll(async () => (await statementOf(page, BAG)).status).toBe("NEGOTIATING");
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

test("a checkout does not ask for a deposit into an account that was cancelled unheard", async ({ page }) => {
  await openIssuedAccount(page);
  const mendNetwork = await breakNetworkAt(page, "buyerCancelPurchase");
  await button(page, "배송주소 수정").tap();
  await button(page, "확인").last().tap();
  await expectToast(page, "네트워크 상태를 확인한 뒤 다시 시도해 주세요.");
  await mendNetwork();
  await button(page, "취소").last().tap();
  await expect(button(page, "가상계좌 발급")).toBeVisible();
});

test("an item whose deposit has arrived unseen is not offered again", async ({ page }) => {
  await getReady(page, BAG, virtualAccount.choose);
  await payButton(page).tap();
  await expect(button(page, "입금확인")).toBeVisible();
  await page.keyboard.press("Escape");
  await goBack(page);
  await expect(payButton(page)).toBeHidden();
  await atTheBank(page, BAG, "deposit");
  await button(page, "구매하기").tap();
  await expect(shown(page, "구매가 완료되었습니다.")).toBeVisible();
});

test("an account that is cancelled late changes nothing on the page to which the buyer has gone", async ({ page }) => {
  await openIssuedAccount(page);
  const cancellation = await holdAnswers(page, "buyerCancelPurchase", 1);
  await button(page, "배송주소 수정").tap();
  await button(page, "확인").last().tap();
  await expect.poll(cancellation.count).toBe(1);
  await followLink(page, "vesk://vesk-points");
  await expect(heading(page, /^포인트$/)).toBeVisible();
  cancellation.release();
  await networkRests(page);
  await expect(heading(page, /^포인트$/)).toBeVisible();
  await goBack(page);
  await expect(button(page, "가상계좌 발급")).toBeVisible();
});

test("a buyer who turns back from a split payment under way cannot begin a second one", async ({ page }) => {
  const address = await getReady(page, BAG, splitPayment.choose);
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

test("an acceptance without a payment is a failed purchase, which the next checkout can pay", async ({
  page,
  operator,
}) => {
  await getReady(page, BAG, card.choose);
  await alterAnswers(
    page,
    ACCEPTANCE,
    ({ data }) => Object.assign(data.acceptPurchaseNegotiation, { pendingPaymentTx: null }),
    1,
  );
  await payButton(page).tap();
  await dismiss(page, "일시적인 서버 오류로 구매에 실패하였습니다.");
  await expect(payButton(page)).toBeHidden();
  await expect.poll(() => operator.reported("monitoring")).toContain('"purchaseError"');

  const address = await getReady(page, BAG, card.choose);
  await card.succeed(page);
  await expectPaid(page, BAG, card.charges, address);
});

test("points alone pay a small purchase, and Home follows", async ({ page }) => {
  const address = await getReady(page, CHEAP, card.choose);
  await button(page, "전액사용").tap();
  await payButton(page).tap();
  await expectPaid(page, CHEAP, [], address);
  expect((await statementOf(page, CHEAP)).points).toBe(54_000 + 1_890 - 50_000);

  await button(page, "홈으로 가기").tap();
  await expect(tab(page, "홈")).toBeVisible();
  await expect(page.getByText("결제방법")).toHaveCount(0);
});
