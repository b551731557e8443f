import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { button, checkbox, waitForFrame } from "./locators";

export const identityService = (page: Page) => page.frameLocator("iframe[title=본인인증]");
const welcome = (page: Page) => page.getByText("가입을 환영합니다");

/** The users that the simulated sign-in services offer, by the names on their buttons. */
export const BUYER = "오후의수집가";
export const SELLER = "한남동옷장";
export const NEWCOMER = "새벽산책";
export const UNREGISTERED = "처음 온 사람";

/** Taps a button on the page of the sign-in service. */
export const answerSignIn = (page: Page, name: string) =>
  page.frameLocator("iframe[title$=로그인]").getByRole("button", { name }).tap();

/** Signs in on the open sign-in sheet. */
export async function signIn(page: Page, name: string) {
  await button(page, "네이버로 시작하기").tap();
  await answerSignIn(page, name);
}

export async function agreeToSignUpTerms(page: Page) {
  await checkbox(page, "전체동의").tap();
  await button(page, "동의하고 가입하기").tap();
  await button(page, "확인").tap();
}

export async function answerIdentityService(page: Page, name: string) {
  await waitForFrame(page);
  await identityService(page).getByRole("button", { name }).tap();
}

export async function closeWelcome(page: Page) {
  await expect(welcome(page)).toBeVisible();
  await button(page, "닫기").last().tap();
}
