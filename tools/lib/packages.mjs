import { readFileSync, statSync } from "node:fs";
import { exitWithError, projectRoot, run } from "./processes.mjs";

function readPackages(lockFile) {
  try {
    return JSON.parse(readFileSync(projectRoot + lockFile, "utf8")).packages;
  } catch {
    return {};
  }
}

/** Compares the versions in npm's record of installed packages with the lock file. */
function arePackagesInstalled() {
  const installed = readPackages("node_modules/.package-lock.json");
  return Object.entries(readPackages("package-lock.json")).every(
    ([path, { version, optional }]) => path === "" || optional || installed[path]?.version === version,
  );
}

/** Prints the progress of an installation on one line, in steps of 10%. Returns a function that ends the line. */
function showProgress() {
  const startedAt = Date.now();
  const paths = Object.keys(readPackages("package-lock.json")).filter((path) => path !== "");
  // Packages of an older installation may still be there.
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

/** Installs the project's npm packages if they are missing or outdated. */
export async function installPackages() {
  if (arePackagesInstalled()) return;
  const endProgress = showProgress();
  const { code, output } = await run(["npm", "ci", "--no-audit", "--no-fund", "--loglevel=error"]);
  endProgress();
  if (code !== 0) exitWithError("The packages could not be installed.", output);
}
