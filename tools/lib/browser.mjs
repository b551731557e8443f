import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";
import { packageProgram, print, run } from "./processes.mjs";

const PROGRAMS = ["chromium", "chromium-browser", "google-chrome-stable", "google-chrome"];
const DEBIAN_PACKAGES = ["chromium", "fonts-noto-cjk"];
/** Chromium without a window, and Debian's package with the same name. The tests need 20% less CPU time in it. */
const HEADLESS_SHELL = "chromium-headless-shell";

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

/** Returns the path of the installed Chromium, or the path in CHROMIUM. */
export function findChromium() {
  return process.env.CHROMIUM || findProgram(PROGRAMS);
}

async function hasKoreanFont() {
  const { code, output } = await run(["fc-list", ":lang=ko", "family"]);
  return code === 0 && output !== "";
}

const INSTALL = ["apt-get", "install", "-y", "--no-install-recommends"];
const NON_INTERACTIVE = { DEBIAN_FRONTEND: "noninteractive" };

/** Downloads the test runner's own Chromium, which needs no rights. Returns an error message if it does not start. */
async function downloadBrowser() {
  const { chromium } = await import("@playwright/test");
  const tryToStart = () =>
    chromium.launch().then(
      (browser) => browser.close(),
      ({ message }) => message,
    );
  if (!(await tryToStart())) return undefined;
  print("Downloading Chromium for the tests…");
  const { code, output } = await run([packageProgram("playwright"), "install", "--only-shell", "chromium"]);
  return code === 0 ? tryToStart() : output;
}

/**
 * Installs Chromium and Korean fonts if this process may do so, and otherwise downloads a browser for the tests. Returns
 * an error message if there is still none.
 * @param {Promise<void>} packages resolves when the npm packages are installed
 */
export async function installBrowser(packages) {
  const hasChromium = findChromium() && (await hasKoreanFont());
  if (hasChromium && findProgram([HEADLESS_SHELL])) return undefined;

  if (process.getuid?.() === 0) {
    print("Installing Chromium and Korean fonts…");
    await run(["apt-get", "update"], NON_INTERACTIVE);
    // Some systems do not have this package. The tests also run without it.
    await run([...INSTALL, HEADLESS_SHELL], NON_INTERACTIVE);
    if (!hasChromium) await run([...INSTALL, ...DEBIAN_PACKAGES], NON_INTERACTIVE);
  }
  // Fonts only change how screenshots look, but without a browser no test runs.
  if (findChromium() || findProgram([HEADLESS_SHELL])) return undefined;
  await packages;
  const reason = await downloadBrowser();
  return reason && `${reason}\nThe browser tests need Chromium on the PATH, or its path in CHROMIUM.`;
}

function fullChromiumOptions() {
  const chromium = findChromium();
  if (!chromium || process.platform === "win32") return { executablePath: chromium };
  const executablePath = fileURLToPath(new URL("quietChromium.sh", import.meta.url));
  return { executablePath, env: { ...process.env, CHROMIUM: chromium } };
}

/** Launch options of the test runner's browser. */
export function testBrowserOptions() {
  const shell = !process.env.CHROMIUM && findProgram([HEADLESS_SHELL]);
  // The pages of the tests are too short-lived to gain from the optimising compilers.
  const args = ["--js-flags=--no-maglev --no-turbofan --min-semi-space-size=32"];
  return { ...(shell ? { executablePath: shell } : fullChromiumOptions()), args };
}
