import { chromium } from "@playwright/test";
import { findChromium } from "../lib/browser.mjs";
import { median } from "./median.mjs";

const RUNS = 9;
const SLOWER = 4;

/** These run inside the page. Each app draws what one waits for, but Home's splash may still lie over it. */
const isInSight = () => !document.querySelector("body > div > svg[aria-label=VESK]");
const DRAWS = {
  app: () =>
    [...document.images].some(
      (image) => image.src.includes("/media/ITEM/") && image.complete && image.naturalWidth > 0,
    ),
  blank: () => Boolean(document.getElementById("root")?.textContent),
};

/** Opens a page in a browser that has never seen it, and runs the action once all conditions hold in the page. */
async function open(browser, address, conditions, prepare) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: "ko-KR" });
  const page = await context.newPage();
  const finish = await prepare(page);
  await page.goto(address, { waitUntil: "commit" });
  // The functions are called with each frame; the page's clock starts when it is opened.
  const hold = conditions.map((condition) => `(${condition})()`).join(" && ");
  const shown = await page.waitForFunction(`${hold} && performance.now()`, undefined, { polling: "raf" });
  const result = await finish(await shown.jsonValue());
  await context.close();
  return result;
}

async function slowDown(page) {
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWER });
  return (time) => time;
}

/** The bundler wraps each module in a function given to `__d`, which runs when the module is first needed. */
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

/** Every script that the page has asked for by then counts, whether or not it has arrived. */
function watchScripts(page) {
  const asked = [];
  page.on("request", (request) => request.resourceType() === "script" && asked.push(request));
  return async (shownAt) => {
    const bodies = await Promise.all(asked.map(async (request) => (await request.response()).body()));
    const origin = await page.evaluate(() => performance.timeOrigin);
    const isEarly = (_, place) => asked[place].timing().startTime - origin < shownAt;
    return { fetched: bodies.filter(isEarly).reduce((sum, body) => sum + body.length, 0) };
  };
}

/**
 * Opens the pages, given as `{ name: address }`, in turn, so that whatever else the machine does burdens all alike.
 * All but `blank` are builds of the shop.
 */
export async function measureOpening(addresses) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const pages = Object.entries(addresses).map(([name, address]) => ({
    name,
    times: [],
    measure: (prepare, ...more) => open(browser, address, [DRAWS[name] ?? DRAWS.app, ...more], prepare),
  }));
  for (let run = 0; run < RUNS; run++) {
    for (const { times, measure } of pages) times.push(await measure(slowDown, isInSight));
  }
  const result = {};
  for (const { name, times, measure } of pages) {
    result[name] = { time: median(times), ...(await measure(watchModules)), ...(await measure(watchScripts)) };
  }
  await browser.close();
  return result;
}
