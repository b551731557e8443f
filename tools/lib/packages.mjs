import { readFileSync } from "node:fs";
import { giveUp, projectRoot, run, say } from "./processes.mjs";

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

/** Installs the npm packages of the project, unless they are there. */
export async function installPackages() {
  if (upToDate()) return;
  say("Installing packages…");
  const { code, output } = await run(["npm", "ci", "--no-audit", "--no-fund", "--loglevel=error"]);
  if (code !== 0) giveUp("The packages could not be installed.", output);
}
