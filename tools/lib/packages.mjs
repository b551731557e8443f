import { readFileSync, statSync } from "node:fs";
import { giveUp, projectRoot, run } from "./processes.mjs";

function packagesIn(lockFile) {
  try {
    return JSON.parse(readFileSync(projectRoot + lockFile, "utf8")).packages;
  } catch {
    return {};
  }
}

/** npm keeps a record of what it installed: it must hold every version that the project asks for. */
function upToDate() {
  const installed = packagesIn("node_modules/.package-lock.json");
  return Object.entries(packagesIn("package-lock.json")).every(
    ([path, { version, optional }]) => path === "" || optional || installed[path]?.version === version,
  );
}

/** Writes on one line how far an installation has come, in steps of ten per cent. Gives what ends the line. */
function showProgress() {
  const startedAt = Date.now();
  const paths = Object.keys(packagesIn("package-lock.json")).filter((path) => path !== "");
  // The packages of an older installation remain for a while.
  const isInstalled = (path) =>
    (statSync(`${projectRoot}${path}/package.json`, { throwIfNoEntry: false })?.ctimeMs ?? 0) >= startedAt;
  let shown = 0;

  process.stdout.write("Installing packages…");
  const timer = setInterval(() => {
    const done = Math.floor((10 * paths.filter(isInstalled).length) / paths.length) * 10;
    if (done > shown) process.stdout.write(` ${done}%`);
    shown = Math.max(shown, done);
  }, 1000);
  return () => {
    clearInterval(timer);
    process.stdout.write("\n");
  };
}

/** Installs the npm packages of the project, unless they are there. */
export async function installPackages() {
  if (upToDate()) return;
  const endProgress = showProgress();
  const { code, output } = await run(["npm", "ci", "--no-audit", "--no-fund", "--loglevel=error"]);
  endProgress();
  if (code !== 0) giveUp("The packages could not be installed.", output);
}
