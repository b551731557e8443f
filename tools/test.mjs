/**
 * `npm test`: runs all checks and tests. The last line is the summary.
 * `--phones` also compiles the scripts of both phones for Hermes.
 */
import { installBrowser } from "./lib/browser.mjs";
import { check, runTests } from "./lib/checks.mjs";
import { installPackages } from "./lib/packages.mjs";
import { buildPhones, compilePhones } from "./lib/phoneBuild.mjs";
import { packageProgram, print, run, stopChildrenOnSignal } from "./lib/processes.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

stopChildrenOnSignal();
const packages = installPackages();
const [missingBrowser] = await Promise.all([installBrowser(packages), packages]);

async function testInBrowser() {
  const build = await check("web bundle", buildWeb);
  if (build.failed) return [build];
  if (missingBrowser) return [build, await check("browser tests", () => ({ code: 1, output: missingBrowser }))];
  return [build, await runTests("browser tests")];
}

async function testOnPhones() {
  const build = await check("phone bundles", buildPhones);
  if (build.failed) return [build];
  const compiling = process.argv.includes("--phones") ? [check("bytecode of the phones", compilePhones)] : [];
  return [build, ...(await Promise.all([runTests("phone tests"), ...compiling]))];
}

const results = await Promise.all([
  check("format, lint, import cycles", () =>
    run([packageProgram("biome"), "ci", "--colors=off", "--diagnostic-level=error"]),
  ),
  check("rules of the layers", () => run([process.execPath, "tools/layers.mjs", "--check"])),
  check("state of pages", () => run([process.execPath, "tools/pageVars.mjs"])),
  check("order of features", () => run([process.execPath, "tools/featureOrder.mjs"])),
  check("unused code", () => run([packageProgram("knip"), "--no-progress"])),
  check("types", () => run([packageProgram("tsc"), "--pretty", "false"])),
  testInBrowser(),
  // In sequence, in parallel to the browser tests, which take longest and do not use the whole machine.
  runTests("logic tests").then(async (logic) => [logic, ...(await testOnPhones())]),
]);

const total = (kind) => results.flat().reduce((sum, result) => sum + result[kind], 0);
const skipped = total("skipped");
print(`${total("passed")} passed, ${total("failed")} failed${skipped > 0 ? `, ${skipped} skipped` : ""}`);
process.exitCode = total("failed") > 0 ? 1 : 0;
