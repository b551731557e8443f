/*
 * Makes one request fail for each case, and checks that the user sees an error and that a retry
 * then succeeds. The cases are split by what failed: a change, which is retried by repeating its
 * taps, or data for a form, which has a retry button. One loop at the end turns both tables into
 * tests that arrange the shop, launch the app, open the place, tap, and compare the texts before
 * and after the failure is lifted.
 */
import type { LocalWorld } from "../../operator/localWorld";
import { findOrThrow } from "./findOrThrow";
import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import { getUserId, type Person } from "./operator";
import type { Phone, TextQuery } from "./Phone";
import { openCheckout } from "./rows/checkout";
import type { Scene } from "./table";

/** One request fails, and all others succeed. */
interface Case {
  as: Person;
  /**
   * Runs before the launch, so the app's first requests already see the changed shop.
   */
  arrange?: (shop: LocalWorld, me: string) => unknown;
  open: (scene: Scene) => unknown;
  /**
   * Tapped in order after opening. The list is empty if opening alone sends the request.
   */
  taps: TextQuery[];
  /** Identifies the failing request by a text in its body. */
  request: string;
  /** The answer to the failing request. Default: a GraphQL error. */
  answer?: object;
  /** Shown only after the request has succeeded. */
  done: TextQuery;
}

const ERROR = { errors: [{ message: "Internal server error" }] };
const GATEWAY_ERROR = { errors: [{ error: { code: 1000, messageLines: ["처리할 수 없습니다."] } }] };
/**
 * Covers a request that succeeds technically but returns false. The bracket ends the field's name,
 * so that a longer name with the same beginning does not match.
 */
const answerFalse = (field: string) => ({ request: `${field}(`, answer: { data: { [field]: false } } });

/**
 * The cast turns off the check of the route's name, so a misspelled name shows up only when the
 * test runs.
 */
function route(name: string, params?: object) {
  return ({ phone }: Scene) => hosts.routes.open(phone, name as never, phone.device.copyToApp(params));
}

async function tapAll(phone: Phone, taps: TextQuery[]) {
  for (const query of taps) await phone.tap(query);
}

const openSeller = route("ScreenSeller", { seller: { id: "UR0000000002" } });
const BLOCK = ["더보기", "신고 및 차단하기", "신고 및 차단"];

function openDraft(scene: Scene) {
  const { id } = findOrThrow(
    scene.shop.items,
    ({ sellerId, status }) => sellerId === scene.me && status === "REJECTED",
  );
  route("ScreenItemDraft", { newItem: true, item: { id } })(scene);
}

/**
 * Copies the first account, so the user must already have one. The copy gets its own number, by
 * which a test can find it, and is not the default, so there is something to change.
 */
function addSecondAccount(shop: LocalWorld, me: string) {
  const { payouts } = shop.accounts.getOrThrow(me);
  payouts.push({ ...findOrThrow(payouts), id: "second", number: "100212345678", isDefault: false });
}

/** Their sheet or popup closes before the answer arrives, so without a notice, a failure would look like a success. */
const changes: Record<string, Case> = {
  "a block": {
    as: "newcomer",
    open: openSeller,
    taps: BLOCK,
    ...answerFalse("banUserWithReport"),
    done: "내가 차단한 사용자입니다.",
  },
  "the end of a block": {
    as: "newcomer",
    // The block has to succeed here. Its request does not contain "unbanUserWithReport(", so the
    // failure prepared for this case leaves it alone.
    async open(scene) {
      openSeller(scene);
      await tapAll(scene.phone, BLOCK);
    },
    taps: ["더보기", "차단 해제하기"],
    ...answerFalse("unbanUserWithReport"),
    done: "차단이 해제되었습니다.",
  },
  "a post's deletion": {
    as: "buyer",
    open: route("ScreenMomentDetail", { postId: "PT0000000142" }),
    taps: ["게시글 옵션", "삭제하기", "확인"],
    request: "deletePost(",
    done: "글이 삭제되었습니다.",
  },
  "a new default account": {
    as: "seller",
    arrange: addSecondAccount,
    open: route("MyAccount"),
    taps: [/더보기/, "기본 정산 계좌로 설정하기"],
    request: "userSetDefaultSettlement(",
    done: "기본 정산 계좌가 변경되었습니다.",
  },
  "a direct trade's account": {
    as: "seller",
    arrange: addSecondAccount,
    open: route("ScreenSellInfo", { purchaseId: "PUDIRECT" }),
    taps: ["판매 정산 계좌 수정", "100212345678"],
    request: "sellerUpdateSettlementId(",
    done: "100212345678 박도윤",
  },
};

