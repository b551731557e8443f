/*
 * Walks a new user through joining: sign-in as a stranger, consent, then the welcome, in this
 * order.
 */
import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { button } from "./locators";

export const service = (page: Page) => page.frameLocator("iframe[title=본인인증]");
export const consent = (page: Page, name: string) => page.getByRole("checkbox", { name });
export const welcome = (page: Page) => page.getByText("가입을 환영합니다");

export async function signInAsStranger(page: Page) {
  await button(page, "네이버로 시작하기").tap();
  // Matches the end of the title, so any text may precede it.
  await page.frameLocator("iframe[title$=로그인]").getByRole("button", { name: "처음 온 사람" }).tap();
}

export async function agreeToJoin(page: Page) {
  await consent(page, "전체동의").tap();
  await button(page, "동의하고 가입하기").tap();
  await button(page, "확인").tap();
}

export async function closeWelcome(page: Page) {
  await expect(welcome(page)).toBeVisible();
  // Other close buttons may exist, so the last one in the document is taken.
  await button(page, "닫기").last().tap();
}
