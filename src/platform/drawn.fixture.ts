import { act } from "react";
import { vi } from "vitest";

/** Taps the text in the screen that was drawn last, once it is there. */
export async function tapText(text: string) {
  const shown = () => [...document.querySelectorAll("div")].filter((element) => element.textContent === text).at(-1);
  const element = await vi.waitUntil(() => act(async () => shown()), 10_000);
  await act(async () => element.click());
}
