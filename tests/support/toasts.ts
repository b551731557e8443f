import { type BrowserContext, expect, type Page } from "@playwright/test";

declare global {
  interface Window {
    toasts: string[];
  }
}

/** A toast goes by itself, and a busy machine may look too late. So the page itself notes each one that it shows. */
export function noteToasts(context: BrowserContext) {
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

const noted = (page: Page) => page.evaluate(() => window.toasts.join("\n"));

/** It has shown since the toast that was expected last, or will. */
export async function expectToast(page: Page, text: string) {
  await expect.poll(() => noted(page)).toContain(text);
  await page.evaluate((seen) => {
    window.toasts.splice(0, window.toasts.findIndex((toast) => toast.includes(seen)) + 1);
  }, text);
}

/** It has not shown since the toast that was expected last. */
export const expectNoToast = async (page: Page, text: string) => expect(await noted(page)).not.toContain(text);
