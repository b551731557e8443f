import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { button, expectTab, field, firstVisible, goBack, heading, photo, visibleText } from "./support/locators";
import { fillInvoice } from "./support/orders";
import { priceField } from "./support/selling";
import { expectToast } from "./support/toasts";
import { closeGalleryGuide } from "./support/writing";

/** Paid at the moment when the operator is reset. See operator/world/seed/orderTemplates.ts. */
const JUST_SOLD = "PU0000000017";

/** The browser's back button works like the back key of a phone. */
const pressBackKey = (page: Page) => page.goBack();

const postText = (page: Page) => field(page, "내용");
const gallery = (page: Page) => button(page, "최신항목");

async function writePost(page: Page) {
  await openLink(page, "vesk://styles");
  await button(page, "글쓰기").tap();
  await closeGalleryGuide(page);
  await expect(photo(page, 1)).toBeChecked();
  await button(page, "다음").tap();
  await postText(page).fill("첫눈 오는 날");
}

async function openForm(page: Page) {
  await button(page, "더보기").tap();
  await button(page, "판매글 수정하기").tap();
  await expect(priceField(page)).not.toHaveValue("");
}

async function changePrice(page: Page) {
  await openLink(page, "vesk://items/IT0000000002");
  await openForm(page);
  await priceField(page).fill("1234000");
}

interface Work {
  role: "buyer" | "seller";
  begin: (page: Page) => Promise<void>;
  isThere: (page: Page) => Promise<void>;
  /** The two buttons of the question before the work is discarded. */
  keep: string;
  discard: string;
}

const unsavedWork: Record<string, Work> = {
  "a new post": {
    role: "buyer",
    begin: writePost,
    isThere: (page) => expect(postText(page)).toHaveValue("첫눈 오는 날"),
    keep: "계속 작성",
    discard: "삭제",
  },
  "the new price of an item on sale": {
    role: "seller",
    begin: changePrice,
    isThere: (page) => expect(priceField(page)).toHaveValue("1,234,000"),
    keep: "계속 수정",
    discard: "수정 취소",
  },
};

for (const [name, { role, begin, isThere, keep, discard }] of Object.entries(unsavedWork)) {
  test(`${name} is kept when a link opens, and is discarded only after confirmation`, async ({ page, signInAs }) => {
    await signInAs(role);
    await begin(page);

    await followLink(page, "vesk://search");
    await expectTab(page, "검색");
    await expectToast(page, "뒤로 가면 진행 중이던 화면으로 돌아갑니다.");
    await pressBackKey(page);
    await isThere(page);
    await followLink(page, "vesk://vesk-points");
    await expect(heading(page, /^포인트$/)).toBeVisible();
    await goBack(page);
    await isThere(page);

    if (role === "buyer") {
      await followLink(page, "vesk://styles");
      await button(page, "글쓰기").tap();
      await expectToast(page, "작성 중이던 글로 돌아왔습니다.");
      await isThere(page);
      await goBack(page);
      await expect(gallery(page)).toBeVisible();
    } else {
      // The link opens while another item's form is open above this one.
      await followLink(page, "vesk://items/IT0000000003");
      await openForm(page);
      await followLink(page, "vesk://search");
      await expectTab(page, "검색");
      await pressBackKey(page);
      await isThere(page);
    }
    await pressBackKey(page);
    await button(page, keep).tap();
    await expect(button(page, keep)).toHaveCount(0);
    await (role === "buyer" ? button(page, "닫기").tap() : goBack(page));
    await button(page, discard).tap();
    await expect(gallery(page).or(priceField(page))).toHaveCount(0);
  });
}

test("a link closes open sheets, but asks first if a sheet has unsent text", async ({ page, signInAs }) => {
  await signInAs("seller");
  await openLink(page, "vesk://my-page/coupons");
  await firstVisible(page, "+ 쿠폰등록").tap();
  await field(page, "쿠폰 등록").fill("THANKYO");
  await followLink(page, "vesk://search");
  await button(page, "이동").tap();
  await expect(visibleText(page, "쿠폰 등록 코드를 입력해주세요.")).toHaveCount(0);
  await firstVisible(page, "상품 등급").tap();
  await expect(button(page, "적용하기")).toBeInViewport();
  await followLink(page, "vesk://vesk-notice");
  await expect(button(page, "적용하기")).not.toBeInViewport();
  await expect(visibleText(page, "VESK 이용 안내")).toBeVisible();
  await page.request.post(`/operator/purchases/${JUST_SOLD}/final`);
  await followLink(page, `vesk://purchases/${JUST_SOLD}`);
  await expect(visibleText(page, "VESK 이용 안내")).toHaveCount(0);

  await fillInvoice(page, "512345678901");
  await followLink(page, "vesk://vesk-points");
  await expect(button(page, "이동")).toBeVisible();
  await pressBackKey(page);
  await expect(button(page, "이동")).toHaveCount(0);
  await followLink(page, "vesk://vesk-points");
  await button(page, "계속 작성").tap();
  await expect(button(page, "이동")).toHaveCount(0);
  await expect(field(page, "운송장 번호")).toHaveValue("512345678901");
  await followLink(page, "vesk://vesk-points");
  await button(page, "이동").tap();
  await expect(heading(page, /^포인트$/)).toBeVisible();
  await expect(field(page, "운송장 번호")).toHaveCount(0);
  await goBack(page);
  await expect(firstVisible(page, "운송장 번호 등록")).toBeVisible();
});