/** Data that a form needs. */
const reads: Record<string, Case> = {
  "the checkout's coupons": {
    as: "buyer",
    open: openCheckout,
    taps: [],
    request: "buyingListAvailableCoupons",
    answer: GATEWAY_ERROR,
    done: /최대 할인가격이 적용되었습니다/,
  },
  "a virtual account's banks": {
    as: "buyer",
    open: openCheckout,
    taps: ["가상계좌 결제"],
    request: "userListBankAccountTypes {",
    done: /\d+\n김서연$/,
  },
  "a sale's couriers": {
    as: "seller",
    open: route("ScreenSellInfo", { purchaseId: "PUPAID" }),
    taps: ["운송장 번호 등록"],
    request: "userListDeliveryCompanies",
    done: "선택하세요.",
  },
  "a consignment's couriers": {
    as: "seller",
    open: route("ScreenDidiRerud"),
    taps: ["운송장 등록하기", "택배사를 선택해 주세요"],
    request: "userGetDeliveryCompanies",
    done: "한진택배",
  },
  "the drafts": {
    as: "seller",
    open: ({ phone }) => phone.tap("판매"),
    taps: [/^임시 저장글/],
    request: '"statusIn":["DRAFT","REJECTED"]',
    done: "판매등록 미승인",
  },
  "the name picker's models": {
    as: "seller",
    open: openDraft,
    taps: ["상품정보 수정"],
    request: "userListLineupsByDesignerAndCategory(",
    done: "새들백",
  },
};

const NOT_DONE = /^요청을 처리하지 못했습니다/;
const NOT_LOADED = /불러오지 못했습니다/;
/**
 * Matches reports that may follow a failed request. A report that goes on with "message: failed to
 * draw" does not match, and so still fails the test.
 */
const REPORTED = /^Sent to monitoring: (?!message: failed to draw)/;

/**
 * A failed change starts again from its first tap, because its sheet or popup has closed. A failed
 * read leaves the form open, where one button loads the data again.
 */
const kinds = [
  { cases: changes, notice: NOT_DONE, retry: ({ taps }: Case) => taps },
  { cases: reads, notice: NOT_LOADED, retry: () => ["다시 시도"] },
];

for (const { cases, notice, retry } of kinds) {
  for (const [name, testCase] of Object.entries(cases)) {
    test(`${name}: a failure shows an error, and a retry succeeds @android`, async ({ launch, shop }) => {
      const me = getUserId(shop, testCase.as);
      testCase.arrange?.(shop, me);
      const phone = launch(testCase.as);
      const { fakeAnswers, faults } = phone.device;
      // Set before the app has started, so that data requested early fails as well.
      fakeAnswers.set(testCase.request, testCase.answer ?? ERROR);
      await phone.waitUntilStarted();
      await testCase.open({ shop, me, phone });
      await tapAll(phone, testCase.taps);
      await phone.find(notice);
      // A string is used as a pattern by match, so it is found anywhere within a text. The success
      // text must be absent now, or finding it after the retry would prove nothing.
      expect(phone.texts.filter((text) => text.match(testCase.done))).toEqual([]);

      fakeAnswers.clear();
      await tapAll(phone, retry(testCase));
      await phone.find(testCase.done);
      await phone.waitUntilGone(notice);
      // splice(0) empties the phone's own list while returning its contents, so the expected
      // reports do not stay behind as faults.
      expect(faults.splice(0).filter((fault) => !REPORTED.test(fault))).toEqual([]);
    });
  }
}
