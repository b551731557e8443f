import { expect, test } from "./support/fixtures";
import { button, cards, firstVisible, goBack } from "./support/locators";
import { chooseGrade } from "./support/searches";
import { answerSignIn, BUYER } from "./support/signIn";

test("an item card on Home opens the item, and the back button returns to Home", async ({ page }) => {
  await page.goto("/");
  await expect(cards(page).nth(3)).toBeVisible();

  const [first, second] = await Promise.all([0, 1].map((index) => cards(page).nth(index).boundingBox()));
  expect(second?.y).toBe(first?.y);
  expect(second?.x).toBeGreaterThan(first?.x ?? 0);

  const [brand = "", name = ""] = (await cards(page).first().innerText()).split("\n").filter(Boolean);
  const price = await cards(page).first().getByText(/원$/).first().innerText();
  const texts = [brand, name, price.replace("원", "")];
  await cards(page).first().tap();
  await expect(button(page, "뒤로 가기")).toBeVisible();
  // Home is still in the page, hidden, and has the same texts.
  for (const text of texts) {
    await expect(firstVisible(page, text)).toBeVisible();
  }

  await goBack(page);
  await expect(cards(page).first()).toBeVisible();
  await expect(button(page, "뒤로 가기")).toBeHidden();
});

test("Home loads when the server can be reached again after a failed start", async ({ page, operator }) => {
  await operator.setNetworkFault({ fail: 0, path: "/gateway" });
  const refused = page.waitForEvent("requestfailed", (request) => request.url().includes("/gateway"));
  await page.goto("/");
  await refused;
  await expect(cards(page)).toHaveCount(0);

  await operator.restoreNetwork();
  await expect(cards(page).first()).toBeVisible();
});

test("a visitor searches, filters, and signs in to buy", async ({ page, operator }) => {
  const kakao = button(page, "카카오로 시작하기");

  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  const field = page.getByRole("textbox", { name: "검색어" });
  await field.fill("샤넬 클래식 플랩백");
  await field.press("Enter");
  await chooseGrade(page, "상태 최상");
  await expect(button(page, "S")).toBeVisible();
  await cards(page)
    .filter({ hasText: "클래식 플랩백 스몰 네이비" })
    .first()
    .tap({ position: { x: 40, y: 40 } });
  await expect(button(page, "구매하기")).toBeVisible();

  const heart = page.getByRole("switch", { name: "관심 아이템" }).filter({ visible: true }).last();
  await heart.tap();
  await expect(kakao).toBeVisible();
  await button(page, "닫기").last().tap();
  await expect(kakao).toBeHidden();

  await button(page, "구매하기").tap();
  await kakao.tap();
  await answerSignIn(page, BUYER);
  await button(page, "다음").tap();
  await expect
    .poll(async () => (await operator.events("screen_view")).at(-1))
    .toMatchObject({ screen_name: "ScreenPurchase" });
});
