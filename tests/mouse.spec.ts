import { expect, test } from "./support/fixtures";
import { followLink } from "./support/followLink";
import { drag, waitForRender } from "./support/gestures";
import { button, cards, firstVisible, tab } from "./support/locators";
import { nextAnswer } from "./support/requests";

test.use({ hasTouch: false });

test("dragging with the mouse scrolls lists, reloads and changes pages, and never counts as a click", async ({
  page,
}) => {
  await page.goto("/");
  const [firstCard, thirdCard] = [cards(page).first(), cards(page).nth(2)];
  await firstCard.hover({ position: { x: 10, y: 10 } });

  // On the search bar, which does not scroll.
  await drag(page, [60, 28], [240, 28]);
  expect(await page.evaluate(() => getSelection()?.toString())).toBe("");

  const reloaded = nextAnswer(page, "discoveryGetDeck");
  await drag(page, [195, 200], [195, 450]);
  await reloaded;
  await expect(page.getByLabel("새로고침")).toHaveCount(0);

  await expect(thirdCard).not.toBeInViewport({ ratio: 0.3 });
  await drag(page, [330, 720], [60, 720]);
  await expect(thirdCard).toBeInViewport({ ratio: 0.3 });

  await drag(page, [330, 605], [200, 605]);
  await expect(page.getByText("오늘의 숄더백")).toBeInViewport();
  await drag(page, [195, 760], [195, 110]);
  await expect(page.getByText("오늘의 숄더백")).not.toBeInViewport();
  await expect(button(page, "뒤로 가기")).toHaveCount(0);

  await followLink(page, "vesk://vesk-consignment");
  const [firstBenefit, secondBenefit] = [page.getByText(/업계 내 가장 저렴한/), page.getByText(/판매 절차 대행/)];
  await firstBenefit.hover();
  const { x, y = 0 } = (await firstBenefit.boundingBox()) ?? {};
  await drag(page, [300, y], [180, y]);
  await expect.poll(async () => (await secondBenefit.boundingBox())?.x, "the next card snaps into position").toBe(x);
});

test("dragging a photo with the mouse reorders the photos and does not scroll their row", async ({
  page,
  signInAs,
}) => {
  await signInAs("seller");
  await page.goto("/");
  await tab(page, "판매").click();
  // Not an item on sale, whose photos stay in their order.
  await page.getByRole("tab", { name: /임시 저장글 \d/ }).click();
  await page.getByRole("button", { name: /판매등록 미승인/ }).click();
  const picture = (place: number) => button(page, `상품 사진 ${place}`).locator("img");
  const second = await picture(2).getAttribute("src");

  await button(page, "상품 사진 2").hover();
  await page.mouse.down();
  await expect(button(page, "상품 사진 2").locator("../..")).toHaveCSS("z-index", "1");
  const { x = 0, y = 0 } = (await button(page, "상품 사진 1").boundingBox()) ?? {};
  await page.mouse.move(x + 50, y + 50, { steps: 8 });
  await page.mouse.up();
  await expect(picture(1)).toHaveAttribute("src", second ?? "");
});

test("the back button leads from the middle of a search to the top of all items", async ({ page }) => {
  await page.goto("/");
  await tab(page, "검색").click();
  for (const word of ["가방", "샤넬", "지갑", "에르메스"]) {
    await page
      .getByRole("link", { name: /브랜드명/ })
      .last()
      .click();
    await page.getByRole("textbox", { name: "검색어" }).fill(word);
    await page.keyboard.press("Enter");
    const first = firstVisible(page, "거래완료 안보기");
    await expect(cards(page).first()).toBeVisible();
    await cards(page).first().hover();
    await page.mouse.wheel(0, 2100);
    await expect(first).not.toBeInViewport();
    const allItems = nextAnswer(page, "discoverySearchItems");
    await page.evaluate(() => history.back());
    await allItems;
    await waitForRender(page);
    await expect(first).toBeInViewport();
  }
});
