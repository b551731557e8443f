/**
 * `npm test`: all that must hold before a change is taken over. The last line sums it up.
 * With `--phones`, the scripts of both phones are also compiled for Hermes, as they are shipped.
 */
import { installBrowser } from "./lib/browser.mjs";
import { check, runTests } from "./lib/checks.mjs";
import { installPackages } from "./lib/packages.mjs";
import { buildPhones, compilePhones } from "./lib/phoneBuild.mjs";
import { endChildrenWithMe, packageProgram, run, say } from "./lib/processes.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

endChildrenWithMe();
const [missingBrowser] = await Promise.all([installBrowser(), installPackages()]);

async function tryInBrowser() {
  const build = await check("web bundle", buildWeb);
  if (build.failed) return [build];
  if (missingBrowser) return [build, await check("browser tests", () => ({ code: 1, output: missingBrowser }))];
  return [build, await runTests("browser tests")];
}

async function tryOnPhones() {
  const build = await check("phone bundles", buildPhones);
  if (build.failed) return [build];
  const compiling = process.argv.includes("--phones") ? [check("bytecode of the phones", compilePhones)] : [];
  return [build, ...(await Promise.all([runTests("phone tests"), ...compiling]))];
}

const results = await Promise.all([
  check("format, lint, import cycles", () =>
    run([packageProgram("biome"), "ci", "--colors=off", "--diagnostic-level=error"]),
  ),
  check("order of features", () => run([process.execPath, "tools/featureOrder.mjs"])),
  check("types", () => run([packageProgram("tsc"), "--pretty", "false"])),
  tryInBrowser(),
  // One after the other beside the browser tests, which take longest and leave a part of the machine idle.
  runTests("logic tests").then(async (logic) => [logic, ...(await tryOnPhones())]),
]);

const total = (kind) => results.flat().reduce((sum, result) => sum + result[kind], 0);
const skipped = total("skipped");
say(`${total("passed")} passed, ${total("failed")} failed${skipped > 0 ? `, ${skipped} skipped` : ""}`);
process.exitCode = total("failed") > 0 ? 1 : 0;
