import type { Locator, Page } from "@playwright/test";

type Scope = Page | Locator;

/** Cards of items: buttons that show a price. What lies under an open screen does not count. */
export const cards = (scope: Scope) => scope.getByRole("button").filter({ hasText: /\d(만 ?)?원/, visible: true });

export const heartOf = (card: Locator) => card.locator("..").getByRole("switch", { name: "관심 아이템" });

export const tab = (scope: Scope, name: string) => scope.getByRole("tab", { name });

export const button = (scope: Scope, name: string) => scope.getByRole("button", { name, exact: true });
