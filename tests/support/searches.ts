import { expect, type Page } from "@playwright/test";
import { cards } from "./locators";

interface Search {
  queries: string[];
  statuses: number[];
  conditions: number[];
  nextToken?: { value: string };
  [member: string]: unknown;
}

/** The item searches that the app sends from now on, the latest last. */
export function watchSearches(page: Page): Search[] {
  const searches: Search[] = [];
  page.on("request", (request) => {
    if (!request.url().endsWith("/GatewayBatch")) return;
    const params = request.postDataJSON().requests[0]?.discoverySearchItems?.params;
    if (params) searches.push(params);
  });
  return searches;
}

/** What the row above a list counts. */
export async function shownCount(page: Page): Promise<number> {
  const row = page.getByText(/^상품[\d,]+$/).filter({ visible: true });
  return Number((await row.last().innerText()).replace(/\D/g, ""));
}

/** Scrolls a list until so many different cards have passed by. */
export async function scrollThrough(page: Page, count: number) {
  const seen = new Set<string>();
  await page.mouse.move(200, 600);
  const look = async () => {
    for (const text of await cards(page).allInnerTexts()) seen.add(text);
    await page.mouse.wheel(0, 500);
    return seen.size;
  };
  await expect.poll(look, { intervals: [100], timeout: 30_000 }).toBe(count);
}
