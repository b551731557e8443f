import type { Locator, Page } from "@playwright/test";

type Scope = Page | Locator;

/** Cards of items: buttons that show a price. What lies under an open screen does not count. */
export const cards = (scope: Scope) => scope.getByRole("button").filter({ hasText: /\d(만 ?)?원/, visible: true });

export const heartOf = (card: Locator) => card.locator("..").getByRole("switch", { name: "관심 아이템" });

export const tab = (scope: Scope, name: string) => scope.getByRole("tab", { name });

export const button = (scope: Scope, name: string) => scope.getByRole("button", { name, exact: true });

export const field = (scope: Scope, name: string) => scope.getByRole("textbox", { name, exact: true });

/** Leaves out what lies under an open screen. */
export const visibleText = (scope: Scope, text: string | RegExp) => scope.getByText(text).filter({ visible: true });

/** The page of an outside service, where only one is open. */
export const framed = (page: Page) => page.locator("iframe").contentFrame();

export const goBack = (page: Page) => button(page, "뒤로 가기").tap();
