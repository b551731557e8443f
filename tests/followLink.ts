import type { Page } from "@playwright/test";
import { expect } from "./fixtures";

/** A notification with the link is tapped, as soon as an app is there to hear of it. */
export async function followLink(page: Page, link: string) {
  const data = { message: { notification: {}, data: { deeplink: link } }, arrival: "tap" };
  await expect.poll(async () => (await page.request.post("/operator/push", { data })).json()).toEqual({ reached: 1 });
}
