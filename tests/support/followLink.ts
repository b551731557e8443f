import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { expectTab } from "./locators";

/** Simulates a tap on a notification with this link, as soon as an app is connected. */
export async function followLink(page: Page, link: string) {
  const data = { message: { notification: {}, data: { deeplink: link } }, arrival: "tap" };
  await expect.poll(async () => (await page.request.post("/operator/push", { data })).json()).toEqual({ reached: 1 });
}

/** Opens the app, then the link in it. */
export async function openLink(page: Page, link: string) {
  await page.goto("/");
  await expectTab(page, "홈");
  await followLink(page, link);
}
