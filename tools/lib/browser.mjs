import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";
import { run, say } from "./processes.mjs";

const PROGRAMS = ["chromium", "chromium-browser", "google-chrome-stable", "google-chrome"];
const DEBIAN_PACKAGES = ["chromium", "fonts-noto-cjk"];
/** Chromium without its window, and Debian's package of the same name. The tests cost a fifth less in it. */
const SHELL = "chromium-headless-shell";

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findProgram(names) {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

/** The machine's own Chromium, or the one that CHROMIUM names. */
export function findChromium() {
  return process.env.CHROMIUM || findProgram(PROGRAMS);
}

async function drawsKorean() {
  const { code, output } = await run(["fc-list", ":lang=ko", "family"]);
  return code === 0 && output !== "";
}

const INSTALL = ["apt-get", "install", "-y", "--no-install-recommends"];
const UNASKED = { DEBIAN_FRONTEND: "noninteractive" };

/** Installs Chromium and Korean letters where that is allowed. Gives a sentence when they are still missing. */
export async function installBrowser() {
  const hasChromium = findChromium() && (await drawsKorean());
  if (hasChromium && findProgram([SHELL])) return undefined;

  if (process.getuid?.() !== 0) {
    // Letters only change how pictures look; without Chromium nothing runs.
    if (findChromium()) return undefined;
    return `The browser tests need Chromium and Korean fonts: sudo ${[...INSTALL, ...DEBIAN_PACKAGES].join(" ")}`;
  }
  say("Installing Chromium and Korean fonts…");
  await run(["apt-get", "update"], UNASKED);
  // Not every system offers it, and the tests run without.
  await run([...INSTALL, SHELL], UNASKED);
  if (hasChromium) return undefined;
  const { code, output } = await run([...INSTALL, ...DEBIAN_PACKAGES], UNASKED);
  return code === 0 ? undefined : `${output}\nChromium and Korean fonts could not be installed.`;
}

function wholeChromium() {
  const chromium = findChromium();
  if (!chromium || process.platform === "win32") return { executablePath: chromium };
  const executablePath = fileURLToPath(new URL("quietChromium.sh", import.meta.url));
  return { executablePath, env: { ...process.env, CHROMIUM: chromium } };
}

/** How the test runner is to start its browser. */
export function testBrowserOptions() {
  const shell = !process.env.CHROMIUM && findProgram([SHELL]);
  // A test's page ends before the optimising compilers have paid off.
  const args = ["--js-flags=--no-maglev --no-turbofan --min-semi-space-size=32"];
  return { ...(shell ? { executablePath: shell } : wholeChromium()), args };
}
