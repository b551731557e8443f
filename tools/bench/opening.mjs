import { chromium } from "@playwright/test";
import { findChromium } from "../lib/browser.mjs";
import { median } from "./median.mjs";

const RUNS = 9;
const CPU_SLOWDOWN = 4;

/** These functions run inside the page. The content may be drawn while Home's splash still covers it. */
const isSplashGone = () => !document.querySelector("body > div > svg[aria-label=VESK]");
const IS_DRAWN = {
  app: () =>
    [...document.images].some(
      (image) => image.src.includes("/media/ITEM/") && image.complete && image.naturalWidth > 0,
    ),
  blank: () => Boolean(document.getElementById("root")?.textContent),
};

/** Opens a page without any cache, and calls the function that `prepare` returns when all conditions are true there. */
async function open(browser, address, conditions, prepare) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: "ko-KR" });
  const page = await context.newPage();
  const finish = await prepare(page);
  await page.goto(address, { waitUntil: "commit" });
  // Checked in each frame. `performance.now()` is the time since the page was opened.
  const allHold = conditions.map((condition) => `(${condition})()`).join(" && ");
  const shown = await page.waitForFunction(`${allHold} && performance.now()`, undefined, { polling: "raf" });
  const result = await finish(await shown.jsonValue());
  await context.close();
  return result;
}

async function slowDown(page) {
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: CPU_SLOWDOWN });
  return (time) => time;
}

/**
 * Counts evaluated modules: the bundler wraps each in a function passed to `__d`, called when the module is first used.
 */
async function watchModules(page) {
  await page.coverage.startJSCoverage();
  return async () => {
    const scripts = await page.coverage.stopJSCoverage();
    const evaluated = scripts.flatMap(({ source = "", functions }) =>
      functions
        .map(({ ranges: [whole] }) => whole)
        .filter(({ startOffset, count }) => count > 0 && source.slice(startOffset - 4, startOffset) === "__d("),
    );
    const bytes = evaluated.reduce((sum, { startOffset, endOffset }) => sum + endOffset - startOffset, 0);
    return { modules: evaluated.length, bytes };
  };
}

/** Sums up all scripts requested before the content showed, including those that arrived later. */
function watchScripts(page) {
  const scripts = [];
  page.on("request", (request) => request.resourceType() === "script" && scripts.push(request));
  return async (shownAt) => {
    const bodies = await Promise.all(scripts.map(async (request) => (await request.response()).body()));
    const origin = await page.evaluate(() => performance.timeOrigin);
    const isEarly = (_, index) => scripts[index].timing().startTime - origin < shownAt;
    return { fetched: bodies.filter(isEarly).reduce((sum, body) => sum + body.length, 0) };
  };
}

/**
 * Measures the pages, given as `{ name: address }`, in turn, so that other load on the machine affects all equally.
 * All except `blank` are builds of the app.
 */
export async function measureOpening(addresses) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const pages = Object.entries(addresses).map(([name, address]) => ({
    name,
    times: [],
    measure: (prepare, ...more) => open(browser, address, [IS_DRAWN[name] ?? IS_DRAWN.app, ...more], prepare),
  }));
  for (let run = 0; run < RUNS; run++) {
    for (const { times, measure } of pages) times.push(await measure(slowDown, isSplashGone));
  }
  const result = {};
  for (const { name, times, measure } of pages) {
    result[name] = { time: median(times), ...(await measure(watchModules)), ...(await measure(watchScripts)) };
  }
  await browser.close();
  return result;
}
