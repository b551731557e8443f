import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { scrollBy } from "./gestures";
import { button, cards, checkbox, field, tab } from "./locators";

interface Search {
  queries: string[];
  statuses: number[];
  conditions: number[];
  nextToken?: { value: string };
  [member: string]: unknown;
}

/** Returns an array to which all following item searches are added. */
export function watchSearches(page: Page): Search[] {
  const searches: Search[] = [];
  page.on("request", (request) => {
    if (!request.url().endsWith("/GatewayBatch")) return;
    const params = request.postDataJSON().requests[0]?.discoverySearchItems?.params;
    if (params) searches.push(params);
  });
  return searches;
}

/** Reads the number of items in the row above a list. */
export async function readItemCount(page: Page): Promise<number> {
  const row = page.getByText(/^상품[\d,]+$/).filter({ visible: true });
  return Number((await row.last().innerText()).replace(/\D/g, ""));
}

/** Waits until a filtered list shows fewer items than before, and returns their number. */
export async function waitForCountBelow(page: Page, before: number): Promise<number> {
  let count = 0;
  await expect(async () => {
    count = await readItemCount(page);
    expect(count).toBeGreaterThan(0);
    expect(count).toBeLessThan(before);
  }).toPass();
  return count;
}

/** Scrolls a list until this number of different cards has been shown. */
export async function scrollPastCards(page: Page, count: number) {
  const seen = new Set<string>();
  const look = async () => {
    for (const text of await cards(page).allInnerTexts()) seen.add(text);
    await scrollBy(page, 500);
    return seen.size;
  };
  await expect.poll(look, { intervals: [0] }).toBe(count);
}

export async function openSearch(page: Page) {
  await page.goto("/");
  await tab(page, "검색").tap();
  await expect(cards(page).first()).toBeVisible();
}

export async function searchFor(page: Page, word: string) {
  // The search field on the result page is only a link to the real one.
  await page.getByRole("link", { name: /./ }).first().tap();
  await field(page, "검색어").fill(word);
  await field(page, "검색어").press("Enter");
  await expect(field(page, "검색어")).toBeHidden();
}

export async function chooseGrade(page: Page, grade: string) {
  await button(page, "상품 등급").tap();
  await checkbox(page, grade).tap();
  await button(page, "적용하기").tap();
}
