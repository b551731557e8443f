import { expect, test } from "./support/fixtures";

test.use({ viewport: { width: 1280, height: 720 } });

test("a wide window shows the app in a phone frame, where it can be closed and opened again", async ({ page }) => {
  await page.goto("/?from=letter");
  const phone = page.frameLocator("iframe");
  await expect(phone.getByRole("button").first()).toBeVisible();

  const frame = page.locator("iframe");
  const size = await frame.boundingBox();
  expect(size?.width).toBe(410);
  expect(size?.height).toBeLessThan(720);
  await expect(frame).toHaveAttribute("src", /\/\?from=letter$/);

  await expect(phone.getByText("지금 많이 보는 상품")).toBeVisible();
  // The second press closes the app only soon after the first.
  await page.clock.setFixedTime(Date.now());
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await phone.getByRole("link", { name: "VESK 다시 열기" }).click();
  await expect(phone.getByRole("button").first()).toBeVisible();
});
