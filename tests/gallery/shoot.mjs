/**
 * `node tests/gallery/shoot.mjs [chapter…]`: takes screenshots of the gallery at three widths, in test-results/gallery.
 * The bundler serves the gallery as a separate entry, so the app does not contain it.
 */
import { mkdirSync } from "node:fs";
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { chromium } from "@playwright/test";
import { findChromium } from "../../tools/lib/browser.mjs";
import { startBundler } from "../../tools/lib/bundler.mjs";
import { nextFreePort } from "../../tools/lib/ports.mjs";
import { projectRoot } from "../../tools/lib/processes.mjs";

const CHAPTERS = ["type", "icons", "illustrations", "headers", "buttons", "pictures", "inputs", "loading", "sheets"];
const WIDTHS = [360, 390, 430];
const folder = join(projectRoot, "test-results/gallery");
const requestedChapters = process.argv.slice(2);

const port = await nextFreePort(4400);
const address = `http://localhost:${port}`;
const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<style>html,body,#root{height:100%;margin:0}#root{display:flex}</style><div id="root"></div>
<script src="/tests/gallery/index.bundle?platform=web&dev=false&minify=false"></script>`;

startBundler(port, {});
while (!(await fetch(`${address}/status`).catch(() => undefined))?.ok) await pause(200);
mkdirSync(folder, { recursive: true });
const browser = await chromium.launch({ executablePath: findChromium() });

async function takeScreenshot(chapter, width) {
  const tab = await browser.newPage({ viewport: { width, height: 844 }, deviceScaleFactor: 2 });
  tab.on("pageerror", (error) => console.log(`${chapter}: ${error.message}`));
  tab.on("console", (message) => message.type() === "error" && console.log(`${chapter}: ${message.text()}`));
  await tab.route("**/gallery", (route) => route.fulfill({ body: page, contentType: "text/html" }));
  await tab.goto(`${address}/gallery#${chapter}`, { waitUntil: "commit" });
  const end = tab.getByTestId("end");
  await end.waitFor({ state: "attached", timeout: 120_000 });
  const { y } = await end.boundingBox();
  await tab.setViewportSize({ width, height: Math.max(844, Math.ceil(y)) });
  await tab.waitForTimeout(300);
  await tab.screenshot({ path: join(folder, `${chapter}-${width}.png`) });
  await tab.close();
}

for (const chapter of requestedChapters.length ? requestedChapters : CHAPTERS) {
  for (const width of WIDTHS) await takeScreenshot(chapter, width);
}
await browser.close();
process.exit();
