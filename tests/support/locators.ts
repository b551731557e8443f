import type { Locator, Page } from "@playwright/test";
import { expect } from "./fixtures";

type Scope = Page | Locator;

/** Item cards: visible buttons that show a price. */
export const cards = (scope: Scope) => scope.getByRole("button").filter({ hasText: /\d(만 ?)?원/, visible: true });

export const heartOf = (card: Locator) => card.locator("..").getByRole("switch", { name: "관심 아이템" });

export const tab = (scope: Scope, name: string) => scope.getByRole("tab", { name });

export const button = (scope: Scope, name: string) => scope.getByRole("button", { name, exact: true });

export const field = (scope: Scope, name: string) => scope.getByRole("textbox", { name, exact: true });

/** Excludes texts of screens below the current one. */
export const visibleText = (scope: Scope, text: string | RegExp) => scope.getByText(text).filter({ visible: true });

export const firstVisible = (scope: Scope, text: string | RegExp) => visibleText(scope, text).first();

export const heading = (scope: Scope, name: string | RegExp) => scope.getByRole("heading", { name });

export const checkbox = (scope: Scope, name: string | RegExp) => scope.getByRole("checkbox", { name });

export const radio = (scope: Scope, name: string | RegExp) => scope.getByRole("radio", { name });

/** A photo in the gallery, by its number. */
export const photo = (page: Page, number: number) =>
  page.getByRole("checkbox", { name: `사진 ${number}`, exact: true });

/** The page of an outside service, if it is the only frame. */
export const servicePage = (page: Page) => page.locator("iframe").contentFrame();

/** Needed before tapping in a frame: Playwright does not notice that its sheet is still moving, and would miss. */
export const waitForFrame = (page: Page) =>
  expect(page.locator("iframe:visible").last()).toBeInViewport({ ratio: 0.99 });

/** Presses "다시 시도". The app also retries by itself when the server answers again, and may have been quicker. */
export const pressRetry = (retry: Locator) => retry.tap({ timeout: 5000 }).catch(() => expect(retry).toBeHidden());

export const goBack = (page: Page) => button(page, "뒤로 가기").tap();

/** The page in the top web view. */
export const webPage = (page: Page) => page.locator("iframe:visible").last().contentFrame();

export const expectTab = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute("aria-selected", "true");
