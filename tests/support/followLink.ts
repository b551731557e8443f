import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { expectTab } from "./locators";

/** A notification with the link is tapped, as soon as an app is there to hear of it. */
export async function followLink(page: Page, link: string) {
  const data = { message: { notification: {}, data: { deeplink: link } }, arrival: "tap" };
  await expect.poll(async () => (await page.request.post("/operator/push", { data })).json()).toEqual({ reached: 1 });
}

/** Opens the app, and in it the link. */
export async function openLink(page: Page, link: string) {
  await page.goto("/");
  await expectTab(page, "홈");
  await followLink(page, link);
}
