import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";
import { run, say } from "./processes.mjs";

const PROGRAMS = ["chromium", "chromium-browser", "google-chrome-stable", "google-chrome"];
const DEBIAN_PACKAGES = ["chromium", "fonts-noto-cjk"];

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The machine's own Chromium, or the one that CHROMIUM names. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? "").split(delimiter);
  return PROGRAMS.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

async function drawsKorean() {
  const { code, output } = await run(["fc-list", ":lang=ko", "family"]);
  return code === 0 && output !== "";
}

/** Installs Chromium and Korean letters where that is allowed. Gives a sentence when they are still missing. */
export async function installBrowser() {
  if (findChromium() && (await drawsKorean())) return undefined;

  const install = ["apt-get", "install", "-y", "--no-install-recommends", ...DEBIAN_PACKAGES];
  if (process.getuid?.() === 0) {
    say("Installing Chromium and Korean fonts…");
    const env = { DEBIAN_FRONTEND: "noninteractive" };
    await run(["apt-get", "update"], env);
    const { code, output } = await run(install, env);
    if (code === 0) return undefined;
    return `${output}\nChromium and Korean fonts could not be installed.`;
  }
  // Letters only change how pictures look; without Chromium nothing runs.
  if (findChromium()) return undefined;
  return `The browser tests need Chromium and Korean fonts: sudo ${install.join(" ")}`;
}

/** How the test runner is to start the machine's Chromium. */
export function chromiumOptions() {
  const chromium = findChromium();
  if (!chromium || process.platform === "win32") return { executablePath: chromium };
  const executablePath = fileURLToPath(new URL("quietChromium.sh", import.meta.url));
  return { executablePath, env: { ...process.env, CHROMIUM: chromium } };
}
