import type { Page } from "@playwright/test";
import { BAG, readPurchase, tapOption } from "./support/buying";
import { startStep } from "./support/certification";
import { messageField } from "./support/chatting";
import { stopClock } from "./support/clock";
import { expect, type Operator, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { outlastTimers, tapOutsideSheet } from "./support/gestures";
import { button, expectTab, heading, radio, tab } from "./support/locators";
import { holdAnswers, holdRefusals, holdRequests, nextAnswer, waitForNetworkIdle } from "./support/requests";
import { beginSelling, openDrafts } from "./support/selling";
import { answerSignIn, NEWCOMER, signIn } from "./support/signIn";
import { expectToast } from "./support/toasts";

const SELLERS_PAGE = "vesk://users/UR0000000002";
const CHAT_ROOM = "vesk://chat-room/UR0000000001-PUASKED1-UR0000000002";

interface LateAnswer {
  role?: Parameters<Operator["openSession"]>[0];
  /** The operation whose answer is held back. */
  operation: string;
  isRefused?: boolean;
  ask: (page: Page) => Promise<unknown>;
  /** What the user does before the answer arrives. Default: follows a link to the settings. */
  goOn?: (page: Page) => Promise<unknown>;
  isThere?: (page: Page) => Promise<unknown>;
  toast?: string;
}

const openSettings = (page: Page) => followLink(page, "vesk://my-page/settings");
const areSettingsInFront = (page: Page) => expect(heading(page, "사용자 설정")).toBeInViewport();

const lateAnswers: Record<string, LateAnswer> = {
  "the entry in a lucky draw": {
    role: "newcomer",
    operation: "userParticipateLuckyDrawCampaign",
    async ask(page) {
      await openLink(page, "vesk://lucky-draw-campaign");
      await button(page, "응모하기").tap();
    },
    toast: "응모가 완료되었습니다.",
  },
  "the check-in": {
    role: "buyer",
    operation: "userParticipateAttendanceCampaign",
    async ask(page) {
      await openLink(page, "vesk://attendance-campaigns/AC0000000001");
      await button(page, "출석 체크하기").tap();
    },
    toast: "3일차 출석체크 완료",
  },
  "a link that checks in at once": {
    operation: "userGetAttendanceCampaign",
    ask: (page) => openLink(page, "vesk://attendance-campaigns/AC0000000001/participate"),
    goOn: (page) => followLink(page, `vesk://items/${BAG}`),
    isThere: (page) => expect(button(page, "구매하기")).toBeInViewport(),
  },
  "the purchase of an item": {
    role: "buyer",
    operation: "buyerCreatePurchase",
    async ask(page) {
      await openLink(page, `vesk://items/${BAG}`);
      await button(page, "구매하기").tap();
    },
  },
  "the sign-in": {
    operation: "SignIn",
    async ask(page) {
      await page.goto("/");
      await tab(page, "나의베스크").tap();
      await button(page, "네이버로 시작하기").tap();
      await answerSignIn(page, NEWCOMER);
    },
    goOn: (page) => button(page, "닫기").last().tap(),
    isThere: (page) => expectTab(page, "홈"),
  },
  "a sign-in that fails": {
    operation: "userSignInWithNaver",
    isRefused: true,
    async ask(page) {
      await page.goto("/");
      await tab(page, "나의베스크").tap();
      await signIn(page, NEWCOMER);
    },
    goOn: (page) => button(page, "닫기").last().tap(),
    isThere: (page) => expectTab(page, "홈"),
  },
  "a certification that fails": {
    role: "newcomer",
    operation: "userCheckCheater",
    isRefused: true,
    async ask(page) {
      await beginSelling(page);
      await startStep(page, "사기인증");
    },
    toast: "사기 이력을 조회하지 못했습니다.",
  },
  "the check before photos are sent": {
    role: "buyer",
    operation: "userGetPurchaseChatInfoResult",
    async ask(page) {
      await openLink(page, CHAT_ROOM);
      await button(page, "사진 보내기").tap();
    },
  },
  "the check before a seller is blocked": {
    role: "buyer",
    operation: "checkBannedUser(",
    async ask(page) {
      await openLink(page, SELLERS_PAGE);
      await button(page, "더보기").tap();
      await button(page, "신고 및 차단하기").tap();
      // The check begins when the menu has closed.
      await expect(button(page, "신고 및 차단하기")).toHaveCount(0);
    },
  },
  "the check before a review is edited": {
    role: "buyer",
    operation: "buyerGetActivePurchase(",
    async ask(page) {
      await openLink(page, "vesk://vesk-moment/PT0000000144");
      await button(page, "게시글 옵션").tap();
      await button(page, "수정하기").tap();
    },
    async goOn(page) {
      await tapOutsideSheet(page);
      await expect(button(page, "수정하기")).toHaveCount(0);
    },
    isThere: (page) => expect(button(page, "게시글 옵션")).toBeInViewport(),
  },
};

for (const [name, row] of Object.entries(lateAnswers)) {
  const { role, operation, isRefused, ask, goOn = openSettings, isThere = areSettingsInFront, toast } = row;
  test(`a late answer to ${name} opens nothing over another page`, async ({ page, signInAs }) => {
    if (role) await signInAs(role);
    const { count, release } = await (isRefused ? holdRefusals : holdAnswers)(page, operation);
    await ask(page);
    await expect.poll(count).toBeGreaterThan(0);
    await goOn(page);
    await isThere(page);

    release();
    if (toast) await expectToast(page, toast);
    await outlastTimers(page, 1000);
    await isThere(page);
    await expect(page.getByRole("dialog").filter({ visible: true })).toHaveCount(0);
  });
}

/** The two questions are shown by different kinds of popups. */
const signOut = { row: "로그아웃", question: "로그아웃 하시겠어요?" };
const deleteAccount = { row: "회원탈퇴", question: "정말로 탈퇴하시겠어요?" };

const confirmed: Record<string, Pick<LateAnswer, "role" | "operation" | "ask"> & { next: typeof signOut }> = {
  "the seller is unfollowed": {
    role: "buyer",
    operation: "userUnfollowSeller(",
    async ask(page) {
      await openLink(page, SELLERS_PAGE);
      await button(page, "새상품 알림").tap();
      await button(page, "알림 받는중").tap();
      await button(page, "알림 해제").tap();
    },
    next: signOut,
  },
  "the drafts are deleted": {
    role: "seller",
    operation: "sellerCancelSellingItem(",
    async ask(page) {
      await openDrafts(page);
      await button(page, "더보기").tap();
      await button(page, "모두 삭제하기").tap();
      await button(page, "삭제").tap();
    },
    next: signOut,
  },
  "the chat room is deleted": {
    role: "newcomer",
    operation: "chattingDeleteChatRoom",
    async ask(page) {
      await openLink(page, `vesk://items/${BAG}`);
      await button(page, "채팅하기").tap();
      await expect(messageField(page)).toBeVisible();
      await button(page, "더보기").tap();
      await button(page, "채팅방 나가기").tap();
      await button(page, "확인").tap();
    },
    next: deleteAccount,
  },
};

for (const [name, { role = "buyer", operation, ask, next }] of Object.entries(confirmed)) {
  test(`when ${name} late, a question that was opened in the meantime stays`, async ({ page, signInAs }) => {
    await signInAs(role);
    const { count, release } = await holdAnswers(page, operation);
    await ask(page);
    await expect.poll(count).toBeGreaterThan(0);
    await openSettings(page);
    await button(page, next.row).tap();
    await expect(page.getByText(next.question)).toBeVisible();

    release();
    await outlastTimers(page, 1000);
    await expect(page.getByText(next.question)).toBeVisible();
    await areSettingsInFront(page);
  });
}

const covered: Record<string, Pick<LateAnswer, "operation" | "ask"> & { open: LateAnswer["ask"]; text: string }> = {
  "the new draft": {
    operation: "sellerUpdateSellingItem(",
    async ask(page) {
      await openDrafts(page);
      await tab(page, "판매하기").tap();
      await page.getByRole("button", { name: /^직접 판매/ }).tap();
    },
    async open(page) {
      await page.getByRole("tab", { name: /임시 저장글/ }).tap();
      await button(page, "더보기").tap();
    },
    text: "모두 삭제하기",
  },
  "the checks before the account is deleted": {
    operation: "userListPenalties",
    async ask(page) {
      await openLink(page, "vesk://my-page/settings");
      await button(page, deleteAccount.row).tap();
    },
    open: (page) => button(page, signOut.row).tap(),
    text: signOut.question,
  },
};

for (const [name, { operation, ask, open, text }] of Object.entries(covered)) {
  test(`a late answer to ${name} opens nothing while a popup or sheet is open`, async ({ page, signInAs }) => {
    await signInAs("seller");
    const { count, release } = await holdAnswers(page, operation);
    await ask(page);
    await expect.poll(count).toBeGreaterThan(0);
    await open(page);
    await expect(page.getByText(text)).toBeVisible();
    const screen = await heading(page, /./).allInnerTexts();

    release();
    await outlastTimers(page, 1000);
    expect(await heading(page, /./).allInnerTexts()).toEqual(screen);
    await expect(page.getByRole("dialog").filter({ visible: true })).toHaveCount(1);
  });
}

const closed: Record<
  string,
  Pick<LateAnswer, "operation"> & Record<"open" | "isThere", LateAnswer["ask"]> & Record<"confirm" | "cancel", string>
> = {
  "a popup": {
    async open(page) {
      await openDrafts(page);
      await page.getByRole("button", { name: /첫 가방/ }).tap();
    },
    confirm: "VESK페이 등록",
    operation: "userListSellerCertificationAgreements",
    cancel: "취소",
    isThere: (page) => expect(page.getByRole("button", { name: /첫 가방/ })).toBeInViewport(),
  },
  "a sheet": {
    async open(page) {
      await openLink(page, `vesk://items/${BAG}`);
      await button(page, "구매하기").tap();
      await tapOption(radio(page, /일반거래/));
    },
    confirm: "다음",
    operation: "buyerUpdatePurchaseTransactionType",
    cancel: "닫기",
    isThere: (page) => expect(button(page, "구매하기")).toBeInViewport(),
  },
};

for (const [name, { open, confirm, operation, cancel, isThere }] of Object.entries(closed)) {
  test(`an answer that arrives while ${name} is still closing opens nothing`, async ({ page, signInAs, operator }) => {
    await signInAs("newcomer");
    const draft = '{ name: "첫 가방", designerIds: [], condition: UNKNOWN }';
    await operator.queryAs("newcomer", `mutation { sellerUpdateSellingItem(updateSellingItemArgs: ${draft}) { id } }`);
    await page.clock.install();
    await open(page);
    const { count, release } = await holdAnswers(page, operation);
    await button(page, confirm).tap();
    await expect.poll(count).toBe(1);
    // Stops the close animation.
    await stopClock(page);
    await button(page, cancel).last().dispatchEvent("click");
    const answered = nextAnswer(page, operation);
    release();
    await answered;

    await page.clock.resume();
    await outlastTimers(page, 1000);
    await expect(page.getByRole("dialog")).toHaveCount(0);
    await isThere(page);
  });
}

test("of several order types the last one counts, although the answer to the first one arrives later", async ({
  page,
  signInAs,
}) => {
  await signInAs("buyer");
  await openLink(page, `vesk://items/${BAG}`);
  await button(page, "구매하기").tap();
  const { count, release } = await holdAnswers(page, "buyerUpdatePurchaseTransactionType", 1);
  for (const type of [/일반거래/, /정품 ?검수/, /일반거래/]) {
    await tapOption(radio(page, type));
    await button(page, "다음").tap();
    await expect.poll(count).toBe(1);
    // The button ignores double taps.
    await outlastTimers(page, 1000);
  }
  release();
  await expect(heading(page, "결제방법")).toBeVisible();
  expect(await readPurchase(page, BAG)).toMatchObject({ transactionType: "DELIVERY" });
});

const switches: Record<string, { link: string; name: string; operation: string }> = {
  "a post's heart": { link: "vesk://vesk-moment/PT0000000143", name: "좋아요", operation: "doReaction(" },
  "a brand's heart": { link: "vesk://designers/DGCHANEL0001", name: "관심 브랜드", operation: "userFollowDesigner(" },
  "a keyword's alarm": {
    link: "vesk://keyword-noti-setting",
    name: "빈티지 시계 알림",
    operation: "notificationToggleKeywordNotificationAlertEnable",
  },
};

for (const [name, { link, name: label, operation }] of Object.entries(switches)) {
  test(`${name} stays off if it is tapped again before the first request reaches the server`, async ({
    page,
    signInAs,
  }) => {
    await signInAs(name === "a keyword's alarm" ? "buyer" : "newcomer");
    await openLink(page, link);
    const control = page.getByRole("switch", { name: label });
    await expect(control).not.toBeChecked();
    const { count, release } = await holdRequests(page, operation, 1);
    await control.tap();
    await expect.poll(count).toBe(1);
    await outlastTimers(page, 1000);
    await control.tap();
    release();
    await waitForNetworkIdle(page);
    await openLink(page, link);
    await expect(control).not.toBeChecked();
  });
}
