import { type BrowserContext, expect, type Page } from "@playwright/test";

declare global {
  interface Window {
    toasts: string[];
  }
}

/** Records all toasts in the page, because a test on a busy machine may check after a toast has disappeared. */
export function recordToasts(context: BrowserContext) {
  return context.addInitScript(() => {
    let before: string[] = [];
    window.toasts = [];
    new MutationObserver(() => {
      const shown = [...document.querySelectorAll("[role=alert]")].filter((alert) => alert.checkVisibility());
      const texts = shown.map(({ textContent }) => textContent);
      window.toasts.push(...texts.filter((text) => !before.includes(text)));
      before = texts;
    }).observe(document, { subtree: true, childList: true, characterData: true });
  });
}

const readToasts = (page: Page) => page.evaluate(() => window.toasts.join("\n"));

/** Waits for a toast. Toasts before the last expected one do not count. */
export async function expectToast(page: Page, text: string) {
  await expect.poll(() => readToasts(page)).toContain(text);
  await page.evaluate((seen) => {
    window.toasts.splice(0, window.toasts.findIndex((toast) => toast.includes(seen)) + 1);
  }, text);
}

/** Checks that no such toast has been shown since the last expected one. */
export const expectNoToast = async (page: Page, text: string) => expect(await readToasts(page)).not.toContain(text);
