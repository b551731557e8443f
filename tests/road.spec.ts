import { expect, test } from "./support/fixtures";
import { cards as itemCards } from "./support/locators";

test("from Home to an item and back", async ({ page }) => {
  await page.goto("/");
  const cards = itemCards(page);
  await expect(cards.nth(3)).toBeVisible();

  const [first, second] = await Promise.all([0, 1].map((index) => cards.nth(index).boundingBox()));
  expect(second?.y).toBe(first?.y);
  expect(second?.x).toBeGreaterThan(first?.x ?? 0);

  const [brand = "", name = ""] = (await cards.first().innerText()).split("\n").filter(Boolean);
  const price = await cards.first().getByText(/원$/).first().innerText();
  const shown = [brand, name, price.replace("원", "")];
  await cards.first().tap();
  await expect(page.getByRole("button", { name: "뒤로 가기" })).toBeVisible();
  // Home lies hidden below and has the same texts.
  for (const text of shown) {
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  }

  await page.getByRole("button", { name: "뒤로 가기" }).tap();
  await expect(cards.first()).toBeVisible();
  await expect(page.getByRole("button", { name: "뒤로 가기" })).toBeHidden();
});

test("Home recovers after the operator was unreachable at start", async ({ page, operator }) => {
  await operator.disturbNetwork({ fail: 0, path: "/gateway" });
  const refused = page.waitForEvent("requestfailed", (request) => request.url().includes("/gateway"));
  await page.goto("/");
  await refused;
  await expect(itemCards(page)).toHaveCount(0);

  await operator.restoreNetwork();
  await expect(itemCards(page).first()).toBeVisible({ timeout: 15_000 });
});

test("a visitor searches, filters, and buys after signing in on the way", async ({ page, operator }) => {
  const button = (name: string | RegExp) => page.getByRole("button", { name }).filter({ visible: true });
  const signIn = button("카카오로 시작하기");

  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  const field = page.getByRole("textbox", { name: "검색어" });
  await field.fill("샤넬 클래식 플랩백");
  await field.press("Enter");
  await button("상품 등급").tap();
  await page.getByRole("checkbox", { name: "상태 최상" }).tap();
  await button("적용하기").tap();
  await expect(button(/^S$/)).toBeVisible();
  await button(/클래식 플랩백 스몰 네이비/)
    .first()
    .tap({ position: { x: 40, y: 40 } });

  const heart = page.getByRole("switch", { name: "관심 아이템" }).filter({ visible: true }).last();
  await heart.tap();
  await expect(signIn).toBeVisible();
  await button("닫기").last().tap();
  await expect(signIn).toBeHidden();

  await button("구매하기").tap();
  await signIn.tap();
  await page.frameLocator("iframe[title$=로그인]").getByRole("button", { name: "오후의수집가" }).tap();
  await button("다음").tap();
  const screens = async () => (await operator.reports("analytics")).filter(({ event }) => event === "screen_view");
  await expect
    .poll(async () => (await screens()).at(-1))
    .toMatchObject({ parameters: { screen_name: "ScreenPurchase" } });
});
