import { chromium } from "@playwright/test";
import { findChromium } from "../lib/browser.mjs";

/** Points per second. */
const SPEED = 3000;
const SLOW_FRAME_MS = 33;

/** Runs inside the page. Scrolls its list to the end, and returns the duration of each frame. */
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
  // The list also stops briefly while it loads its next page.
  for (let stoppedMs = 0; stoppedMs < 5000; ) {
    const now = await frame();
    const elapsed = now - before;
    const { scrollTop } = list;
    list.scrollTop = scrollTop + (speed * elapsed) / 1000;
    before = now;
    if (list.scrollTop === scrollTop) stoppedMs += elapsed;
    else {
      stoppedMs = 0;
      times.push(elapsed);
    }
  }
  return times;
}

async function scrollPage(browser, address) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, permissions: ["notifications"] });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  // CPU time, because other programs do not affect it.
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

/** Scrolls the app's two-column grid, and the same images in a plain list. */
export async function measureScrolling(app, pictures) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const result = { app: await scrollPage(browser, app), pictures: await scrollPage(browser, pictures) };
  await browser.close();
  return result;
}
