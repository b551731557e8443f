import { setTimeout as pause } from "node:timers/promises";

async function pageText(address) {
  const answer = await fetch(address).catch(() => undefined);
  if (answer?.ok) return answer.text();
  await pause(100);
  return pageText(address);
}

/** Waits for a page and requests its scripts, because the bundler builds them on the first request. */
export async function preloadPage(address) {
  const page = await pageText(address);
  for (const [, source] of page.matchAll(/<script[^>]+src="([^"]+)"/g)) {
    const answer = await fetch(new URL(source.replaceAll("&amp;", "&"), address));
    const text = await answer.text();
    if (!answer.ok) throw new Error(readErrorMessage(text));
  }
}

function readErrorMessage(text) {
  try {
    return JSON.parse(text).message ?? text;
  } catch {
    return text;
  }
}
