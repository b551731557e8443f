import { chromium } from "@playwright/test";
import { findChromium } from "../lib/browser.mjs";

/** Points a second: a steady flick. */
const SPEED = 3000;
const SLOW_FRAME_MS = 33;

/** Runs inside the page. Scrolls its list to the end and gives the time that each frame took. */
async function scrollToEnd(speed) {
  const frame = () => new Promise(requestAnimationFrame);
  const isList = (element) =>
    element.scrollHeight > element.clientHeight + 1000 && /auto|scroll/.test(getComputedStyle(element).overflowY);

  let list;
  while (!list) {
    await frame();
    list = [...document.querySelectorAll("div")].find(isList);
  }

  const times = [];
  let before = await frame();
  // A list that waits for its next page stands still, but not for long.
  for (let still = 0; still < 5000; ) {
    const now = await frame();
    const elapsed = now - before;
    const { scrollTop } = list;
    list.scrollTop = scrollTop + (speed * elapsed) / 1000;
    before = now;
    if (list.scrollTop === scrollTop) still += elapsed;
    else {
      still = 0;
      times.push(elapsed);
    }
  }
  return times;
}

async function scrollPage(browser, address) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, permissions: ["notifications"] });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  // The processor's time, which other programs do not lengthen as they do a frame.
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  const readWork = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration").value * 1000;
  };

  await page.goto(address);
  await page.waitForFunction(() => [...document.images].some(({ complete }) => complete));
  const workBefore = await readWork();
  const times = await page.evaluate(scrollToEnd, SPEED);
  const work = (await readWork()) - workBefore;
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize: memory } = await session.send("Runtime.getHeapUsage");
  await context.close();

  const slowFrames = times.filter((time) => time > SLOW_FRAME_MS).length / times.length;
  return { slowFrames, workPerFrame: work / times.length, memory };
}

/** Scrolls the shop's two-column grid, and the same pictures in a bare list. */
export async function measureScrolling(app, pictures) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const result = { app: await scrollPage(browser, app), pictures: await scrollPage(browser, pictures) };
  await browser.close();
  return result;
}
