/*
 * Opens the chat list from the start page, and writes and finds messages in a room.
 */
import type { Page } from "@playwright/test";
import { button, field } from "./locators";

export const messageField = (page: Page) => field(page, "메시지");
export const unreadMarks = (page: Page) => page.getByLabel("읽지 않은 사람");

export async function sendMessage(page: Page, text: string) {
  await messageField(page).fill(text);
  await button(page, "보내기").tap();
}

export async function openRoomList(page: Page) {
  await page.goto("/");
  // Matches only the beginning, so the name may continue after it.
  await page.getByRole("button", { name: /^채팅/ }).tap();
}
