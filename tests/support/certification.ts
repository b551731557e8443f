/*
 * Finds certification steps by their title, so that the equally named start buttons can be told
 * apart.
 */
import type { Page } from "@playwright/test";
import { button } from "./locators";

export const step = (page: Page, title: string) => page.getByRole("listitem").filter({ hasText: title });
export const startStep = (page: Page, title: string) => button(step(page, title), "인증하기").tap();
export const termsLink = (page: Page) => page.getByRole("link", { name: "전자금융거래 이용약관" });
