import { chromium } from "@playwright/test";
import { findChromium } from "../lib/browser.mjs";
import { median } from "./median.mjs";

const RUNS = 9;
const SLOWER = 4;

/** Each runs inside the page and tells whether the app shows what one waits for. */
const SHOWS = {
  app: () =>
    [...document.images].some(
      (image) => image.src.includes("/media/ITEM/") && image.complete && image.naturalWidth > 0,
    ),
  blank: () => Boolean(document.getElementById("root")?.textContent),
};

/** Opens a page in a browser that has never seen it, and runs the action once the page shows its content. */
async function open(browser, address, shows, prepare) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: "ko-KR" });
  const page = await context.newPage();
  const finish = await prepare(page);
  await page.goto(address, { waitUntil: "commit" });
  // The function is called with each frame; the page's clock starts when it is opened.
  const shown = await page.waitForFunction(`(${shows})() && performance.now()`, undefined, { polling: "raf" });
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

/** Opens both apps in turn, so that whatever else the machine does burdens both alike. */
export async function measureOpening(app, blank) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times = { app: [], blank: [] };
  for (let run = 0; run < RUNS; run++) {
    times.app.push(await open(browser, app, SHOWS.app, slowDown));
    times.blank.push(await open(browser, blank, SHOWS.blank, slowDown));
  }
  const result = {
    app: { time: median(times.app), ...(await open(browser, app, SHOWS.app, watchModules)) },
    blank: { time: median(times.blank), ...(await open(browser, blank, SHOWS.blank, watchModules)) },
  };
  await browser.close();
  return result;
}
